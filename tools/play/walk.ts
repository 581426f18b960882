/** The way of a new player, from the start through these screens and moments. */
import { ModuleCenter } from "../../src/core/modules/ModuleCenter";
import { engine } from "../../src/engine/Engine";
import type { ScreenName } from "../../src/start/screens";
import { start } from "../../src/start/start";
import { Packages } from "../../src/toolkit/Packages";
import { targets } from "./screens/sight";
import type { TimedDevice } from "./screens/TimedDevice";

/** ms of a frame, and how many of them pass between two taps. */
const [FRAME, PAUSE] = [50, 10];
/** Frames until somebody gives up. */
const PATIENCE = 3000;

export function isOpen(name: ScreenName) {
  const { UIModule } = ModuleCenter;
  return UIModule?.GetUI(name).isShown && !UIModule.GetUI("LoadingUI").isShown;
}

/** He taps about by chance, but leaves the home at once. However busy the machine is, he goes the same way. */
export async function walk(device: TimedDevice, stages: (ScreenName | (() => boolean))[]) {
  await device.until(start(device, {}, async () => {}));
  for (const stage of stages) {
    const isReached = () => (typeof stage === "string" ? isOpen(stage) : stage());
    for (let frame = 0; !isReached(); frame++) {
      if (frame > PATIENCE)
        throw new Error(
          `${typeof stage === "string" ? stage : "The day"} never opened: the picture "${Packages.findBlank()}" is missing`,
        );
      await device.settle();
      engine.tick(FRAME);
      if (frame % PAUSE > 0 || isReached()) continue;
      const open = targets().filter((target) => !isOpen("CoverUI") || target.name.startsWith("btn_go"));
      if (!open.length) continue;
      const { x, y } = open[Math.floor(Math.random() * open.length)];
      engine.touch.press(1, x, y);
      engine.touch.release(1, x, y);
    }
  }
}
