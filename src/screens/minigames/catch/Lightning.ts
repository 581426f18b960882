/** Lightning in the catching game: a warning at a place, then a strike that stuns the player there. */

const WARNING_SECONDS = 1.5;
const STRIKE_SECONDS = 0.2;
const FADING_SECONDS = 1;
const STUN_SECONDS = 3;
/** Time from one warning to the next. */
const [lightningMinIntervalSec, lightningMaxIntervalSec] = [2.5, 4.5];
/** px. */
export const STRIKE_WIDTH = 200;
/** px between two places where lightning may strike. */
const STRIKE_STEP_X = 50;

/** The area in which lightning strikes. */
export interface Sky {
  /** px. */
  width: number;
}
export interface LightningWatcher {
  onWarning(): void;
  onStrike(): void;
  /** The player was struck. */
  onHit(): void;
}

export class Lightning {
  state: "warning" | "strike" | "fading" | "idle" = "idle";
  /** Middle of the strike, in px. */
  x = 0;
  /** Seconds until the current state ends. */
  lightningRemainTime = 0;
  /** Seconds for which the player is still stunned, and can't walk. */
  lightningPunishRemainTime = 0;
  private time = 0;
  /** Time of the next warning. */
  private nextTime = 0;

  constructor(
    private readonly sky: Sky,
    private readonly watcher: LightningWatcher,
    private readonly nextRandom: () => number,
  ) {}

  get isStunning() {
    return this.lightningPunishRemainTime > 0;
  }

  /** `canBegin`: whether new lightning may come. */
  step(seconds: number, playerX: number, canBegin: boolean) {
    this.time += seconds;
    if (this.isStunning) this.lightningPunishRemainTime -= seconds;
    if (canBegin && this.time > this.nextTime) this.begin();
    if (this.state === "idle") return;
    this.lightningRemainTime -= seconds;
    if (this.lightningRemainTime < 0) this.enterNextState();
    else if (this.state === "strike" && Math.abs(playerX - this.x) < STRIKE_WIDTH / 2 && !this.isStunning) {
      this.lightningPunishRemainTime = STUN_SECONDS;
      this.watcher.onHit();
    }
  }

  private begin() {
    this.nextTime =
      this.time +
      lightningMinIntervalSec +
      this.nextRandom() * (lightningMaxIntervalSec - lightningMinIntervalSec);
    this.x = STRIKE_STEP_X * Math.ceil((this.nextRandom() * this.sky.width) / STRIKE_STEP_X);
    this.state = "warning";
    this.lightningRemainTime = WARNING_SECONDS;
    this.watcher.onWarning();
  }
  private enterNextState() {
    if (this.state === "warning") {
      this.state = "strike";
      this.lightningRemainTime = STRIKE_SECONDS;
      this.watcher.onStrike();
    } else if (this.state === "strike") {
      this.state = "fading";
      this.lightningRemainTime = FADING_SECONDS;
    } else this.state = "idle";
  }
}
