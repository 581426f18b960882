/** 方老师, who marks what matters: from below with the pen up, from above with the pen down. */
import { person } from "../../art/people";
import { drawing } from "../drawing";

/** `src/screens/guidance/arrange.ts` knows where the nibs are. */
const teacher = (feet: number, size: [number, number], rig = {}) =>
  drawing(person("Limei", feet, 426, 2.05, "", "grin", { flip: true, rig }), size);

export const guide = {
  teacherBelow: teacher(214, [384, 456]),
  teacherAbove: teacher(262, [432, 500], { armR: { swing: 40, bend: 10, turn: 140 } }),
};
