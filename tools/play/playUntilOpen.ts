/** Starts the game and taps its screens at random until certain screens have been open. */
import { ModuleCenter } from "../../src/core/modules/ModuleCenter";
import { engine } from "../../src/engine/Engine";
import type { ScreenName } from "../../src/start/screens";
import { start } from "../../src/start/start";
import { Packages } from "../../src/toolkit/Packages";
import { findTouchTargets } from "./screens/stageView";
import type { VirtualTimeDevice } from "./screens/VirtualTimeDevice";

const FRAME_MS = 50;
const FRAMES_BETWEEN_TAPS = 10;
/** Number of frames after which a screen that hasn't opened is an error. */
const TIMEOUT_FRAMES = 3000;

export function isScreenOpen(name: ScreenName) {
  const { UIModule } = ModuleCenter;
  return UIModule?.GetUI(name).isShown && !UIModule.GetUI("LoadingUI").isShown;
}

/**
 * `stages`: screens or conditions, in their order. Taps are random, but the home screen is left at once. The result doesn't
 * depend on how busy the machine is.
 */
export async function playUntilOpen(device: VirtualTimeDevice, stages: (ScreenName | (() => boolean))[]) {
  await device.until(start(device, {}, async () => {}));
  for (const stage of stages) {
    const isReached = () => (typeof stage === "string" ? isScreenOpen(stage) : stage());
    for (let frame = 0; !isReached(); frame++) {
      if (frame > TIMEOUT_FRAMES)
        throw new Error(
          `${typeof stage === "string" ? stage : "The day"} never opened: the picture "${Packages.findBlankPicture()}" is missing`,
        );
      await device.settle();
      engine.tick(FRAME_MS);
      if (frame % FRAMES_BETWEEN_TAPS > 0 || isReached()) continue;
      const open = findTouchTargets().filter(
        (target) => !isScreenOpen("CoverUI") || target.name.startsWith("btn_go"),
      );
      if (!open.length) continue;
      const { x, y } = open[Math.floor(Math.random() * open.length)];
      engine.touch.press(1, x, y);
      engine.touch.release(1, x, y);
    }
  }
}
