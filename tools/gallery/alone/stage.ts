/** The game's own stage: it shows one thing on a ground, in a window of any shape. */
import { browserDevice } from "../../../src/engine/device/browser";
import { engine, startEngine } from "../../../src/engine/Engine";
import { startRendering } from "../../../src/engine/render/startRendering";
import { Packages } from "../../../src/toolkit/Packages";
import { startRoot } from "../../../src/toolkit/Root";
import { fonts, packages } from "../catalogue";

export type Size = [width: number, height: number];

/** Files that are on their way. */
let coming = 0;
const counted =
  <A extends unknown[], R>(run: (...args: A) => Promise<R>) =>
  (...args: A) => {
    coming++;
    return run(...args).finally(() => coming--);
  };

let opened: Promise<void> | null = null;
/** Brings it up, with all fonts and packages, when the first thing needs it. */
export function openStage() {
  opened ??= open();
  return opened;
}
async function open() {
  const device = browserDevice();
  device.readFile = counted(device.readFile);
  device.decodePicture = counted(device.decodePicture);
  startEngine(device);
  engine.clock.scale = 0;
  await startRendering(engine);
  startRoot();
  await load(...fonts);
  for (const { path } of packages) await Packages.load(path);
}

/** Fails with the first file that is missing or broken. */
export const load = (...urls: string[]) =>
  new Promise<void>((resolve, reject) =>
    engine.loader.load(
      urls.map((url) => ({ url })),
      { onError: reject, onDone: () => resolve() },
    ),
  );

/** What screens are made for. */
export const SCREEN: Size = [720, 1280];

/** As large as `size`, shown whole. Without one it fills the window, so that parts are seen in their true size. */
export function fitStage(size: Size | null, room: Size) {
  const { clientWidth, clientHeight } = engine.stage;
  const own: Size = [Math.max(room[0], clientWidth), Math.max(room[1], clientHeight)];
  const [designWidth, designHeight] = size ?? (room === SCREEN ? SCREEN : own);
  Object.assign(engine.stage, { designWidth, designHeight, scaleMode: "showall" });
  engine.stage.resize();
}

const frame = () => new Promise(requestAnimationFrame);

/** When all pictures have come, so many seconds pass at once. Then time stands still, or goes on. */
export async function settle(seconds: number, stops: boolean) {
  do await frame();
  while (coming > 0);
  engine.clock.scale = 1;
  for (let left = seconds * 1000; left > 0; left -= STEP) engine.tick(Math.min(left, STEP));
  if (stops) engine.clock.scale = 0;
  await frame();
}
/** ms that a frame of the game takes. */
const STEP = 1000 / 60;
