/** 2D and 3D vectors. Static operations write their result into `out`, so that they allocate nothing. */
export class Vector2 {
  constructor(
    public x = 0,
    public y = 0,
  ) {}

  set(x: number, y: number) {
    this.x = x;
    this.y = y;
    return this;
  }
  copy(from: { x: number; y: number }) {
    return this.set(from.x, from.y);
  }
  clone() {
    return new Vector2(this.x, this.y);
  }
  length() {
    return Math.hypot(this.x, this.y);
  }
}

export class Vector3 {
  constructor(
    public x = 0,
    public y = 0,
    public z = 0,
  ) {}

  set(x: number, y: number, z: number) {
    this.x = x;
    this.y = y;
    this.z = z;
    return this;
  }
  copy(from: Vector3) {
    return this.set(from.x, from.y, from.z);
  }
  clone() {
    return new Vector3(this.x, this.y, this.z);
  }
  equals(other: Vector3) {
    return this.x === other.x && this.y === other.y && this.z === other.z;
  }
  length() {
    return Math.hypot(this.x, this.y, this.z);
  }
  /** Scales the vector to length 1; a zero vector stays as it is. */
  normalise() {
    const length = this.length() || 1;
    return this.set(this.x / length, this.y / length, this.z / length);
  }

  static distance(a: Vector3, b: Vector3) {
    return Math.hypot(a.x - b.x, a.y - b.y, a.z - b.z);
  }
  static dot(a: Vector3, b: Vector3) {
    return a.x * b.x + a.y * b.y + a.z * b.z;
  }
  static add(a: Vector3, b: Vector3, out: Vector3) {
    return out.set(a.x + b.x, a.y + b.y, a.z + b.z);
  }
  static subtract(a: Vector3, b: Vector3, out: Vector3) {
    return out.set(a.x - b.x, a.y - b.y, a.z - b.z);
  }
  static scale(a: Vector3, by: number, out: Vector3) {
    return out.set(a.x * by, a.y * by, a.z * by);
  }
  static cross(a: Vector3, b: Vector3, out: Vector3) {
    return out.set(a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x);
  }
  static lerp(a: Vector3, b: Vector3, t: number, out: Vector3) {
    return out.set(a.x + (b.x - a.x) * t, a.y + (b.y - a.y) * t, a.z + (b.z - a.z) * t);
  }
}
