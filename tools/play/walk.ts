/** The way of a new player, from the start through these screens and moments. */
import { ModuleCenter } from "../../src/core/modules/ModuleCenter";
import type { Device } from "../../src/engine/device/Device";
import { engine } from "../../src/engine/Engine";
import type { ScreenName } from "../../src/start/screens";
import { start } from "../../src/start/start";
import { Packages } from "../../src/toolkit/Packages";
import { targets } from "./screens/sight";

/** ms of a frame, and how many of them pass between two taps. */
const [FRAME, PAUSE] = [50, 10];
/** Frames and real ms until somebody gives up: a machine may be slow with its first files. */
const [PATIENCE, WAIT] = [3000, 300_000];

export function isOpen(name: ScreenName) {
  const { UIModule } = ModuleCenter;
  return UIModule?.GetUI(name).isShown && !UIModule.GetUI("LoadingUI").isShown;
}

/** He taps about by chance, but leaves the home at once. */
export async function walk(device: Device, stages: (ScreenName | (() => boolean))[]) {
  await start(device, {}, async () => {});
  for (const stage of stages) {
    const isReached = () => (typeof stage === "string" ? isOpen(stage) : stage());
    const begun = performance.now();
    for (let frame = 0; !isReached(); frame++) {
      if (frame > PATIENCE && performance.now() - begun > WAIT)
        throw new Error(
          `${typeof stage === "string" ? stage : "The day"} never opened: the picture "${Packages.findBlank()}" is missing`,
        );
      await new Promise((goOn) => setImmediate(goOn));
      engine.tick(FRAME);
      if (frame % PAUSE > 0) continue;
      const open = targets().filter((target) => !isOpen("CoverUI") || target.name.startsWith("btn_go"));
      if (!open.length) continue;
      const { x, y } = open[Math.floor(Math.random() * open.length)];
      engine.touch.press(1, x, y);
      engine.touch.release(1, x, y);
    }
  }
}
