/** Roles of an event: four survivors in the camp, and four outside. */
import type { EventRecord } from "../state/records";
import { Who } from "../words";

export const indoorRoles = ["indoorChar1Id", "indoorChar2Id", "indoorChar3Id", "indoorChar4Id"] as const;
export const outdoorRoles = ["outdoorChar1Id", "outdoorChar2Id", "outdoorChar3Id", "outdoorChar4Id"] as const;

const indoorRoleWords: readonly string[] = [
  Who.RandomIndoorChar1,
  Who.RandomIndoorChar2,
  Who.RandomIndoorChar3,
  Who.RandomIndoorChar4,
];
export const isIndoorRole = (word: string) => indoorRoleWords.includes(word);

/** Id of the survivor who has a role such as "RandomIndoorChar2", or "" for nobody. Null if the word isn't a role. */
export function idOfRole(word: string, event: EventRecord | null) {
  const role = indoorRoles[indoorRoleWords.indexOf(word)];
  return role ? (event?.[role] ?? "") : null;
}
