/**
 * Pictures of the guide for new players: 方老师, with her pen up when she stands below what she marks, and down when she
 * stands above it.
 */
import { person } from "../../art/people";
import { drawing } from "../drawing";

/** `src/screens/guidance/teacherLayout.ts` knows where the pen's tips are. */
const teacher = (feet: number, size: [number, number], rig = {}) =>
  drawing(person("Limei", feet, 426, 2.05, "", "grin", { flip: true, rig }), size);

export const guide = {
  teacherBelow: teacher(214, [384, 456]),
  teacherAbove: teacher(262, [432, 500], { armR: { swing: 40, bend: 10, turn: 140 } }),
};
