/** Helpers for numbers, angles (in degrees) and vectors, interpolation, unique ids and text encoding. */
import { engine } from "../../engine/Engine";
import { Vector2, Vector3 } from "../../engine/space/Vector";

interface Point {
  x: number;
  y: number;
}

export class MathTools {
  /** Slightly inexact, like DegToPi: the positions and pictures of the game were tuned with these values. */
  static readonly PiToDeg = 57.3;
  static readonly DegToPi = 0.01745;

  // Vectors for intermediate results, so that no objects are created in every frame.
  private static readonly vec3 = new Vector3();
  private static readonly gp0 = new Vector3();
  private static readonly gp1 = new Vector3();
  private static readonly gp2 = new Vector3();

  static Clamp01(value: number) {
    return Math.min(1, Math.max(0, value));
  }
  static Lerp(a: number, b: number, t: number) {
    return a + (b - a) * MathTools.Clamp01(t);
  }
  /** Wraps a value into [0, length). */
  static Repeat(value: number, length: number) {
    return value - Math.floor(value / length) * length;
  }
  /** -1 or 1, never 0. */
  static Sign(value: number) {
    return value < 0 ? -1 : 1;
  }
  static MoveTowards(current: number, target: number, maxDelta: number) {
    if (Math.abs(target - current) <= maxDelta) return target;
    return current + MathTools.Sign(target - current) * maxDelta;
  }

  /** Shortest rotation from one angle to another, in (-180, 180]. */
  static DeltaAngle(a: number, b: number) {
    const delta = MathTools.Repeat(b - a, 360);
    return delta > 180 ? delta - 360 : delta;
  }
  static LerpAngle(a: number, b: number, t: number) {
    return a + MathTools.DeltaAngle(a, b) * MathTools.Clamp01(t);
  }
  static MoveTowardsAngle(current: number, target: number, maxDelta: number) {
    const delta = MathTools.DeltaAngle(current, target);
    if (-maxDelta < delta && delta < maxDelta) return target;
    return MathTools.MoveTowards(current, current + delta, maxDelta);
  }

  /** Angle of a vector, measured from the y axis towards the x axis. */
  static GetAngle({ x, y }: Point) {
    return Math.atan2(x, y) * MathTools.PiToDeg;
  }
  static AngleToDir(degrees: number) {
    const direction = MathTools.RotateVector2({ x: 0, y: 1 }, degrees);
    direction.x = -direction.x;
    return direction;
  }
  /** Copy of a vector, rotated from the x axis towards the y axis. */
  static RotateVector2({ x, y }: Point, degrees: number) {
    const angle = degrees * MathTools.DegToPi;
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    return new Vector2(x * cos - y * sin, x * sin + y * cos);
  }
  static VectorAngleDelta(first: Point, second: Point) {
    const delta = MathTools.GetAngle(first) - MathTools.GetAngle(second);
    if (Math.abs(delta) <= 180) return delta;
    return delta > 0 ? delta - 360 : delta + 360;
  }

  static IsVec3Same(a: Vector3, b: Vector3) {
    return a.equals(b);
  }
  /**
   * Moves `out` towards `to` by at most `maxDistance`. `out` must hold the start position already; callers pass the
   * same vector as `from` and `out`.
   */
  static Vector3MoveTowards(from: Vector3, to: Vector3, maxDistance: number, out: Vector3) {
    if (Vector3.distance(from, to) <= maxDistance) {
      out.copy(to);
      return;
    }
    const step = Vector3.subtract(to, from, MathTools.vec3).normalise();
    Vector3.add(out, Vector3.scale(step, maxDistance, step), out);
  }
  static PointToSegmentDistance(a: Vector3, b: Vector3, point: Vector3) {
    const along = Vector3.subtract(b, a, MathTools.gp0);
    const reach = Vector3.dot(along, Vector3.subtract(point, a, MathTools.gp1));
    if (reach <= 0) return Vector3.distance(a, point);
    if (reach > Vector3.dot(along, along)) return Vector3.distance(b, point);
    const side = Vector3.cross(along, Vector3.subtract(a, point, MathTools.gp1), MathTools.gp2);
    return side.length() / along.length();
  }

  /** Creates a unique id. Its first digits come from the time, combined with random numbers. */
  static CreatUUId() {
    let time = engine.device.now() + engine.clock.real;
    return "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx".replace(/[xy]/g, (place) => {
      const digit = Math.floor((time + Math.random() * 16) % 16);
      time = Math.floor(time / 16);
      return (place === "x" ? digit : (digit & 3) | 8).toString(16);
    });
  }

  /** Decodes UTF-8. Characters of four bytes, such as emojis, are left out. */
  static Utf8ArrayToStr(bytes: Uint8Array) {
    return new TextDecoder().decode(bytes).replace(/[\ud800-\udfff]/g, "");
  }
  /** One byte for each character: only correct for characters below 256. */
  static StrToUint8Array(text: string) {
    const bytes = new Uint8Array(text.length);
    for (let i = 0; i < text.length; i++) bytes[i] = text.charCodeAt(i); // Uint8Array.from() takes twenty times as long
    return bytes;
  }
}
