/** Chapters that are played in a way of their own. */
export const Chapter = {
  first: "Map1",
  /** Nobody leaves it for good. */
  endless: "Map6",
  space: "Map7",
} as const;

/** Begins the id of every chapter; a number follows. Those of the daily challenges begin at 100. */
const CHAPTER = "Map";

export function isChallenge(chapter: string) {
  const number = Number.parseInt(chapter.slice(CHAPTER.length), 10);
  return number >= 100 && number < 200;
}
