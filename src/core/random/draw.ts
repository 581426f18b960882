/** Draws one of several by weight: the heavier, the likelier. */

/** What gives the next number, from 0 to below 1. */
export type Chance = () => number;

/** Null when nothing has any weight. */
export function draw<T>(items: readonly T[], weightOf: (item: T) => number, chance: Chance): T | null {
  return items[placeOf(items.map(weightOf), chance)] ?? null;
}

/** Takes the one that was drawn out of the list; the first one when nothing has any weight. */
export function takeDrawn<T>(items: T[], weightOf: (item: T) => number, chance: Chance): T | undefined {
  return items.splice(Math.max(0, placeOf(items.map(weightOf), chance)), 1)[0];
}

/** The same one after another, until the list is empty. */
export function* takeAllDrawn<T>(items: T[], weightOf: (item: T) => number, chance: Chance) {
  const weights = items.map(weightOf);
  for (;;) {
    const place = Math.max(0, placeOf(weights, chance)); // also of none: what comes next by chance stays the same
    if (items.length === 0) return;
    weights.splice(place, 1);
    yield items.splice(place, 1)[0];
  }
}

/** -1 when nothing has any weight. */
function placeOf(weights: readonly number[], chance: Chance) {
  let left = 0;
  for (const weight of weights) left += weight;
  left *= chance();
  for (let i = 0; i < weights.length; i++) {
    left -= weights[i];
    if (left < 0) return i;
  }
  return -1;
}
