/** Plays the game in a browser by touches, with the same view as a player, and chooses targets by seeded random numbers. */
import type { Target } from "../../../tools/play/screens/stageView";
import { seededRandom } from "../../../tools/play/seededRandom";
import type { game as Game, GameView, TimeKind } from "./page";
import type { GameWindow, Place } from "./windows/GameWindow";

declare const game: typeof Game;

/** A third of a second. */
const FRAMES_BETWEEN_TOUCHES = 10;
/** Number of frames after which the opening animation of a screen has ended. */
const OPENING_FRAMES = 50;
/**
 * Seconds without anything to touch after which the game counts as stuck. They must have passed both in the game and in real
 * time, which servers need to answer. By itself running time needs more, since pictures may be late.
 */
const STUCK_SECONDS = { stepped: 20, real: 120, late: 120 };
/** A page that doesn't answer within this time hangs. */
const PAGE_TIMEOUT_SECONDS = 180;
/** Share of touches that only tap a draggable target. */
const TAP_SHARE = 0.3;
/** Targets that lead away from the events of the day, and are touched only once. */
const sideTargets =
  /^(bookBtn|WareBtn|PreviewPage|Book(Mark|Button)|(energy|coin|diamond|achievement|setting|\w*[tT]ask\w*)Btn|Role1_|btn_(l|r)|list)/;

/** The button that leaves a mini-game early, which is never touched. */
const giveUpButton = /^btn_leave/;

/** Targets that lead through the days. With these alone nobody gets anything to drink, so the run ends soon. */
export const onward =
  /^(BookBtn|NextPageBtn|GuideTipConfirmBtn|btn_close|Btn\d|SaveBtn|ConfirmBtn|Seafront|ChooseBtn|CloseBtn|HideBtn|CancelEditBtn|EndUI|(m_)?(first|second)\b)/;

export class Player {
  /** Names of all screens that have been fully open. */
  readonly seenScreens = new Set<string>();
  /** All targets of mini-games may be touched, whatever `playUntil` allows. */
  playsGames = false;
  time: TimeKind = "stepped";
  /** The longest time for which a visible picture was missing, by screen. */
  readonly missingSeconds = new Map<string, number>();
  /** Errors and warnings of the page, each with the touches before it. */
  readonly faults: string[] = [];
  /** Screens and names of all touched targets, in order. */
  readonly touches: string[] = [];
  private readonly nextRandom = seededRandom(this.seed);
  /** Targets that were ever touched, and those since the last progress of the game. */
  private readonly tried = new Set<string>();
  private readonly triedSinceProgress = new Set<string>();
  private progress = "";
  /** When there was last something to touch, in game time and in real time. */
  private lastTargets = { seconds: 0, now: 0 };

  constructor(
    private readonly window: GameWindow,
    private readonly seed: number,
    private readonly onNewScreen: (screen: string) => Promise<unknown>,
  ) {}

  /** Opens the game, or opens it again. */
  async open(address = "./") {
    this.lastTargets.now = Date.now() / 1000;
    const { seed, time } = this;
    await this.window.open(address);
    await this.window.evaluate((how) => game.open(how), { seed, kind: time });
  }

  /** Touches targets until the condition holds; `only`: names of the targets that may be touched. */
  async playUntil(isReached: (sight: GameView) => boolean, seconds: number, only = /./) {
    try {
      let sight = await this.look();
      const [end, last] = [sight.seconds + seconds, Date.now() + STUCK_SECONDS[this.time] * 1000];
      while (!isReached(sight)) {
        if (sight.seconds > end && Date.now() > last)
          throw new Error(`${seconds} s went by, and there is still ${sight.screen}`);
        await this.noteScreen(sight);
        await this.touch(sight, only);
        sight = await this.look();
      }
      await this.noteScreen(sight);
    } catch (error) {
      console.error(
        `With seed ${this.seed}, at ${this.progress}, after ${this.touches.slice(-12).join(" > ")}`,
      );
      throw error;
    }
  }

  private async look(frames = FRAMES_BETWEEN_TOUCHES): Promise<GameView> {
    let timer: NodeJS.Timeout | undefined;
    const stop = new Promise<never>((_, fail) => {
      timer = setTimeout(
        () => fail(new Error(`The game has stood still for ${PAGE_TIMEOUT_SECONDS} s`)),
        PAGE_TIMEOUT_SECONDS * 1000,
      );
    });
    const sight = this.window.evaluate((frames) => game.look(frames), frames);
    const seen = await Promise.race([sight, stop]).finally(() => clearTimeout(timer));
    const { screen, missingMs, faults } = seen;
    this.missingSeconds.set(screen, Math.max(this.missingSeconds.get(screen) ?? 0, missingMs / 1000));
    for (const fault of faults) this.faults.push(`${fault}\nafter ${this.touches.slice(-8).join(" > ")}`);
    return seen;
  }

  /** Adds a new screen to `seenScreens` as soon as it has fully opened. */
  private async noteScreen({ screen }: GameView) {
    if (!screen || this.seenScreens.has(screen)) return;
    if ((await this.look(OPENING_FRAMES)).screen !== screen) return;
    await this.window.evaluate(() => game.draw());
    this.seenScreens.add(screen);
    await this.onNewScreen(screen);
  }

  private async touch({ screen, progress, seconds, targets, grids }: GameView, only: RegExp) {
    const now = Date.now() / 1000;
    if (targets.length > 0) this.lastTargets = { seconds, now };
    else if (
      Math.min(seconds - this.lastTargets.seconds, now - this.lastTargets.now) > STUCK_SECONDS[this.time]
    )
      throw new Error(`${screen || "The game"} has nothing to touch`);
    if (progress !== this.progress) this.triedSinceProgress.clear();
    this.progress = progress;
    const isFree = this.playsGames && screen.startsWith("MiniGame");
    const wanted = targets.filter(({ name }) => !giveUpButton.test(name) && (isFree || only.test(name)));
    const target = this.choose(screen, wanted);
    if (!target) return;
    this.touches.push(`${screen}: ${target.name}`);
    const at: Place = [target.x, target.y];
    // The safe box is preferred, since its items lead to a screen of their own at the end of a run.
    const grid = grids.find(({ name }) => name === "SafeBox") ?? this.oneOf(grids);
    if (!target.isDraggable || !grid || this.nextRandom() < TAP_SHARE) await this.window.tap(at);
    else {
      const to: Place = [grid.x + grid.width * this.nextRandom(), grid.y + grid.height * this.nextRandom()];
      await this.window.drag(at, to, () => this.look(1));
    }
  }

  /** Prefers targets that were never touched, then those that lead on. */
  private choose(screen: string, targets: Target[]) {
    const kindOf = ({ name }: Target) => `${screen} ${name.replace(/\d+/g, "")}`;
    const isNew = (target: Target) => !this.tried.has(kindOf(target));
    const leadsOn = ({ name }: Target) => !sideTargets.test(name);
    const isNewSinceProgress = (target: Target) =>
      leadsOn(target) && !this.triedSinceProgress.has(kindOf(target));
    for (const isWanted of [isNew, isNewSinceProgress, leadsOn, () => true]) {
      const target = this.oneOf(targets.filter(isWanted));
      if (!target) continue;
      this.tried.add(kindOf(target));
      this.triedSinceProgress.add(kindOf(target));
      return target;
    }
    return null; // there is nothing to tap
  }
  private oneOf<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(this.nextRandom() * list.length)];
  }
}
