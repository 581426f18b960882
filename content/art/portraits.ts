/** Draws survivors for screens: faces, and heads that look over an edge. */
import { hero, people } from "./people";
import type { Mood } from "./people/faces";
import { at, box, clipped, keepOutlineWidth, rect } from "./shapes";

/** A survivor's head. `hat`: a picture of `content/art/hats`; the hair makes room for it. */
export const face = (id: string, hat = "") => hero(id, "head", "", hat ? hatted(id, hat) : {});
/** A survivor's head in this mood. */
export const faceWithMood = (id: string, mood: Mood) => hero(id, "head", mood);
const hatted = (id: string, hat: string) => ({ outfit: people[id].underHat, rig: { onHead: hat } });

/** Mood and rotation of each survivor's head over the full bag of loot. */
const peekingLooks: Record<string, [mood: Mood, turn: number]> = {
  Chuichui: ["wow", -4],
  Dandan: ["yawn", 5],
  Bobo: ["laugh", -3],
  Limei: ["happy", 4],
  Alex: ["grin", -4],
  Ashley: ["wink", 5],
  Chuck: ["laugh", 2],
  Jizai: ["happy", -5],
  Paname: ["oops", 4],
  Wang: ["smirk", -5],
  Brenwick: ["hush", 2],
  Linke: ["sleepy", 4],
  Rebecca: ["flat", -3],
};
/** A head behind an edge at y 41, with the hands on the edge. The origin is the middle of the head. */
export function peeking(id: string, hat = "") {
  const size = 0.74;
  const [mood, turn] = peekingLooks[id] ?? ["wow", 3];
  const body = keepOutlineWidth(hero(id, "head", mood, hat ? hatted(id, hat) : {}), size);
  const head = clipped(box(-94, -160, 188, 201), at(0, 0, size, turn, body));
  const hand = (x: number) =>
    [-8, 0, 8].map((finger) => rect(x + finger - 5, 35, 10, 18, 5, people[id].skin, 3)).join("");
  return head + hand(-27) + hand(27);
}
/** All heads are rendered with the same box, which has room for a hat, so that they stand at one height. */
export const PEEKING = {
  box: [-92, -142, 184, 200] as [number, number, number, number],
  how: { scale: 1.2, trim: false as const },
};
