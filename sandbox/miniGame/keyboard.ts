/** The host's keyboard, with its own line for the text. It closes as soon as the player taps anything else. */
import type { MiniGameHost } from "../../src/engine/device/MiniGameHost";
import { addBox, createButton } from "../host/overlay";

type Listener = Parameters<MiniGameHost["onKeyboardInput"]>[0];
const inputListeners = new Set<Listener>();
const completeListeners = new Set<Listener>();

export const keyboard = {
  showKeyboard({ defaultValue, maxLength, multiple }) {
    const field = document.createElement(multiple ? "textarea" : "input");
    Object.assign(field, { value: defaultValue, maxLength });
    const notify = (listeners: Set<Listener>) => {
      for (const listener of [...listeners]) listener({ value: field.value });
    };
    const box = addBox(
      "keyboard",
      field,
      createButton("完成", () => field.blur(), "main"),
    );
    field.addEventListener("input", () => notify(inputListeners));
    field.addEventListener("blur", () => {
      box.remove();
      notify(completeListeners);
    });
    setTimeout(() => field.focus(), 50); // at once, the end of the tap that opened it would take the focus away
  },
  onKeyboardInput: (listener) => void inputListeners.add(listener),
  offKeyboardInput: (listener) => void inputListeners.delete(listener),
  onKeyboardComplete: (listener) => void completeListeners.add(listener),
  offKeyboardComplete: (listener) => void completeListeners.delete(listener),
} satisfies Partial<MiniGameHost>;
