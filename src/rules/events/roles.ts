/** Who plays a part in an event: four survivors in the camp, four outside. */
import type { EventRecord } from "../state/records";
import { Who } from "../words";

export const indoorRoles = ["indoorChar1Id", "indoorChar2Id", "indoorChar3Id", "indoorChar4Id"] as const;
export const outdoorRoles = ["outdoorChar1Id", "outdoorChar2Id", "outdoorChar3Id", "outdoorChar4Id"] as const;

const words: readonly string[] = [
  Who.RandomIndoorChar1,
  Who.RandomIndoorChar2,
  Who.RandomIndoorChar3,
  Who.RandomIndoorChar4,
];
export const isIndoorRole = (word: string) => words.includes(word);

/** The id of who "RandomIndoorChar2" is in the event, or "" for nobody; null for any other word. */
export function whoIs(word: string, event: EventRecord | null) {
  const role = indoorRoles[words.indexOf(word)];
  return role ? (event?.[role] ?? "") : null;
}
