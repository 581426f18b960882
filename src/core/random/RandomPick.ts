/** Picks by plain chance, which no seed repeats. Nothing comes from nothing. */
export class RandomPick {
  static RandomGet<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(list.length * Math.random())];
  }

  static RandomGetAndClear<T>(list: T[]): T | undefined {
    return list.splice(Math.floor(list.length * Math.random()), 1)[0];
  }

  static RandomObjectValue<T>(map: Record<string, T>): T | undefined {
    const key = RandomPick.RandomGet(RandomPick.GetObjectKeys(map));
    return key === undefined ? undefined : map[key];
  }

  static GetObjectKeys(map: object) {
    return Object.keys(map);
  }
}
