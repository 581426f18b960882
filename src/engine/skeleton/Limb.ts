/** The soft line through two or three joints that a bent picture lies on. */
import type { Joint } from "./Joint";

const STEPS = 8;
/** How far along the line each step is; one list serves all limbs, which are placed one after the other. */
const reached = new Float64Array(STEPS + 1);

export class Limb {
  /** The last place that was asked for, and the direction there; two numbers each, one long. */
  x = 0;
  y = 0;
  alongX = 0;
  alongY = 1;

  private readonly first: Joint;
  private readonly middle: Joint | null;
  private readonly last: Joint;
  /** The way through the joints as they were drawn. */
  private readonly drawn: number;
  /** Half way that the line is drawn towards, not through: the elbow. */
  private bendX = 0;
  private bendY = 0;

  constructor(joints: Joint[]) {
    this.first = joints[0];
    this.middle = joints.length > 2 ? joints[1] : null;
    this.last = joints[joints.length - 1];
    this.drawn = joints.reduce(
      (sum, joint, i) =>
        i ? sum + far(joint.worldX - joints[i - 1].worldX, joint.worldY - joints[i - 1].worldY) : 0,
      0,
    );
  }

  /** Measures the line; to be called when the joints have moved. */
  measure() {
    const { first, middle, last } = this;
    this.bendX = middle ? middle.worldX : (first.worldX + last.worldX) / 2;
    this.bendY = middle ? middle.worldY : (first.worldY + last.worldY) / 2;
    let x = first.worldX;
    let y = first.worldY;
    for (let i = 1; i <= STEPS; i++) {
      this.at(i / STEPS);
      reached[i] = reached[i - 1] + far(this.x - x, this.y - y);
      x = this.x;
      y = this.y;
    }
  }

  /** Goes to what was drawn so many units below the first joint. */
  go(units: number) {
    const share = units / this.drawn;
    const whole = reached[STEPS];
    const squeeze = whole / this.drawn;
    if (share <= 0 || share >= 1) {
      this.at(share <= 0 ? 0 : 1);
      const beyond = share <= 0 ? units : units - this.drawn;
      this.x += this.alongX * beyond;
      this.y += this.alongY * beyond;
      return;
    }
    // A bent limb is shorter than a straight one: its middle gives way, and the hand at its end keeps its form.
    const way = (share * squeeze + (1 - squeeze) * share * share * (share - 1)) * this.drawn;
    let step = 0;
    while (step < STEPS - 1 && reached[step + 1] < way) step++;
    this.at((step + (way - reached[step]) / (reached[step + 1] - reached[step] || 1)) / STEPS);
  }

  /** Goes to a place on the line, 0 to 1. */
  private at(t: number) {
    const { first, last, bendX, bendY } = this;
    const near = (1 - t) * (1 - t);
    const between = 2 * t * (1 - t);
    this.x = first.worldX * near + bendX * between + last.worldX * t * t;
    this.y = first.worldY * near + bendY * between + last.worldY * t * t;
    const x = (bendX - first.worldX) * (1 - t) + (last.worldX - bendX) * t;
    const y = (bendY - first.worldY) * (1 - t) + (last.worldY - bendY) * t;
    const length = far(x, y) || 1;
    this.alongX = x / length;
    this.alongY = y / length;
  }
}

/** Unlike Math.hypot it leaves no garbage. */
const far = (x: number, y: number) => Math.sqrt(x * x + y * y);
