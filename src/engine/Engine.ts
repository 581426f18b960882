/** The engine of one running game: its clock, stage, input, loader and sound, and the device below them. */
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

  /** Set while a mini-game runs: every frame is drawn that the display can show, also without a touch. */
  hasFastMotion = false;

  constructor(readonly device: Device) {
    const guard = (run: () => void) => this.clock.guard(run);
    this.stage = new Stage(guard);
    this.touch = new Touch(this.stage, () => this.clock.real, guard);
    this.keys = new Keys(guard);
    this.loader = new Loader(device, this.clock);
    this.sound = new SoundManager(device.speaker, (url) => this.loader.source.address(url));
  }

  /** Whether to draw at the display's full rate. Otherwise half of the frames are enough, and the phone stays cool. */
  get needsFullFrameRate() {
    return this.hasFastMotion || this.touch.hasRecentTouch;
  }

  get storage() {
    return this.device.storage;
  }
  get requests() {
    return this.device.requests;
  }

  /** Advances the game by `ms`. Called by the frame loop, or by a test. */
  tick(ms: number) {
    this.clock.tick(ms, () => this.stage.frame(this.clock.delta));
  }
}

/** The engine that the game runs on; screens, systems and modules all reach it here. */
export let engine: Engine;

/** Creates the engine: once at the start, and anew in each test. */
export function startEngine(device: Device): Engine {
  engine = new Engine(device);
  return engine;
}
