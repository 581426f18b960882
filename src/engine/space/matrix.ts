/** 4 x 4 matrices, stored column by column, for transforms in space and for the camera. Angles are in degrees. */
import type { Vector3 } from "./Vector";

export type Matrix = number[];

export const identity = (): Matrix => [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1];

/** The transform that applies b first, then a. */
export function multiply(a: Matrix, b: Matrix): Matrix {
  const out = new Array<number>(16);
  for (let column = 0; column < 4; column++) {
    for (let row = 0; row < 4; row++) {
      let sum = 0;
      for (let i = 0; i < 4; i++) sum += a[i * 4 + row] * b[column * 4 + i];
      out[column * 4 + row] = sum;
    }
  }
  return out;
}

/** Matrix that scales, then turns round z, x and y in this order, then moves. */
export function compose(place: Vector3, euler: Vector3, size: Vector3): Matrix {
  const [x, y, z] = [euler.x, euler.y, euler.z].map((degrees) => (degrees * Math.PI) / 180);
  const [sx, cx, sy, cy, sz, cz] = [
    Math.sin(x),
    Math.cos(x),
    Math.sin(y),
    Math.cos(y),
    Math.sin(z),
    Math.cos(z),
  ];
  return [
    (cy * cz + sy * sx * sz) * size.x, cx * sz * size.x, (cy * sx * sz - sy * cz) * size.x, 0,
    (sy * sx * cz - cy * sz) * size.y, cx * cz * size.y, (sy * sz + cy * sx * cz) * size.y, 0,
    sy * cx * size.z, -sx * size.z, cy * cx * size.z, 0,
    place.x, place.y, place.z, 1,
  ]; // biome-ignore format: a column a line
}

/** Reverses `compose`; a mirrored matrix gives a negative x size. */
export function decompose(m: Matrix, place: Vector3, euler: Vector3, size: Vector3) {
  place.set(m[12], m[13], m[14]);
  const mirrored =
    m[0] * (m[5] * m[10] - m[6] * m[9]) -
      m[4] * (m[1] * m[10] - m[2] * m[9]) +
      m[8] * (m[1] * m[6] - m[2] * m[5]) <
    0;
  size.set(
    Math.hypot(m[0], m[1], m[2]) * (mirrored ? -1 : 1),
    Math.hypot(m[4], m[5], m[6]),
    Math.hypot(m[8], m[9], m[10]),
  );
  const [x, y, z] = [size.x || 1, size.y || 1, size.z || 1];
  const pitch = Math.asin(Math.max(-1, Math.min(1, -m[9] / z)));
  const upright = Math.abs(m[9] / z) < 0.99999; // looking straight up or down, roll and yaw are one: yaw takes it
  const yaw = upright ? Math.atan2(m[8] / z, m[10] / z) : Math.atan2(-m[2] / x, m[0] / x);
  const roll = upright ? Math.atan2(m[1] / x, m[5] / y) : 0;
  const degrees = 180 / Math.PI;
  euler.set(pitch * degrees, yaw * degrees, roll * degrees);
}

/** The inverse matrix; null for a matrix that scales an axis to 0. */
export function invert(m: Matrix): Matrix | null {
  const rows = Array.from({ length: 4 }, (_, row) => [
    ...[0, 1, 2, 3].map((column) => m[column * 4 + row]),
    ...[0, 1, 2, 3].map((column) => (column === row ? 1 : 0)),
  ]);
  for (let i = 0; i < 4; i++) {
    const best = rows.slice(i).reduce((most, row) => (Math.abs(row[i]) > Math.abs(most[i]) ? row : most));
    if (Math.abs(best[i]) < 1e-12) return null;
    rows.splice(rows.indexOf(best), 1);
    rows.splice(i, 0, best);
    const by = best[i];
    for (let column = 0; column < 8; column++) best[column] /= by;
    for (const row of rows) {
      const share = row === best ? 0 : row[i];
      if (share) for (let column = 0; column < 8; column++) row[column] -= share * best[column];
    }
  }
  return [0, 1, 2, 3].flatMap((column) => rows.map((row) => row[column + 4]));
}
