/** Curve through two or three joints, such as shoulder, elbow and hand, along which a picture is bent. */
import type { Joint } from "./Joint";

const CURVE_STEPS = 8;
/** Length of the curve up to each step. All curves share the list, since they are used one after the other. */
const lengthAtStep = new Float64Array(CURVE_STEPS + 1);

export class BendCurve {
  /** The point that the last `moveToDistance` has found, and the curve's direction there, as a vector of length 1. */
  x = 0;
  y = 0;
  directionX = 0;
  directionY = 1;

  private readonly first: Joint;
  private readonly middle: Joint | null;
  private readonly last: Joint;
  /** Length of the straight lines through the joints, as they were drawn. */
  private readonly restLength: number;
  /** Control point of the curve (a quadratic Bézier curve): the joint in the middle, such as the elbow. */
  private bendX = 0;
  private bendY = 0;

  constructor(joints: Joint[]) {
    this.first = joints[0];
    this.middle = joints.length > 2 ? joints[1] : null;
    this.last = joints[joints.length - 1];
    this.restLength = joints.reduce(
      (sum, joint, i) =>
        i ? sum + vectorLength(joint.worldX - joints[i - 1].worldX, joint.worldY - joints[i - 1].worldY) : 0,
      0,
    );
  }

  /** Measures the curve. To be called when the joints have moved. */
  measure() {
    const { first, middle, last } = this;
    this.bendX = middle ? middle.worldX : (first.worldX + last.worldX) / 2;
    this.bendY = middle ? middle.worldY : (first.worldY + last.worldY) / 2;
    let x = first.worldX;
    let y = first.worldY;
    for (let i = 1; i <= CURVE_STEPS; i++) {
      this.moveToShare(i / CURVE_STEPS);
      lengthAtStep[i] = lengthAtStep[i - 1] + vectorLength(this.x - x, this.y - y);
      x = this.x;
      y = this.y;
    }
  }

  /** Finds the point of the curve for what was drawn `distance` units below the first joint. */
  moveToDistance(distance: number) {
    const share = distance / this.restLength;
    const length = lengthAtStep[CURVE_STEPS];
    const compression = length / this.restLength;
    if (share <= 0 || share >= 1) {
      this.moveToShare(share <= 0 ? 0 : 1);
      const beyond = share <= 0 ? distance : distance - this.restLength;
      this.x += this.directionX * beyond;
      this.y += this.directionY * beyond;
      return;
    }
    // The curve of a bent arm is shorter than the straight arm: its middle is compressed, so that the hand keeps its shape.
    const target = (share * compression + (1 - compression) * share * share * (share - 1)) * this.restLength;
    let step = 0;
    while (step < CURVE_STEPS - 1 && lengthAtStep[step + 1] < target) step++;
    this.moveToShare(
      (step + (target - lengthAtStep[step]) / (lengthAtStep[step + 1] - lengthAtStep[step] || 1)) /
        CURVE_STEPS,
    );
  }

  /** Finds the point at the curve parameter `share`, from 0 to 1. */
  private moveToShare(share: number) {
    const { first, last, bendX, bendY } = this;
    const firstWeight = (1 - share) * (1 - share);
    const bendWeight = 2 * share * (1 - share);
    this.x = first.worldX * firstWeight + bendX * bendWeight + last.worldX * share * share;
    this.y = first.worldY * firstWeight + bendY * bendWeight + last.worldY * share * share;
    const x = (bendX - first.worldX) * (1 - share) + (last.worldX - bendX) * share;
    const y = (bendY - first.worldY) * (1 - share) + (last.worldY - bendY) * share;
    const length = vectorLength(x, y) || 1;
    this.directionX = x / length;
    this.directionY = y / length;
  }
}

/** Like Math.hypot, but allocates nothing. */
const vectorLength = (x: number, y: number) => Math.sqrt(x * x + y * y);
