/** One joint of a living skeleton: where it is now, and what code adds to its moves. */
import { type Container, Matrix } from "pixi.js";
import type { JointPlan } from "./SkeletonTemplate";

const DEGREES = 180 / Math.PI;

export class Joint {
  /** Added by code to what the clip does: units, and degrees clockwise. */
  x = 0;
  y = 0;
  angle = 0;

  /** Seen from the skeleton's own 0,0, x to the right and y down. */
  worldX = 0;
  worldY = 0;
  /** Degrees clockwise from how it was drawn. */
  worldAngle = 0;

  /** Where the joint's own axes point, as in a matrix. */
  a = 1;
  b = 0;
  c = 0;
  d = 1;

  constructor(
    private readonly plan: JointPlan,
    private readonly parent: Joint | null,
  ) {}

  get name() {
    return this.plan.name;
  }

  /** Takes its five numbers from the pose, in the order of MOVES; the parent must be placed already. */
  place(pose: Float64Array, first: number) {
    const { plan, parent } = this;
    const x = plan.x + pose[first] + this.x;
    const y = plan.y + pose[first + 1] + this.y;
    const turn = pose[first + 2] + this.angle;
    const sizeX = pose[first + 3];
    const sizeY = pose[first + 4];
    this.worldX = parent ? parent.worldX + parent.a * x + parent.c * y : x;
    this.worldY = parent ? parent.worldY + parent.b * x + parent.d * y : y;
    this.worldAngle = parent ? parent.worldAngle + turn : turn;
    const free = !parent || plan.stiff;
    const angle = (free ? this.worldAngle : turn) / DEGREES;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    if (free) {
      this.a = cos * sizeX;
      this.b = sin * sizeX;
      this.c = -sin * sizeY;
      this.d = cos * sizeY;
    } else {
      this.a = (parent.a * cos + parent.c * sin) * sizeX;
      this.b = (parent.b * cos + parent.d * sin) * sizeX;
      this.c = (parent.c * cos - parent.a * sin) * sizeY;
      this.d = (parent.d * cos - parent.b * sin) * sizeY;
    }
  }

  /** Puts something on the joint, its own 0,0 moved to x, y and made larger. */
  carry(thing: Container, x = 0, y = 0, across = 1, down = 1) {
    const { a, b, c, d } = this;
    matrix.set(
      a * across,
      b * across,
      c * down,
      d * down,
      this.worldX + a * x + c * y,
      this.worldY + b * x + d * y,
    );
    thing.setFromMatrix(matrix);
  }
}

const matrix = new Matrix();
