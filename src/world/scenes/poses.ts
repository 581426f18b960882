/** How whole bodies answer a tap: they are squashed, stretched, and hop. */

/** Seconds, width, height, and px above the ground: squash, stretch, rest. */
export type Pose = [at: number, wide: number, high: number, up: number];
const still: Pose = [0, 1, 1, 0];
export const hops: Pose[] = [
  still,
  [0.1, 1.1, 0.88, 0],
  [0.26, 0.96, 1.06, 24],
  [0.42, 1.06, 0.94, 0],
  [0.52, 1, 1, 0],
];
/** Something that was tapped on the beach; a crab is below it. */
export const lifts: Pose[] = [
  still,
  [0.1, 1.08, 0.9, 0],
  [0.24, 0.97, 1.05, 40],
  [0.42, 1, 1, 40],
  [0.52, 1.08, 0.92, 0],
  [0.6, 1, 1, 0],
];
export const sinks: Pose[] = [
  still,
  [0.12, 0.97, 1.05, 0],
  [0.3, 1.08, 0.88, 0],
  [0.7, 1.05, 0.92, 0],
  [0.9, 1, 1, 0],
];
export const gulps: Pose[] = [
  still,
  [0.1, 1.08, 0.9, 0],
  [0.2, 0.97, 1.05, 0],
  [0.3, 1.04, 0.97, 0],
  [0.4, 0.97, 1.05, 0],
  [0.55, 0.96, 1.06, 22],
  [0.7, 1.05, 0.95, 0],
  [0.8, 1, 1, 0],
];
export const jolts: Pose[] = [
  still,
  [0.2, 0.95, 1.07, 0],
  [0.3, 1.1, 0.86, 0],
  [0.42, 0.98, 1.03, 8],
  [0.55, 1, 1, 0],
];

export function poseAt(poses: Pose[], time: number): Pose {
  const next = poses.findIndex(([at]) => at > time);
  if (next < 0) return still;
  const [from, to] = [poses[next - 1], poses[next]];
  const share = (time - from[0]) / (to[0] - from[0]);
  return from.map((value, i) => value + (to[i] - value) * share) as Pose;
}
