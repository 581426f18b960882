/** Settings of the stage: design size, scaling, alignment, and the first scene. */
import type { AlignH, AlignV, ScaleMode } from "../engine/Stage";

export const StageConfig = {
  width: 720,
  height: 1280,
  scaleMode: "fixedwidth" as ScaleMode,
  alignV: "middle" as AlignV,
  alignH: "center" as AlignH,
  startScene: "Scene/Main.json",
  /** Shows frame rate, nodes and timers; ?debug in the page's address does the same. */
  debug: false,
  /** Shows only the frame rate. */
  stat: false,
};
