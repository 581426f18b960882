/** Opens the game's stage in the viewer, and fits it to the item and the window. */
import { browserDevice } from "../../../src/engine/device/browser";
import { engine, startEngine } from "../../../src/engine/Engine";
import { startRendering } from "../../../src/engine/render/startRendering";
import { Packages } from "../../../src/toolkit/Packages";
import { startRoot } from "../../../src/toolkit/Root";
import { InGameUIBinder } from "../../../src/ui/bindings/InGameUI";
import { fonts, packages } from "../catalogue";

export type Size = [width: number, height: number];

/** Number of files that are being loaded. */
let filesLoading = 0;
/** Wraps a loading function, so that its unfinished calls are counted in `filesLoading`. */
const countLoading =
  <A extends unknown[], R>(run: (...args: A) => Promise<R>) =>
  (...args: A) => {
    filesLoading++;
    return run(...args).finally(() => filesLoading--);
  };

let opened: Promise<void> | null = null;
/** Opens the stage once, with all fonts and UI packages. */
export function openStage() {
  opened ??= open();
  return opened;
}
async function open() {
  const device = browserDevice();
  device.readFile = countLoading(device.readFile);
  device.decodePicture = countLoading(device.decodePicture);
  startEngine(device);
  engine.clock.scale = 0;
  await startRendering(engine);
  startRoot();
  InGameUIBinder.bindAll(); // for screens whose code lays them out
  await load(...fonts);
  for (const { path } of packages) await Packages.load(path);
}

/** Rejects when a file is missing or broken. */
export const load = (...urls: string[]) =>
  new Promise<void>((resolve, reject) =>
    engine.loader.load(
      urls.map((url) => ({ url })),
      { onError: reject, onDone: () => resolve() },
    ),
  );

/** The design size of screens. */
export const SCREEN: Size = [720, 1280];

/** With a `size` the stage has that size and is scaled to the window; otherwise it fills the window, and items keep their size. */
export function fitStage(size: Size | null, room: Size) {
  const { clientWidth, clientHeight } = engine.stage;
  const own: Size = [Math.max(room[0], clientWidth), Math.max(room[1], clientHeight)];
  const [designWidth, designHeight] = size ?? (room === SCREEN ? SCREEN : own);
  Object.assign(engine.stage, { designWidth, designHeight, scaleMode: "showall" });
  engine.stage.resize();
}

const nextFrame = () => new Promise(requestAnimationFrame);

/** Waits until all files are loaded, and lets `seconds` of game time pass at once. `stops`: time stands still after that. */
export async function settle(seconds: number, stops: boolean) {
  do await nextFrame();
  while (filesLoading > 0);
  engine.clock.scale = 1;
  for (let left = seconds * 1000; left > 0; left -= FRAME_MS) engine.tick(Math.min(left, FRAME_MS));
  if (stops) engine.clock.scale = 0;
  await nextFrame();
}
const FRAME_MS = 1000 / 60;
