/** The rules of catching what falls, in px and seconds: somebody with a pot, drops of two sizes, and lightning. */
import { MathTools } from "../../../core/maths/MathTools";
import { Lightning, type Sky } from "./Lightning";

export const Step = { Prepare: 0, Action: 1, ActionFinish: 2, Result: 3, End: 4 } as const;
export type Step = (typeof Step)[keyof typeof Step];

export interface Kind {
  /** Against the other one. */
  weight: number;
  width: number;
  height: number;
  /** px by second. */
  speed: number;
  score: number;
}
export interface Fall {
  kinds: readonly Kind[];
  /** Points for one thing to take home. */
  collectionScoreConversion: number;
  /** Seconds between two of them. */
  dropItemMinIntervalSec: number;
  dropItemMaxIntervalSec: number;
}

/** Seconds in which things fall, */
export const PLAY = 15;
/** in which the last ones come down, before the count, and in which it runs up. */
const [LAST, PAUSE, COUNT] = [3, 0.5, 3];
/** px between two places where something falls. */
const dropItemStepX = 50;
/** Above the screen. */
const START = -100;
const playerMoveSpeed = 1440;
/** px: the rim above whoever carries it, how far it reaches, and how near he gets to the edges. */
export const RIM = 200;
const [REACH, EDGE] = [50, 50];

export interface Beach extends Sky {
  /** Of who carries the pot, and of the ground. */
  player: number;
  floor: number;
}
export interface Drop {
  kind: number;
  x: number;
  y: number;
}
export interface CatchWatcher {
  falls(drop: Drop): void;
  catches(drop: Drop): void;
  lands(drop: Drop): void;
  warns(): void;
  strikes(): void;
  isHit(): void;
  /** Of the steps above: the one that begins. */
  turnsTo(step: Step): void;
  leaves(): void;
}

export class Catch {
  score = 0;
  nowStep: Step = Step.Prepare;
  stepRemainTime = 0;
  readonly dropItemObjList: Drop[] = [];
  readonly lightning: Lightning;
  playerX: number;
  /** Where the finger wants him, as far as he can get. He follows, unless he was struck. */
  wishX: number;
  /** Of what was won, as far as it is counted. */
  nowShowResultScore = 0;
  private time = 0;
  private nextDrop = 0;

  constructor(
    private readonly beach: Beach,
    private readonly fall: Fall,
    private readonly watcher: CatchWatcher,
    private readonly chance: () => number,
  ) {
    this.playerX = this.wishX = beach.width / 2;
    this.lightning = new Lightning(beach, watcher, chance);
  }

  start() {
    if (this.nowStep === Step.Prepare) this.turnTo(Step.Action, PLAY);
  }

  /** What was earned: one at least, as nobody goes home with an empty pot. */
  get count() {
    return Math.max(1, Math.floor(this.score / this.fall.collectionScoreConversion));
  }

  /** `wish`: where the finger is. */
  step(seconds: number, wish: number) {
    const { nowStep } = this;
    this.wishX = Math.min(this.beach.width - EDGE, Math.max(EDGE, wish));
    if (nowStep === Step.Prepare) {
      this.walk(seconds);
      return;
    }
    if (nowStep <= Step.ActionFinish) this.play(seconds);
    this.stepRemainTime -= seconds;
    if (nowStep === Step.End) {
      const more = this.count * seconds;
      this.nowShowResultScore = Math.min(this.count, this.nowShowResultScore + more);
    }
    if (this.stepRemainTime >= 0) return;
    if (nowStep === Step.Action) this.turnTo(Step.ActionFinish, LAST);
    else if (nowStep === Step.ActionFinish) this.turnTo(Step.Result, PAUSE);
    else if (nowStep === Step.Result) this.turnTo(Step.End, COUNT);
    else this.watcher.leaves();
  }

  private turnTo(step: Step, seconds: number) {
    this.nowStep = step;
    this.stepRemainTime = seconds;
    this.watcher.turnsTo(step);
  }

  private play(seconds: number) {
    const isOpen = this.nowStep === Step.Action;
    this.time += seconds;
    if (isOpen && this.time > this.nextDrop) {
      this.CreateRandomDropItem();
      const { dropItemMinIntervalSec: least, dropItemMaxIntervalSec: most } = this.fall;
      this.nextDrop = this.time + least + this.chance() * (most - least);
    }
    this.lightning.step(seconds, this.playerX, isOpen);
    this.UpdateDropItem(seconds);
    // What falls on somebody who was struck is caught all the same.
    if (!this.lightning.isStunning) this.walk(seconds);
  }

  private walk(seconds: number) {
    this.playerX = MathTools.MoveTowards(this.playerX, this.wishX, playerMoveSpeed * seconds);
  }

  private CreateRandomDropItem() {
    const { kinds } = this.fall;
    let left = this.chance() * kinds.reduce((sum, { weight }) => sum + weight, 0);
    const kind = kinds.findIndex(({ weight }) => {
      left -= weight;
      return left <= 0;
    });
    const x = dropItemStepX * Math.floor((this.chance() * this.beach.width) / dropItemStepX);
    const drop = { kind: Math.max(0, kind), x, y: START };
    this.dropItemObjList.push(drop);
    this.watcher.falls(drop);
  }

  private UpdateDropItem(seconds: number) {
    const { dropItemObjList: drops, playerX } = this;
    const rim = this.beach.player - RIM;
    for (const drop of [...drops]) {
      const { width, height, speed, score } = this.fall.kinds[drop.kind];
      const isCaught = Math.hypot(drop.x - playerX, drop.y - rim) < REACH + (width + height) / 2;
      if (isCaught) {
        this.score += score;
        this.watcher.catches(drop);
      } else if (drop.y > this.beach.floor) this.watcher.lands(drop);
      else {
        drop.y += speed * seconds;
        continue;
      }
      drops.splice(drops.indexOf(drop), 1);
    }
  }
}
