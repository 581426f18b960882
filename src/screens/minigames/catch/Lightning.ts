/** Lightning that is announced: a sign for a second and a half, then a strike, then peace for a while. */

/** Seconds. */
const [WARNING, STRIKE, FADING, STUNNED] = [1.5, 0.2, 1, 3];
const [lightningMinIntervalSec, lightningMaxIntervalSec] = [2.5, 4.5];
/** px. */
export const STRIKE_WIDTH = 200;
/** px between two places where it may come down. */
const STEP = 50;

export interface Sky {
  width: number;
}
export interface LightningWatcher {
  warns(): void;
  strikes(): void;
  isHit(): void;
}

export class Lightning {
  state: "warning" | "strike" | "fading" | "idle" = "idle";
  x = 0;
  lightningRemainTime = 0;
  /** Seconds for which whoever was hit can't walk. */
  lightningPunishRemainTime = 0;
  private time = 0;
  private next = 0;

  constructor(
    private readonly sky: Sky,
    private readonly watcher: LightningWatcher,
    private readonly chance: () => number,
  ) {}

  get isStunning() {
    return this.lightningPunishRemainTime > 0;
  }

  /** `isOpen`: another one may come. */
  step(seconds: number, playerX: number, isOpen: boolean) {
    this.time += seconds;
    if (this.isStunning) this.lightningPunishRemainTime -= seconds;
    if (isOpen && this.time > this.next) this.begin();
    if (this.state === "idle") return;
    this.lightningRemainTime -= seconds;
    if (this.lightningRemainTime < 0) this.goOn();
    else if (this.state === "strike" && Math.abs(playerX - this.x) < STRIKE_WIDTH / 2 && !this.isStunning) {
      this.lightningPunishRemainTime = STUNNED;
      this.watcher.isHit();
    }
  }

  private begin() {
    this.next =
      this.time +
      lightningMinIntervalSec +
      this.chance() * (lightningMaxIntervalSec - lightningMinIntervalSec);
    this.x = STEP * Math.ceil((this.chance() * this.sky.width) / STEP);
    this.state = "warning";
    this.lightningRemainTime = WARNING;
    this.watcher.warns();
  }
  private goOn() {
    if (this.state === "warning") {
      this.state = "strike";
      this.lightningRemainTime = STRIKE;
      this.watcher.strikes();
    } else if (this.state === "strike") {
      this.state = "fading";
      this.lightningRemainTime = FADING;
    } else this.state = "idle";
  }
}
