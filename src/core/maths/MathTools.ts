/** Numbers, angles in degrees and vectors, eased from frame to frame; and ids that nobody else has. */
import { engine } from "../../engine/Engine";
import { Vector2, Vector3 } from "../../engine/space/Vector";

interface Flat {
  x: number;
  y: number;
}

export class MathTools {
  /** A little off, and so are all angles that places and pictures were tuned with. */
  static readonly PiToDeg = 57.3;
  static readonly DegToPi = 0.01745;

  // Vectors to reckon in, so that nothing is made every frame.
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
  /** Wraps into [0, length). */
  static Repeat(value: number, length: number) {
    return value - Math.floor(value / length) * length;
  }
  /** Never 0. */
  static Sign(value: number) {
    return value < 0 ? -1 : 1;
  }
  static MoveTowards(current: number, target: number, maxDelta: number) {
    if (Math.abs(target - current) <= maxDelta) return target;
    return current + MathTools.Sign(target - current) * maxDelta;
  }

  /** The shorter way from one angle to the other: (-180, 180]. */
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

  /** From the y axis towards the x axis. */
  static GetAngle({ x, y }: Flat) {
    return Math.atan2(x, y) * MathTools.PiToDeg;
  }
  static AngleToDir(degrees: number) {
    const direction = MathTools.RotateVector2({ x: 0, y: 1 }, degrees);
    direction.x = -direction.x;
    return direction;
  }
  /** A new vector, turned from the x axis towards the y axis. */
  static RotateVector2({ x, y }: Flat, degrees: number) {
    const angle = degrees * MathTools.DegToPi;
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    return new Vector2(x * cos - y * sin, x * sin + y * cos);
  }
  static VectorAngleDelta(first: Flat, second: Flat) {
    const delta = MathTools.GetAngle(first) - MathTools.GetAngle(second);
    if (Math.abs(delta) <= 180) return delta;
    return delta > 0 ? delta - 360 : delta + 360;
  }

  static IsVec3Same(a: Vector3, b: Vector3) {
    return a.equals(b);
  }
  /** Moves `out` from where it is; callers give it as `from` too. */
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

  /** A new id: its first digits come from the time, mixed with chance. */
  static CreatUUId() {
    let time = engine.device.now() + engine.clock.real;
    return "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx".replace(/[xy]/g, (place) => {
      const digit = Math.floor((time + Math.random() * 16) % 16);
      time = Math.floor(time / 16);
      return (place === "x" ? digit : (digit & 3) | 8).toString(16);
    });
  }

  /** Reads UTF-8; letters of four bytes, such as emojis, are left out. */
  static Utf8ArrayToStr(bytes: Uint8Array) {
    return new TextDecoder().decode(bytes).replace(/[\ud800-\udfff]/g, "");
  }
  /** A byte for each character: right for those below 256 only. */
  static StrToUint8Array(text: string) {
    const bytes = new Uint8Array(text.length);
    for (let i = 0; i < text.length; i++) bytes[i] = text.charCodeAt(i); // from() takes twenty times as long
    return bytes;
  }
}
