/**
 * Picks random elements of lists and objects; undefined when they are empty. Uses `Math.random`, unless another random
 * number source is given.
 */
export class RandomPick {
  static RandomGet<T>(list: readonly T[], random = Math.random): T | undefined {
    return list[Math.floor(list.length * random())];
  }

  /** Picks an element and removes it from the list. */
  static RandomGetAndClear<T>(list: T[], random = Math.random): T | undefined {
    return list.splice(Math.floor(list.length * random()), 1)[0];
  }

  static RandomObjectValue<T>(map: Record<string, T>): T | undefined {
    const key = RandomPick.RandomGet(RandomPick.GetObjectKeys(map));
    return key === undefined ? undefined : map[key];
  }

  static GetObjectKeys(map: object) {
    return Object.keys(map);
  }
}
