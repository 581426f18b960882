/** What a picture of an ending is made of. Its guests are those of the run, alive: nobody of them is painted. */
import type { EndScene } from "../../../src/ui/common/survivors";
import { chair } from "../guests/ship";
import { at, circle, join, line, shade, shape } from "../shapes";

export interface Scene extends Omit<EndScene, "over" | "front" | "hasHat"> {
  picture: string;
  /** What flies, and what stands that high: on tall phones it keeps to the sky. It may end below `GROUND`, where it is cut off. */
  over?: string;
  /** What stands before the guests: the side of a ship, as in the picture. */
  front?: string;
  /** All wear it; its 0, 0 is the crown of the head. */
  hat?: string;
}
export type Seat = Scene["seats"][number];

/** There something stands on the sand. */
export const GROUND = 742;

/** Everybody in one pale blue: dark becomes opaque, light becomes clear. */
export const starlight: NonNullable<Scene["light"]> = [
  ...[0, 0, 0, 0, 0.82],
  ...[0, 0, 0, 0, 0.93],
  ...[0, 0, 0, 0, 1],
  ...[-0.36, -0.36, -0.36, 1.02, 0],
] as never;

/** On the sand, in the order in which they came. */
export const onSand: Seat[] = [
  [78, 848, 1.02, "Idle"],
  [206, 824, 0.98, "Cheer"],
  [510, 824, -0.98, "Idle"],
  [638, 848, -1.02, "Cheer"],
];

/** On the chair of who isn't there any more; the middle of its feet is at 0, 0. */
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
