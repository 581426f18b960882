/** Short animations of whole bodies: keyframes that squash, stretch and lift them. */

/** A keyframe: its time in seconds, factors of width and height, and px above the ground. */
export type Pose = [time: number, width: number, height: number, jumpPx: number];
const restPose: Pose = [0, 1, 1, 0];
export const hops: Pose[] = [
  restPose,
  [0.1, 1.1, 0.88, 0],
  [0.26, 0.96, 1.06, 24],
  [0.42, 1.06, 0.94, 0],
  [0.52, 1, 1, 0],
];
/** Played on a scene item that was tapped, which a crab lifts. */
export const lifts: Pose[] = [
  restPose,
  [0.1, 1.08, 0.9, 0],
  [0.24, 0.97, 1.05, 40],
  [0.42, 1, 1, 40],
  [0.52, 1.08, 0.92, 0],
  [0.6, 1, 1, 0],
];
export const sinks: Pose[] = [
  restPose,
  [0.12, 0.97, 1.05, 0],
  [0.3, 1.08, 0.88, 0],
  [0.7, 1.05, 0.92, 0],
  [0.9, 1, 1, 0],
];
export const gulps: Pose[] = [
  restPose,
  [0.1, 1.08, 0.9, 0],
  [0.2, 0.97, 1.05, 0],
  [0.3, 1.04, 0.97, 0],
  [0.4, 0.97, 1.05, 0],
  [0.55, 0.96, 1.06, 22],
  [0.7, 1.05, 0.95, 0],
  [0.8, 1, 1, 0],
];
export const jolts: Pose[] = [
  restPose,
  [0.2, 0.95, 1.07, 0],
  [0.3, 1.1, 0.86, 0],
  [0.42, 0.98, 1.03, 8],
  [0.55, 1, 1, 0],
];

/** The interpolated pose at a time in seconds; the rest pose after the last keyframe. */
export function poseAt(poses: Pose[], time: number): Pose {
  const next = poses.findIndex(([keyTime]) => keyTime > time);
  if (next < 0) return restPose;
  const [from, to] = [poses[next - 1], poses[next]];
  const progress = (time - from[0]) / (to[0] - from[0]);
  return from.map((value, i) => value + (to[i] - value) * progress) as Pose;
}
