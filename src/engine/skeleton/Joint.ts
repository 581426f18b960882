/** One joint (bone) of a skeleton on the stage: its current transform, and offsets that code adds to the clip. */
import { type Container, Matrix } from "pixi.js";
import type { JointPlan } from "./SkeletonTemplate";

const DEGREES_PER_RADIAN = 180 / Math.PI;

export class Joint {
  /** Offsets that code adds to the clip: x and y in units, the angle in degrees clockwise. */
  x = 0;
  y = 0;
  angle = 0;

  /** Position relative to the skeleton's 0, 0; y points down. */
  worldX = 0;
  worldY = 0;
  /** Degrees clockwise from the angle in which the joint was drawn. */
  worldAngle = 0;

  /** The joint's axes, as the four factors of a 2D matrix. */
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

  /** Reads the joint's five values from `pose`, beginning at index `first`. The parent must have been updated before. */
  applyPose(pose: Float64Array, first: number) {
    const { plan, parent } = this;
    const x = plan.x + pose[first] + this.x;
    const y = plan.y + pose[first + 1] + this.y;
    const turn = pose[first + 2] + this.angle;
    const sizeX = pose[first + 3];
    const sizeY = pose[first + 4];
    this.worldX = parent ? parent.worldX + parent.a * x + parent.c * y : x;
    this.worldY = parent ? parent.worldY + parent.b * x + parent.d * y : y;
    this.worldAngle = parent ? parent.worldAngle + turn : turn;
    const ignoresParentAxes = !parent || plan.stiff;
    const angle = (ignoresParentAxes ? this.worldAngle : turn) / DEGREES_PER_RADIAN;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    if (ignoresParentAxes) {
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

  /** Places a node on the joint, at x, y in the joint's units. */
  placeNode(node: Container, x = 0, y = 0, scaleX = 1, scaleY = 1) {
    const { a, b, c, d } = this;
    matrix.set(
      a * scaleX,
      b * scaleX,
      c * scaleY,
      d * scaleY,
      this.worldX + a * x + c * y,
      this.worldY + b * x + d * y,
    );
    node.setFromMatrix(matrix);
  }
}

const matrix = new Matrix();
