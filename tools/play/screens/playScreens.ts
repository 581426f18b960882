/** Plays the whole game by what can be seen and tapped: from the loading bar to the home, run after run on one save. */
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { engine } from "../../../src/engine/Engine";
import { player, tables } from "../../../src/rules/data";
import { RunHelper } from "../../../src/rules/RunHelper";
import { start } from "../../../src/start/start";
import { setChance } from "../headlessGame";
import { Finger, FRAME } from "./Finger";
import { picture } from "./sight";
import { TimedDevice } from "./TimedDevice";

/** Frames between two touches. */
const PAUSE = 12;
/** ms of game time without anything new. */
const STUCK = 4 * 60_000;

export interface Played {
  days: number;
  ending: string;
  coins: number;
  /** After it, back at home. */
  timers: number;
}

/** Where the game is, as far as it only goes forward. */
function place() {
  const main = RunHelper.isOnInGame || RunHelper.GetMainCom();
  if (!main) return "home";
  const deal = RunHelper.GetEventDealCom();
  return `${RunHelper.GetMainCom()?.day} ${deal?.nowIndex} ${deal?.events.length}`;
}

export class ScreenGame {
  readonly device = new TimedDevice();
  readonly finger = new Finger();
  readonly faults: string[] = [];
  private last = "";
  private since = 0;

  async start(seed: number) {
    setChance(seed);
    await start(this.device, {} as never, async () => {});
    engine.clock.onError = (error) => this.fault(error);
  }

  fault(error: unknown) {
    const words = error instanceof Error ? (error.stack ?? error.message) : String(error);
    this.faults.push(`${words}\nafter ${this.finger.past.slice(-8).join(" > ")}`);
  }

  async frame() {
    engine.tick(FRAME);
    await this.device.settle();
  }

  /** Until something is so; the finger goes on meanwhile. */
  async playUntil(isSo: () => boolean) {
    this.since = engine.clock.real;
    while (!isSo()) {
      for (let i = 0; i < PAUSE; i++) await this.frame();
      if (isSo()) return;
      this.finger.act();
      this.watch();
    }
  }

  private watch() {
    const now = place();
    if (now !== this.last) {
      this.last = now;
      this.since = engine.clock.real;
      this.finger.forget();
    } else if (engine.clock.real - this.since > STUCK)
      throw new Error(`Stuck at ${now} after ${this.finger.past.join(" > ")}\n${picture()}`);
  }

  /** From home to home. */
  async playRun() {
    const isHome = () => ModuleCenter.UIModule?.GetUI("CoverUI").isShown === true;
    await this.playUntil(isHome);
    if (player().energy < tables().gameRule.GetEnergyCost()) this.device.away += 12 * 3600_000;
    await this.playUntil(() => RunHelper.isOnInGame);
    await this.playUntil(() => !RunHelper.isOnInGame);
    const main = RunHelper.GetMainCom();
    const played = { days: main?.day ?? 0, ending: main?.endEventID ?? "" };
    await this.playUntil(isHome);
    return { ...played, coins: player().coin, timers: engine.clock.timers };
  }
}
