/** One running game's engine: its clock, its stage, and the ways to the device. */
import { Clock } from "./Clock";
import type { Device } from "./device/Device";
import { Keys } from "./input/Keys";
import { Touch } from "./input/Touch";
import { Loader } from "./load/Loader";
import { Stage } from "./Stage";
import { SoundManager } from "./sound/SoundManager";

export class Engine {
  readonly clock = new Clock();
  readonly stage: Stage;
  readonly touch: Touch;
  readonly keys: Keys;
  readonly loader: Loader;
  readonly sound: SoundManager;

  /** Something moves fast, beside what a finger does: each frame is shown that the screen can show. */
  isBusy = false;

  constructor(readonly device: Device) {
    const guard = (run: () => void) => this.clock.guard(run);
    this.stage = new Stage(guard);
    this.touch = new Touch(this.stage, () => this.clock.real, guard);
    this.keys = new Keys(guard);
    this.loader = new Loader(device, this.clock);
    this.sound = new SoundManager(device.speaker, (url) => this.loader.source.address(url));
  }

  /** Else half of the frames are enough, and the phone stays cool. */
  get isLively() {
    return this.isBusy || this.touch.isRecent;
  }

  get storage() {
    return this.device.storage;
  }
  get requests() {
    return this.device.requests;
  }

  /** Moves the game on by so many ms: the frame loop does it, or a test. */
  tick(ms: number) {
    this.clock.tick(ms, () => this.stage.frame(this.clock.delta));
  }
}

/** The engine that the game runs on; screens, systems and modules all reach it here. */
export let engine: Engine;

/** Made once by the start, and anew by each test. */
export function startEngine(device: Device): Engine {
  engine = new Engine(device);
  return engine;
}
