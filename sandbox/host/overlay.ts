/** HTML overlay for everything that the simulated host draws over the game, with the positions and sizes of real hosts. */
import type { Place } from "../../src/platform/HostServices";

const CSS = `
  .host { position: fixed; inset: 0; z-index: 9; pointer-events: none; color: #222;
    font: 15px/1.5 "PingFang SC", "Microsoft YaHei", Text, sans-serif; }
  .host > * { position: absolute; box-sizing: border-box; pointer-events: auto; }
  .host button { font: inherit; color: #222; background: #eee; border: 0; border-radius: 6px; padding: 8px 18px; }
  .host button.main { color: #fff; background: #07c160; }
  .host a { color: inherit; }
  .host p { margin: 12px 0; padding: 0; background: none; }
  .host .capsule { right: 7px; display: flex; width: 87px; height: 32px; border-radius: 16px; background: #0005; }
  .host .capsule button { flex: 1; padding: 0; color: #fff; background: none; }
  .host .menu { top: 48px; right: 7px; width: 300px; max-height: 60%; overflow: auto; padding: 12px; border-radius: 8px; background: #fffd; }
  .host .menu ol { margin: 8px 0 0; padding: 0 0 0 24px; overflow-wrap: anywhere; }
  .host .all { inset: 0; display: grid; place-content: center; justify-items: center; gap: 16px; text-align: center; }
  .host .video { color: #fff; background: #123; }
  .host .video b { font-size: 64px; }
  .host .away { color: #fff; background: #000c; }
  .host .dim { background: #0006; }
  .host .sheet { width: 280px; padding: 20px; border-radius: 12px; background: #fff; text-align: center; }
  .host .sheet img { width: 100%; }
  .host .sheet button { margin: 12px 6px 0; }
  .host .keyboard { left: 0; right: 0; bottom: 0; display: flex; gap: 8px; padding: 8px 8px 40%; background: #d1d5db; }
  .host .keyboard > :first-child { flex: 1; min-width: 0; font: inherit; }
  .host .toast { top: 45%; left: 50%; transform: translate(-50%); padding: 12px 20px; border-radius: 8px; color: #fff; background: #000a; }
  .host .ad { display: grid; place-content: center; background: #cfe3ff; outline: 1px dashed #456; outline-offset: -3px; }`;

let overlay: HTMLElement | null = null;
function openOverlay() {
  if (overlay) return overlay;
  const style = document.createElement("style");
  style.textContent = CSS;
  overlay = document.createElement("div");
  overlay.className = "host";
  document.documentElement.append(style, overlay);
  // Clicks on the overlay must not reach the game below.
  for (const type of ["pointerdown", "pointerup", "mousedown", "mouseup", "touchstart", "touchend", "click"])
    overlay.addEventListener(type, (event) => event.stopPropagation());
  return overlay;
}

/** Adds a box to the overlay. Strings are inserted as text, never as HTML. */
export function addBox(className: string, ...content: (string | Node)[]) {
  const box = document.createElement("div");
  box.className = className;
  box.append(...content);
  openOverlay().append(box);
  return box;
}

/** Moves a box to the position that the game has given, in px of the page. */
export function setPosition({ style }: HTMLElement, { left, top, width, height = 0 }: Place) {
  Object.assign(style, { left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px` });
}

/** `show` and `hide` methods for a box, for objects that are returned to the game. */
export const visibilityOf = (box: HTMLElement) => ({
  show: () => void Object.assign(box.style, { display: "" }),
  hide: () => void Object.assign(box.style, { display: "none" }),
});

export function createElement(name: "b" | "p" | "ol" | "li" | "a", text = "") {
  return Object.assign(document.createElement(name), { textContent: text });
}

export function createButton(text: string, onClick: () => void, className = "") {
  const element = Object.assign(document.createElement("button"), { textContent: text, className });
  element.addEventListener("click", onClick);
  return element;
}
