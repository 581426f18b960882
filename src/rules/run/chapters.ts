/** Ids of the chapters that have rules of their own. */
export const Chapter = {
  first: "Map1",
  /** An island without an end: nobody is rescued from it. */
  endless: "Map6",
  space: "Map7",
} as const;

/** Prefix of chapter ids. A number follows; daily challenges have the numbers 100 to 199. */
const CHAPTER_PREFIX = "Map";

export function isChallenge(chapter: string) {
  const number = Number.parseInt(chapter.slice(CHAPTER_PREFIX.length), 10);
  return number >= 100 && number < 200;
}
