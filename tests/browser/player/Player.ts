/** Plays the game on its page with a finger: sees what a player sees, and chooses by seeded chance. */
import { chanceFrom } from "../../../tools/play/chance";
import type { Target } from "../../../tools/play/screens/sight";
import type { game as Game, Sight, TimeKind } from "./page";
import type { GameWindow, Place } from "./windows/GameWindow";

declare const game: typeof Game;

/** Frames between two touches: a third of a second. */
const PAUSE = 10;
/** Frames after which a new screen stands still. */
const STILL = 50;
/**
 * Seconds for which there may be nothing to touch, on the game's clock and on the wall's: a server knows only that one. In
 * real time pictures may be late.
 */
const PATIENCE = { held: 20, real: 120, late: 120 };
/** Seconds after which a page that doesn't answer stands still for good. */
const STOPPED = 180;
/** Of the touches of what can be carried, those that only tap it. */
const TAPPED = 0.3;

/** They lead away from the day: once is enough. */
const aside =
  /^(bookBtn|WareBtn|PreviewPage|Book(Mark|Button)|(energy|coin|diamond|achievement|setting|\w*[tT]ask\w*)Btn|Role1_|btn_(l|r)|list)/;

/** The way out of a game, which is played to its end. */
const giveUp = /^btn_leave/;

/** Whoever touches nothing else gives nobody anything to drink: the run ends soon. */
export const onward =
  /^(BookBtn|NextPageBtn|GuideTipConfirmBtn|btn_close|Btn\d|SaveBtn|ConfirmBtn|Seafront|ChooseBtn|CloseBtn|HideBtn|CancelEditBtn|EndUI|(m_)?(first|second)\b)/;

export class Player {
  /** Screens that have stood still before the player. */
  readonly met = new Set<string>();
  /** Plays whatever game he gets into, also while he may touch little else. */
  playsGames = false;
  time: TimeKind = "held";
  /** The longest time, in seconds, for which something to be seen was missing on a screen. */
  readonly holes = new Map<string, number>();
  /** What the page said of them, and after what. */
  readonly faults: string[] = [];
  /** What was touched, from first to last. */
  readonly past: string[] = [];
  private readonly chance = chanceFrom(this.seed);
  /** Ever, and at this moment of the game. */
  private readonly tried = new Set<string>();
  private readonly triedNow = new Set<string>();
  private moment = "";
  private lastOpen = { seconds: 0, now: 0 };

  constructor(
    private readonly window: GameWindow,
    private readonly seed: number,
    private readonly onNew: (screen: string) => Promise<unknown>,
  ) {}

  /** Opens the game, or opens it again. */
  async open(address = "./") {
    this.lastOpen.now = Date.now() / 1000;
    const { seed, time } = this;
    await this.window.open(address);
    await this.window.evaluate((how) => game.open(how), { seed, kind: time });
  }

  /** Touches what is there, or only what has such a name, until something is so. */
  async playUntil(isSo: (sight: Sight) => boolean, seconds: number, only = /./) {
    try {
      let sight = await this.look();
      const [end, last] = [sight.seconds + seconds, Date.now() + PATIENCE[this.time] * 1000];
      while (!isSo(sight)) {
        if (sight.seconds > end && Date.now() > last)
          throw new Error(`${seconds} s went by, and there is still ${sight.screen}`);
        await this.meet(sight);
        await this.touch(sight, only);
        sight = await this.look();
      }
      await this.meet(sight);
    } catch (error) {
      console.error(`With seed ${this.seed}, at ${this.moment}, after ${this.past.slice(-12).join(" > ")}`);
      throw error;
    }
  }

  private async look(frames = PAUSE): Promise<Sight> {
    let timer: NodeJS.Timeout | undefined;
    const stop = new Promise<never>((_, fail) => {
      timer = setTimeout(() => fail(new Error(`The game has stood still for ${STOPPED} s`)), STOPPED * 1000);
    });
    const sight = this.window.evaluate((frames) => game.look(frames), frames);
    const seen = await Promise.race([sight, stop]).finally(() => clearTimeout(timer));
    const { screen, holes, faults } = seen;
    this.holes.set(screen, Math.max(this.holes.get(screen) ?? 0, holes / 1000));
    for (const fault of faults) this.faults.push(`${fault}\nafter ${this.past.slice(-8).join(" > ")}`);
    return seen;
  }

  private async meet({ screen }: Sight) {
    if (!screen || this.met.has(screen)) return;
    if ((await this.look(STILL)).screen !== screen) return;
    await this.window.evaluate(() => game.draw());
    this.met.add(screen);
    await this.onNew(screen);
  }

  private async touch({ screen, moment, seconds, targets, grids }: Sight, only: RegExp) {
    const now = Date.now() / 1000;
    if (targets.length > 0) this.lastOpen = { seconds, now };
    else if (Math.min(seconds - this.lastOpen.seconds, now - this.lastOpen.now) > PATIENCE[this.time])
      throw new Error(`${screen || "The game"} has nothing to touch`);
    if (moment !== this.moment) this.triedNow.clear();
    this.moment = moment;
    const isFree = this.playsGames && screen.startsWith("MiniGame");
    const wanted = targets.filter(({ name }) => !giveUp.test(name) && (isFree || only.test(name)));
    const target = this.choose(screen, wanted);
    if (!target) return;
    this.past.push(`${screen}: ${target.name}`);
    const at: Place = [target.x, target.y];
    // What lies in the safe box when a run ends is handed over on a screen of its own.
    const grid = grids.find(({ name }) => name === "SafeBox") ?? this.oneOf(grids);
    if (!target.isTaken || !grid || this.chance() < TAPPED) await this.window.tap(at);
    else {
      const to: Place = [grid.x + grid.width * this.chance(), grid.y + grid.height * this.chance()];
      await this.window.drag(at, to, () => this.look(1));
    }
  }

  /** Rather what is new, and what leads on. */
  private choose(screen: string, targets: Target[]) {
    const kindOf = ({ name }: Target) => `${screen} ${name.replace(/\d+/g, "")}`;
    const isNew = (target: Target) => !this.tried.has(kindOf(target));
    const isAhead = ({ name }: Target) => !aside.test(name);
    const isNewNow = (target: Target) => isAhead(target) && !this.triedNow.has(kindOf(target));
    for (const isWanted of [isNew, isNewNow, isAhead, () => true]) {
      const target = this.oneOf(targets.filter(isWanted));
      if (!target) continue;
      this.tried.add(kindOf(target));
      this.triedNow.add(kindOf(target));
      return target;
    }
    return null; // there is nothing to tap
  }
  private oneOf<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(this.chance() * list.length)];
  }
}
