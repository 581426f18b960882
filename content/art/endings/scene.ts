/**
 * Types and shared parts of ending pictures. The survivors are added by the game as skeletons, and aren't part of a
 * picture.
 */
import type { EndScene } from "../../../src/ui/common/survivors";
import { chair } from "../guests/ship";
import { at, circle, join, line, shade, shape } from "../shapes";

export interface Scene extends Omit<EndScene, "over" | "front" | "hasHat"> {
  picture: string;
  /**
   * Flying and other high things. On tall phones they move up with the sky. They may reach below `GROUND`, where they
   * are cut off.
   */
  over?: string;
  /** Things in front of the survivors, such as the side of a ship. */
  front?: string;
  /** Hat that all survivors wear; its 0, 0 is the crown of the head. */
  hat?: string;
}
export type Seat = Scene["seats"][number];

/** Y at which things stand on the sand. */
export const GROUND = 742;

/** Colour matrix for survivors who are stars: one pale blue, with dark parts opaque and light ones transparent. */
export const starlight: NonNullable<Scene["light"]> = [
  ...[0, 0, 0, 0, 0.82],
  ...[0, 0, 0, 0, 0.93],
  ...[0, 0, 0, 0, 1],
  ...[-0.36, -0.36, -0.36, 1.02, 0],
] as never;

/** Places on the sand, in the survivors' order. */
export const onSand: Seat[] = [
  [78, 848, 1.02, "Idle"],
  [206, 824, 0.98, "Cheer"],
  [510, 824, -0.98, "Idle"],
  [638, 848, -1.02, "Cheer"],
];

/** Coat on the chair of a survivor who is gone; the middle of the chair's feet is at 0, 0. */
export const coat = join(
  chair,
  at(0, -22, 0.84, 0, [
    shape(
      "M-50 -150Q-30 -164 0 -158Q30 -164 50 -150L62 -70Q52 -58 44 -66L40 -26Q20 -16 0 -24Q-20 -16 -40 -26L-44 -66Q-54 -58 -64 -72z",
      "#e8b04a",
      join(
        shade("M14 -170H80V0H20Q34 -80 14 -170z", 0.12),
        line("M0 -156V-26M-40 -122L-44 -70M40 -122L44 -70", 3.4, "#a8742a"),
        [-126, -96, -66].map((y) => circle(-9, y, 4, "#fff3d6", 2.6)),
      ),
      5,
    ),
    line("M-20 -158Q0 -140 20 -158", 6, "#a8742a"),
  ]),
);
