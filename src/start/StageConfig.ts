/** How the game stands on the screen, and what it opens first. */
import type { AlignH, AlignV, ScaleMode } from "../engine/Stage";

export const StageConfig = {
  width: 720,
  height: 1280,
  scaleMode: "fixedwidth" as ScaleMode,
  alignV: "middle" as AlignV,
  alignH: "center" as AlignH,
  startScene: "Scene/Main.json",
  stat: false,
};
