/** The whole game, played by what can be seen and tapped: from the loading bar to the home, run after run on one save. */
import type { Container } from "pixi.js";
import type { HostGlobals } from "../../../src/core/config/HostGlobals";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { GameUIEvents } from "../../../src/core/vocabulary/GameUIEvents";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine } from "../../../src/engine/Engine";
import { player, tables } from "../../../src/rules/data";
import { isRunOver } from "../../../src/rules/day/nodes/basic";
import { RunHelper } from "../../../src/rules/RunHelper";
import { setRun } from "../../../src/rules/run/now";
import type { ScreenName } from "../../../src/start/screens";
import { start } from "../../../src/start/start";
import { forgetPens } from "../../../src/toolkit/letters";
import { chanceFrom } from "../chance";
import { Finger, FRAME } from "./Finger";
import { Journey } from "./Journey";
import { Ledger, thingsAtHome, thingsInCamp, tooMany } from "./Ledger";
import { progress } from "./progress";
import { picture, strangeWords } from "./sight";
import { TimedDevice } from "./TimedDevice";
import { isUsual } from "./usual";

/** Frames between two touches, at most. */
const PAUSE = 12;
/** Frames in which everything at home comes to rest. */
const REST = 60;
/** ms of game time in which nothing new happens, whatever is tapped. At home there are many doors to go astray in. */
const STUCK = 15 * 60_000;
/** ms in which all strength comes back. */
const NIGHT = 12 * 3600_000;
/** ms of a run after which the player may have closed the game. */
const LEFT_AFTER = 200_000;

export interface ScreenStory {
  chapter: string;
  days: number;
  ending: string;
  coins: number;
  /** What goes on at home afterwards, and what is on the stage there. */
  timers: number;
  nodes: number;
}

const isShown = (name: ScreenName) => ModuleCenter.UIModule?.GetUI(name).isShown === true;
const isAtHome = () => isShown("CoverUI") && !isShown("LoadingUI");
const isInRun = () => RunHelper.isOnInGame && RunHelper.GetMainCom() !== null;
const nodesIn = ({ children }: Container): number => children.reduce((sum, child) => sum + nodesIn(child), 1);

export class ScreenGame {
  /** Whatever was thrown or went wrong; the game goes on all the same. */
  readonly faults: string[] = [];
  readonly finger = new Finger();
  /** ms of game time. */
  played = 0;
  private readonly device = new TimedDevice(this.machine);
  /** Strange words that were told already. */
  private readonly read = new Set<string>();
  private progress = "";
  private since = 0;
  private journey: Journey | null = null;

  /** On a web page, or on a host that puts this into the global scope. */
  constructor(
    private readonly machine = new HeadlessDevice(),
    private readonly host: () => HostGlobals = () => ({}),
  ) {}

  async start(seed: number) {
    Math.random = chanceFrom(seed); // all that is drawn anywhere can be drawn again
    await this.open();
  }

  /** From now on all runs go to that chapter or daily challenge, by somebody who has seen much already. */
  async travelTo(place: string) {
    await this.playUntil(isAtHome); // before that there is no save
    const journey = new Journey(place);
    journey.prepare();
    await this.reopen();
    this.journey = journey;
    this.finger.avoids = (target) => journey.isAstray(target);
  }

  fault(error: unknown) {
    const words = error instanceof Error ? (error.stack ?? error.message) : String(error);
    this.faults.push(`${words}\nafter ${this.finger.past.slice(-8).join(" > ")}`);
  }

  /** What the console is told are faults, or nothing, until the function that this returns is called. */
  takeConsole() {
    const { log, warn, error } = console;
    console.log = () => {};
    console.warn = (...words) => isUsual(words.join(" ")) || this.fault(words.join(" "));
    console.error = (...words) => this.fault(words.join(" "));
    return () => Object.assign(console, { log, warn, error });
  }

  /** From home to home; the player closes the game so many times on the way, and goes on with it. */
  async playRun({ restarts = 0 } = {}): Promise<ScreenStory> {
    await this.setOut();
    for (let left = restarts; left > 0; left--) {
      const closed = this.played + Math.random() * LEFT_AFTER;
      await this.playUntil(() => this.played > closed || isRunOver());
      if (isRunOver()) break;
      await this.reopen();
      await this.rest();
      await this.playUntil(isInRun);
    }
    await this.playUntil(isRunOver);
    const main = RunHelper.GetMainCom();
    await this.goHome();
    return {
      chapter: main?.chapterID ?? "",
      days: main?.day ?? 0,
      ending: main?.endEventID ?? "",
      coins: player().coin,
      timers: engine.clock.timerCount,
      nodes: nodesIn(engine.stage),
    };
  }

  /** From home straight to a screen, in which the player taps about for so many ms; when he leaves it he is led back. */
  async visit(name: ScreenName, ms: number) {
    await this.playUntil(isAtHome);
    const { UIModule } = ModuleCenter;
    for (const end = this.played + ms; this.played < end; this.finger.act()) {
      if (!isShown(name) || isShown("CoverUI")) {
        UIModule.HideUI("CoverUI");
        UIModule.ShowUI(name);
      }
      await this.wait(1 + Math.floor(Math.random() * PAUSE));
    }
    UIModule.HideUI(name);
    UIModule.ShowUI("CoverUI");
  }

  // ---------- the way through a run ----------

  /** It costs strength once, and nothing is in the camp that the player didn't have at home. */
  private async setOut() {
    await this.playUntil(isAtHome);
    const { journey } = this;
    while (journey && !journey.isOpen) await this.sleep(2 * NIGHT);
    const cost = tables().gameRule.GetEnergyCost();
    await this.rest();
    await this.wait(REST);
    let [energy, things] = [player().energy, thingsAtHome()];
    await this.playUntil(() => {
      if (RunHelper.isOnInGame) return true;
      [energy, things] = [player().energy, thingsAtHome()];
      return false;
    });
    if (journey && RunHelper.chapterID !== journey.chapter)
      this.fault(`The way to ${journey.chapter} leads to ${RunHelper.chapterID}`);
    if (player().energy !== energy - cost)
      this.fault(`A run costs ${cost}, and of ${energy} there are ${player().energy} left`);
    await this.playUntil(isInRun);
    const strange = tooMany([...thingsAtHome(), ...thingsInCamp()], things);
    if (strange.length > 0) this.fault(`The run begins with what nobody had: ${strange.join()}`);
  }

  /** Setting out costs strength, and so does going on with a run: whoever has too little sleeps first. */
  private async rest() {
    if (player().energy < tables().gameRule.GetEnergyCost()) await this.sleep(NIGHT);
  }

  private async goHome() {
    const ledger = new Ledger();
    await this.playUntil(() => {
      const page = ModuleCenter.UIModule.GetUI("GameResultUI").view;
      if (page) ledger.read(Number(page.m_coinText.text));
      return isAtHome();
    });
    await this.wait(REST);
    for (const wrong of ledger.close()) this.fault(wrong);
  }

  // ---------- time ----------

  private async open() {
    await this.device.until(start(this.device, this.host(), async () => {}));
    engine.clock.onError = (error) => this.fault(error);
  }
  private async reopen() {
    await this.device.close();
    this.device.away += engine.clock.real;
    // A new process begins like that, and nothing of the old one listens any more.
    setRun(null);
    ModuleCenter.UIModule.HideAllUI();
    const bar = ModuleCenter.UIModule.GetUI("TopBarUI"); // it stays when all others go
    GameUIEvents.GameUIEvents.RemoveTargetCallBack(bar);
    forgetPens();
    await this.open();
    await this.playUntil(isAtHome);
  }

  /** Frames pass, and files come. */
  async wait(frames: number) {
    for (let left = frames; left > 0; left--) {
      engine.tick(FRAME);
      this.played += FRAME;
      await this.device.settle();
    }
  }

  /** The game stays open, and its phone is put aside: one frame takes so many ms, and the game asks for the time anew. */
  private async sleep(ms: number) {
    engine.tick(ms);
    await this.device.settle();
  }

  /** Taps whatever is there, until something is so. */
  private async playUntil(isSo: () => boolean) {
    this.since = this.played;
    while (!isSo()) {
      await this.wait(1 + Math.floor(Math.random() * PAUSE));
      if (isSo()) return;
      for (const words of strangeWords()) {
        if (!this.read.has(words)) this.fault(`A player reads "${words}"`);
        this.read.add(words);
      }
      this.finger.act();
      this.watch();
    }
  }

  private watch() {
    const now = progress();
    if (now !== this.progress) {
      this.progress = now;
      this.since = this.played;
      this.finger.forget();
    } else if (this.played - this.since > STUCK)
      throw new Error(`Stuck at ${now} after ${this.finger.past.join(" > ")}\n${picture()}`);
  }
}
