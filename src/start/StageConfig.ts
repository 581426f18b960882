/** How the game stands on the screen, and what it opens first. */
import type { AlignH, AlignV, ScaleMode } from "../engine/Stage";

export const StageConfig = {
  width: 720,
  height: 1280,
  scaleMode: "fixedwidth" as ScaleMode,
  alignV: "middle" as AlignV,
  alignH: "center" as AlignH,
  startScene: "Scene/Main.json",
  /** Shows how fast the game is, and what it holds. The page's address does the same, with ?debug. */
  debug: false,
  /** Only how fast. */
  stat: false,
};
