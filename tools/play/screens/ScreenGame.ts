/** Plays the whole game through its screens, without a display: run after run on one save. */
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
import { clearPixiStyles } from "../../../src/toolkit/letters";
import { seededRandom } from "../seededRandom";
import { Destination } from "./Destination";
import { isExpectedWarning } from "./expectedWarnings";
import { gameProgress } from "./gameProgress";
import { findSurplus, itemsAtHome, itemsInCamp, RewardAudit } from "./RewardAudit";
import { describeStage, unresolvedTexts } from "./stageView";
import { FRAME_MS, Tapper } from "./Tapper";
import { VirtualTimeDevice } from "./VirtualTimeDevice";

const MAX_FRAMES_BETWEEN_TAPS = 12;
/** Number of frames after which all animations at home have ended. */
const SETTLE_FRAMES = 60;
/** Game time without progress after which the game counts as stuck. It is long, since at home many screens lead nowhere. */
const STUCK_MS = 15 * 60_000;
/** Time in which all energy comes back. */
const ENERGY_REFILL_MS = 12 * 3600_000;
/** With `restarts` the player closes the game within this time. */
const MAX_MS_UNTIL_CLOSED = 200_000;

export interface ScreenRunSummary {
  chapter: string;
  days: number;
  ending: string;
  coins: number;
  /** Numbers of running timers and of nodes on the stage, back at home. */
  timers: number;
  nodes: number;
}

const isShown = (name: ScreenName) => ModuleCenter.UIModule?.GetUI(name).isShown === true;
const isAtHome = () => isShown("CoverUI") && !isShown("LoadingUI");
const isInRun = () => RunHelper.isOnInGame && RunHelper.GetMainCom() !== null;
const countNodes = ({ children }: Container): number =>
  children.reduce((sum, child) => sum + countNodes(child), 1);

export class ScreenGame {
  /** Errors and unexpected warnings; the game goes on after them. */
  readonly faults: string[] = [];
  readonly tapper = new Tapper();
  /** Game time so far. */
  playedMs = 0;
  private readonly device = new VirtualTimeDevice(this.machine);
  /** Unresolved texts that have been reported already. */
  private readonly reportedTexts = new Set<string>();
  private progress = "";
  /** Game time of the last progress. */
  private progressAt = 0;
  private destination: Destination | null = null;

  /** `host`: what the host puts into the global scope; nothing on a web page. */
  constructor(
    private readonly machine = new HeadlessDevice(),
    private readonly host: () => HostGlobals = () => ({}),
  ) {}

  async start(seed: number) {
    Math.random = seededRandom(seed); // makes the whole play repeatable
    await this.open();
  }

  /** Loads an advanced save, and lets all further runs go to a chapter or daily challenge. */
  async travelTo(place: string) {
    await this.playUntil(isAtHome); // before that there is no save
    const destination = new Destination(place);
    destination.prepare();
    await this.reopen();
    this.destination = destination;
    this.tapper.avoids = (target) => destination.leadsElsewhere(target);
  }

  addFault(error: unknown) {
    const words = error instanceof Error ? (error.stack ?? error.message) : String(error);
    this.faults.push(`${words}\nafter ${this.tapper.past.slice(-8).join(" > ")}`);
  }

  /** Turns unexpected warnings and errors of the console into faults, and hides the rest. Returns a function that ends that. */
  interceptConsole() {
    const { log, warn, error } = console;
    console.log = () => {};
    console.warn = (...words) => isExpectedWarning(words.join(" ")) || this.addFault(words.join(" "));
    console.error = (...words) => this.addFault(words.join(" "));
    return () => Object.assign(console, { log, warn, error });
  }

  /** Plays one run, from home to home. The game is closed and opened again up to `restarts` times on the way. */
  async playRun({ restarts = 0 } = {}): Promise<ScreenRunSummary> {
    await this.startRun();
    for (let left = restarts; left > 0; left--) {
      const closesAt = this.playedMs + Math.random() * MAX_MS_UNTIL_CLOSED;
      await this.playUntil(() => this.playedMs > closesAt || isRunOver());
      if (isRunOver()) break;
      await this.reopen();
      await this.refillEnergy();
      await this.playUntil(isInRun);
    }
    await this.playUntil(isRunOver);
    const main = RunHelper.GetMainCom();
    await this.goHome();
    // Some homecomings have a window that opens by itself, which would look like a leak.
    for (const window of ModuleCenter.UIModule.MasterUI().openedByCallback) window.Hide();
    return {
      chapter: main?.chapterID ?? "",
      days: main?.day ?? 0,
      ending: main?.endEventID ?? "",
      coins: player().coin,
      timers: engine.clock.timerCount,
      nodes: countNodes(engine.stage),
    };
  }

  /** Opens a screen from home and taps there for `ms`; when a tap has closed it, it is opened again. */
  async playOnScreen(name: ScreenName, ms: number) {
    await this.playUntil(isAtHome);
    const { UIModule } = ModuleCenter;
    for (const end = this.playedMs + ms; this.playedMs < end; this.tapper.act()) {
      if (!isShown(name) || isShown("CoverUI")) {
        UIModule.HideUI("CoverUI");
        UIModule.ShowUI(name);
      }
      await this.passFrames(1 + Math.floor(Math.random() * MAX_FRAMES_BETWEEN_TAPS));
    }
    UIModule.HideUI(name);
    UIModule.ShowUI("CoverUI");
  }

  // ---------- parts of a run ----------

  /** Begins a run, and checks that it costs energy once, and that the camp has only items that the player had at home. */
  private async startRun() {
    await this.playUntil(isAtHome);
    const { destination } = this;
    while (destination && !destination.isOpen) await this.skipTime(2 * ENERGY_REFILL_MS);
    const cost = tables().gameRule.GetEnergyCost();
    await this.refillEnergy();
    await this.passFrames(SETTLE_FRAMES);
    let [energy, items] = [player().energy, itemsAtHome()];
    await this.playUntil(() => {
      if (RunHelper.isOnInGame) return true;
      [energy, items] = [player().energy, itemsAtHome()];
      return false;
    });
    if (destination && RunHelper.chapterID !== destination.chapter)
      this.addFault(`The way to ${destination.chapter} leads to ${RunHelper.chapterID}`);
    if (player().energy !== energy - cost)
      this.addFault(`A run costs ${cost}, and of ${energy} there are ${player().energy} left`);
    await this.playUntil(isInRun);
    const surplus = findSurplus([...itemsAtHome(), ...itemsInCamp()], items);
    if (surplus.length > 0) this.addFault(`The run begins with what nobody had: ${surplus.join()}`);
  }

  /** Lets time pass if the player has too little energy to begin or continue a run. */
  private async refillEnergy() {
    if (player().energy < tables().gameRule.GetEnergyCost()) await this.skipTime(ENERGY_REFILL_MS);
  }

  private async goHome() {
    const audit = new RewardAudit();
    await this.playUntil(() => {
      const page = ModuleCenter.UIModule.GetUI("GameResultUI").view;
      if (page) audit.noteEarned(Number(page.m_coinText.text));
      return isAtHome();
    });
    await this.passFrames(SETTLE_FRAMES);
    for (const fault of audit.finish()) this.addFault(fault);
  }

  // ---------- time ----------

  private async open() {
    await this.device.until(start(this.device, this.host(), async () => {}));
    engine.clock.onError = (error) => this.addFault(error);
  }
  private async reopen() {
    await this.device.close();
    this.device.awayMs += engine.clock.real;
    // A new process would begin without a run, and without listeners of the old one.
    setRun(null);
    ModuleCenter.UIModule.HideAllUI();
    const bar = ModuleCenter.UIModule.GetUI("TopBarUI"); // `HideAllUI` leaves it open
    GameUIEvents.GameUIEvents.RemoveTargetCallBack(bar);
    clearPixiStyles();
    await this.open();
    await this.playUntil(isAtHome);
  }

  /** Lets frames pass, and files that are due arrive. */
  async passFrames(frames: number) {
    for (let left = frames; left > 0; left--) {
      engine.tick(FRAME_MS);
      this.playedMs += FRAME_MS;
      await this.device.settle();
    }
  }

  /** Lets one frame take `ms`, as on a phone that was put aside: the game then reads the time again. */
  private async skipTime(ms: number) {
    engine.tick(ms);
    await this.device.settle();
  }

  /** Taps on the screens until the condition holds. */
  private async playUntil(isReached: () => boolean) {
    this.progressAt = this.playedMs;
    while (!isReached()) {
      await this.passFrames(1 + Math.floor(Math.random() * MAX_FRAMES_BETWEEN_TAPS));
      if (isReached()) return;
      for (const text of unresolvedTexts()) {
        if (!this.reportedTexts.has(text)) this.addFault(`A player reads "${text}"`);
        this.reportedTexts.add(text);
      }
      this.tapper.act();
      this.checkProgress();
    }
  }

  /** Throws when there was no progress for too long. */
  private checkProgress() {
    const now = gameProgress();
    if (now !== this.progress) {
      this.progress = now;
      this.progressAt = this.playedMs;
      this.tapper.resetTries();
    } else if (this.playedMs - this.progressAt > STUCK_MS)
      throw new Error(`Stuck at ${now} after ${this.tapper.past.join(" > ")}\n${describeStage()}`);
  }
}
