/** Rules of the game in which the player catches falling drops or fish in a pot, in px and seconds. */
import { MathTools } from "../../../core/maths/MathTools";
import { Lightning, type Sky } from "./Lightning";

export const Step = { Prepare: 0, Action: 1, ActionFinish: 2, Result: 3, End: 4 } as const;
export type Step = (typeof Step)[keyof typeof Step];

/** Each game has two kinds of drops: a common one, and one that is worth more. */
export interface DropKind {
  /** How often this kind falls, compared with the other kind. */
  weight: number;
  width: number;
  height: number;
  /** px per second. */
  speed: number;
  score: number;
}
export interface DropSettings {
  kinds: readonly DropKind[];
  /** Points for each item that the player wins. */
  collectionScoreConversion: number;
  /** Seconds between two drops. */
  dropItemMinIntervalSec: number;
  dropItemMaxIntervalSec: number;
}

/** Time in which new drops fall. */
export const PLAY_SECONDS = 15;
/** Time for the last drops to reach the ground. */
const LAST_DROPS_SECONDS = 3;
/** Pause before the result is counted up, … */
const RESULT_PAUSE_SECONDS = 0.5;
/** … and time until the screen closes after that. */
const RESULT_SECONDS = 3;
/** px between two places where a drop may fall. */
const dropItemStepX = 50;
/** Drops appear above the screen. */
const DROP_START_Y = -100;
/** px per second. */
const playerMoveSpeed = 1440;
/** px from the player's position up to the rim of his pot. */
export const POT_RIM_HEIGHT = 200;
/** px around the rim's middle in which a drop is caught, without the drop's own size. */
const CATCH_RADIUS = 50;
/** px that the player keeps from the edges of the screen. */
const EDGE_MARGIN = 50;

export interface CatchLayout extends Sky {
  playerY: number;
  floorY: number;
}
export interface Drop {
  /** Index in the kinds of the settings. */
  kind: number;
  x: number;
  y: number;
}
export interface CatchWatcher {
  onDrop(drop: Drop): void;
  onCatch(drop: Drop): void;
  /** A drop has reached the ground. */
  onLand(drop: Drop): void;
  onWarning(): void;
  onStrike(): void;
  /** The player was struck by lightning. */
  onHit(): void;
  /** Another step of the game begins. */
  onStep(step: Step): void;
  /** The result was shown long enough. */
  onEnd(): void;
}

export class Catch {
  score = 0;
  nowStep: Step = Step.Prepare;
  stepRemainTime = 0;
  readonly dropItemObjList: Drop[] = [];
  readonly lightning: Lightning;
  playerX: number;
  /** Where the player walks to: the finger's position, within the edges. */
  targetX: number;
  /** The number of won items while it is counted up. */
  nowShowResultScore = 0;
  private time = 0;
  private nextDropTime = 0;

  constructor(
    private readonly layout: CatchLayout,
    private readonly settings: DropSettings,
    private readonly watcher: CatchWatcher,
    private readonly nextRandom: () => number,
  ) {
    this.playerX = this.targetX = layout.width / 2;
    this.lightning = new Lightning(layout, watcher, nextRandom);
  }

  start() {
    if (this.nowStep === Step.Prepare) this.startStep(Step.Action, PLAY_SECONDS);
  }

  /** Number of items that the player wins: at least one. */
  get count() {
    return Math.max(1, Math.floor(this.score / this.settings.collectionScoreConversion));
  }

  step(seconds: number, fingerX: number) {
    const { nowStep } = this;
    this.targetX = Math.min(this.layout.width - EDGE_MARGIN, Math.max(EDGE_MARGIN, fingerX));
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
    if (nowStep === Step.Action) this.startStep(Step.ActionFinish, LAST_DROPS_SECONDS);
    else if (nowStep === Step.ActionFinish) this.startStep(Step.Result, RESULT_PAUSE_SECONDS);
    else if (nowStep === Step.Result) this.startStep(Step.End, RESULT_SECONDS);
    else this.watcher.onEnd();
  }

  private startStep(step: Step, seconds: number) {
    this.nowStep = step;
    this.stepRemainTime = seconds;
    this.watcher.onStep(step);
  }

  private play(seconds: number) {
    const isDropping = this.nowStep === Step.Action;
    this.time += seconds;
    if (isDropping && this.time > this.nextDropTime) {
      this.CreateRandomDropItem();
      const { dropItemMinIntervalSec: min, dropItemMaxIntervalSec: max } = this.settings;
      this.nextDropTime = this.time + min + this.nextRandom() * (max - min);
    }
    this.lightning.step(seconds, this.playerX, isDropping);
    this.UpdateDropItem(seconds);
    // A stunned player can't walk, but still catches what falls on him.
    if (!this.lightning.isStunning) this.walk(seconds);
  }

  private walk(seconds: number) {
    this.playerX = MathTools.MoveTowards(this.playerX, this.targetX, playerMoveSpeed * seconds);
  }

  private CreateRandomDropItem() {
    const { kinds } = this.settings;
    let left = this.nextRandom() * kinds.reduce((sum, { weight }) => sum + weight, 0);
    const kind = kinds.findIndex(({ weight }) => {
      left -= weight;
      return left <= 0;
    });
    const x = dropItemStepX * Math.floor((this.nextRandom() * this.layout.width) / dropItemStepX);
    const drop = { kind: Math.max(0, kind), x, y: DROP_START_Y };
    this.dropItemObjList.push(drop);
    this.watcher.onDrop(drop);
  }

  private UpdateDropItem(seconds: number) {
    const { dropItemObjList: drops, playerX } = this;
    const rim = this.layout.playerY - POT_RIM_HEIGHT;
    for (const drop of [...drops]) {
      const { width, height, speed, score } = this.settings.kinds[drop.kind];
      const isCaught = Math.hypot(drop.x - playerX, drop.y - rim) < CATCH_RADIUS + (width + height) / 2;
      if (isCaught) {
        this.score += score;
        this.watcher.onCatch(drop);
      } else if (drop.y > this.layout.floorY) this.watcher.onLand(drop);
      else {
        drop.y += speed * seconds;
        continue;
      }
      drops.splice(drops.indexOf(drop), 1);
    }
  }
}
