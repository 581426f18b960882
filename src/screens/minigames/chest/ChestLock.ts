/** Rules of a chest's lock: a key turns by itself, and has to be stopped at a mark within a few tries. */

/** The lock opens when the key stops at most this far from the mark. */
export const MARK_TOLERANCE_DEGREES = 10;
/** Degrees per second for each point of the speed that events give. */
const DEGREES_PER_SPEED = 6;
/** Used when the event doesn't set them. */
const [DEFAULT_SPEED, DEFAULT_TRIES] = [10, 3];

export class ChestLock {
  /** The key's position, in degrees clockwise from the top. */
  angle = 0;
  /** The mark's position, in degrees clockwise from the top. */
  mark = 0;
  /** Tries that are left. */
  tries: number;
  /** Degrees from the stopped key on to the mark; less than 0 when the key was already past it. */
  ahead = 0;
  isTurning = false;
  /** 1 for clockwise. */
  private direction: 1 | -1 = 1;
  private readonly speed: number;

  /** `nextRandom` returns numbers from 0 up to 1. */
  constructor(
    speed: number,
    tries: number,
    private readonly nextRandom: () => number,
  ) {
    this.speed = speed || DEFAULT_SPEED;
    this.tries = tries || DEFAULT_TRIES;
    this.begin();
  }

  /**
   * Begins the next try with a new mark. It is never near the top, where the angle jumps from 360 to 0 and half of its width
   * wouldn't count.
   */
  begin() {
    this.mark = MARK_TOLERANCE_DEGREES + Math.floor(this.nextRandom() * (360 - 2 * MARK_TOLERANCE_DEGREES));
    this.isTurning = true;
  }

  step(seconds: number) {
    if (!this.isTurning) return;
    this.angle += this.direction * DEGREES_PER_SPEED * this.speed * seconds;
    if (this.angle >= 360) this.angle = 0;
    else if (this.angle <= 0 && this.direction < 0) this.angle = 360;
  }

  /** Stops the key. In the next try it turns the other way. */
  press(): "open" | "miss" | "lost" {
    this.isTurning = false;
    this.ahead = (((((this.mark - this.angle) * this.direction + 180) % 360) + 360) % 360) - 180;
    this.direction = this.direction > 0 ? -1 : 1;
    this.tries--;
    if (Math.abs(this.angle - this.mark) <= MARK_TOLERANCE_DEGREES) return "open";
    return this.tries > 0 ? "miss" : "lost";
  }
}
