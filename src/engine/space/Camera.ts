/** Camera of a scene. It looks along its own -z axis, and projects points in space to the stage. */
import { invert, type Matrix, multiply } from "./matrix";
import { Node3D } from "./Node3D";
import { Vector3 } from "./Vector";

export class Camera extends Node3D {
  orthographic = false;
  /** Height of the visible part of space, when orthographic. */
  verticalSize = 10;
  /** Vertical angle of view in degrees, when in perspective. */
  fieldOfView = 60;
  near = 0.3;
  far = 1000;
  /** Red, green, blue, from 0 to 1. */
  clearColour = new Vector3(0, 0, 0);
  /** The part of the stage that the camera's picture fills. */
  readonly viewport = { x: 0, y: 0, width: 720, height: 1280 };

  protected override createCopyTarget(): this {
    const camera = new Camera();
    const { orthographic, verticalSize, fieldOfView, near, far } = this;
    Object.assign(camera, { orthographic, verticalSize, fieldOfView, near, far });
    camera.clearColour.copy(this.clearColour);
    return camera as this;
  }

  get aspect() {
    return this.viewport.width / this.viewport.height;
  }

  get viewProjection(): Matrix {
    // The camera's own scale is ignored.
    const view = new Node3D();
    view.localPosition.copy(this.position);
    view.localEuler.copy(this.euler);
    return multiply(this.projection(), invert(view.localMatrix) as Matrix);
  }

  private projection(): Matrix {
    const { near, far, aspect } = this;
    if (this.orthographic) {
      const half = this.verticalSize / 2;
      const depth = far - near;
      return [
        1 / (half * aspect),
        0,
        0,
        0,
        0,
        1 / half,
        0,
        0,
        0,
        0,
        -2 / depth,
        0,
        0,
        0,
        -(far + near) / depth,
        1,
      ];
    }
    const zoom = 1 / Math.tan((this.fieldOfView * Math.PI) / 360);
    const depth = near - far;
    return [
      zoom / aspect,
      0,
      0,
      0,
      0,
      zoom,
      0,
      0,
      0,
      0,
      (far + near) / depth,
      -1,
      0,
      0,
      (2 * far * near) / depth,
      0,
    ];
  }

  /** Writes the point's position on the stage into x and y of `out`; its z is below 1 for points nearer than `far`. */
  project(place: Vector3, out: Vector3, matrix = this.viewProjection): Vector3 {
    const { x, y, z } = place;
    const [a, b, c, w] = [0, 1, 2, 3].map(
      (row) => matrix[row] * x + matrix[row + 4] * y + matrix[row + 8] * z + matrix[row + 12],
    );
    const { viewport } = this;
    return out.set(
      viewport.x + ((a / w + 1) / 2) * viewport.width,
      viewport.y + ((1 - b / w) / 2) * viewport.height,
      c / w,
    );
  }
}
