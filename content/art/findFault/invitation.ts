/**
 * "Spot the difference": picture for the card with the rules, 600 x 320, with both pictures and a finger on a
 * difference.
 */
import { finger, tap } from "../marks";
import { at, box, clipped, join, line, rect } from "../shapes";
import { looks, PICTURE } from "./exam";
import { pool } from "./pool";

const copy = (x: number, ...real: number[]) =>
  at(x, 36, 0.6, 0, [
    clipped(box(90, 0, 450, PICTURE.height, 20), pool.draw(looks(...real))),
    line(box(90, 0, 450, PICTURE.height, 20), 9),
  ]);
const ring = (x: number) =>
  at(x, 142, 1, 0, [
    line(box(-44, -40, 88, 80, 38), 12, "#fff"),
    line(box(-44, -40, 88, 80, 38), 6, "#e5322a"),
  ]);

export const invitation = join(
  rect(0, 0, 600, 320, 0, "#2f6656"),
  copy(-34),
  copy(254, 3, 2),
  ring(158),
  ring(446),
  tap(446, 142, 1, -30),
  finger(450, 150, 1, -30),
);
