/**
 * Builds the skeletons of all subjects: drawings of what a story is about, shown in the middle of the beach, or beside
 * a survivor on an outing. `content/events/subjects/` lists which event shows which subject.
 */
import { join, type Parts } from "../../art/shapes";
import type { Group, Place, Thing } from "../place";
import * as all from "./all";
import type { Subject } from "./parts";

/** The name of its export with a capital letter: "SleepingBear" for `sleepingBear`. */
export type SubjectName = Capitalize<keyof typeof all>;

/** Joins still parts between two moving ones into one picture. */
function thingsOf(subject: Subject): Thing[] {
  const things: Thing[] = [];
  let still: Parts[] = [];
  const rest = () => {
    const picture = join(still);
    if (picture) things.push({ name: `still${things.length}`, at: [0, 0], picture: () => picture });
    still = [];
  };
  for (const part of subject) {
    if (typeof part !== "object" || part === null || Array.isArray(part)) {
      still.push(part);
      continue;
    }
    rest();
    const { place: at, moves, picture, when } = part;
    things.push({ name: `moving${things.length}`, at, moves, when, picture: () => picture });
  }
  rest();
  return things;
}

const groups = Object.entries(all).map(
  ([name, subject]): Group => ({
    name: `Subject_${name[0].toUpperCase()}${name.slice(1)}`,
    at: [0, 0],
    depth: 0,
    things: thingsOf(subject),
  }),
);
export const subjects: Place = { name: "Subject", hours: ["Day"], groups };
