/** Debug text over the whole screen, for testers. */
import { box, component, text } from "../author";
import { bodyText } from "../kit";

export const DebugStateUIComponent = component("DebugStateUI", [720, 1280], {
  m_bg: box("#1a0d26", [0, 0, 720, 1280], { alpha: 0.86 }).keep("left", "right", "top", "bottom"),
  m_text: text("", [20, 60, 680, 1200], bodyText(18, "#fff0cf")).keep("left", "right", "top", "bottom"),
});
