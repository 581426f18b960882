/** Draws one of several by weight: the heavier, the likelier. */

/** What gives the next number, from 0 to below 1. */
export type Chance = () => number;

/** Null when nothing has any weight. */
export function draw<T>(items: readonly T[], weightOf: (item: T) => number, chance: Chance): T | null {
  let left = items.reduce((sum, item) => sum + weightOf(item), 0) * chance();
  for (const item of items) {
    left -= weightOf(item);
    if (left < 0) return item;
  }
  return null;
}

/** Takes the one that was drawn out of the list; the first one when nothing has any weight. */
export function takeDrawn<T>(items: T[], weightOf: (item: T) => number, chance: Chance): T | undefined {
  const drawn = draw(items, weightOf, chance);
  return items.splice(drawn === null ? 0 : items.indexOf(drawn), 1)[0];
}
