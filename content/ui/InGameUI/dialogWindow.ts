/** Panel that takes touches itself, since what lies behind it can be tapped: the dark background of a dialog, or the beach. */
import { component, part } from "../author";
import { panel } from "../kit";
import type { Area } from "../kit/places";

const DialogWindow = component(
  "DialogWindow",
  [400, 400],
  { m_bg: panel([0, 0, 400, 400]).keep("left", "right", "top", "bottom") },
  { solid: true },
);
export const dialogWindow = (at: Area) => part(DialogWindow, at);
