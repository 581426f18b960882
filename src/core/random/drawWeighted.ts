/** Weighted random choice: an item's chance is proportional to its weight. */

/** Random number generator: returns the next number in [0, 1). */
export type RandomSource = () => number;

/** Draws an item; null when no item has any weight. */
export function drawWeighted<T>(
  items: readonly T[],
  weightOf: (item: T) => number,
  random: RandomSource,
): T | null {
  return items[drawIndex(items.map(weightOf), random)] ?? null;
}

/** Draws an item and removes it from the list. Takes the first item when none has any weight. */
export function takeWeighted<T>(
  items: T[],
  weightOf: (item: T) => number,
  random: RandomSource,
): T | undefined {
  return items.splice(Math.max(0, drawIndex(items.map(weightOf), random)), 1)[0];
}

/** Draws items one after another until the list is empty, and removes them from the list. */
export function* takeAllWeighted<T>(items: T[], weightOf: (item: T) => number, random: RandomSource) {
  const weights = items.map(weightOf);
  for (;;) {
    // Takes a random number for the empty list, too: otherwise later numbers of a seeded run would shift.
    const index = Math.max(0, drawIndex(weights, random));
    if (items.length === 0) return;
    weights.splice(index, 1);
    yield items.splice(index, 1)[0];
  }
}

/** Index of the drawn weight; -1 when all weights are 0. */
function drawIndex(weights: readonly number[], random: RandomSource) {
  let remaining = 0;
  for (const weight of weights) remaining += weight;
  remaining *= random();
  for (let i = 0; i < weights.length; i++) {
    remaining -= weights[i];
    if (remaining < 0) return i;
  }
  return -1;
}
