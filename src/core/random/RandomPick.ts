/** Picks by plain chance, which no seed repeats, unless another one is given. Nothing comes from nothing. */
export class RandomPick {
  static RandomGet<T>(list: readonly T[], chance = Math.random): T | undefined {
    return list[Math.floor(list.length * chance())];
  }

  static RandomGetAndClear<T>(list: T[], chance = Math.random): T | undefined {
    return list.splice(Math.floor(list.length * chance()), 1)[0];
  }

  static RandomObjectValue<T>(map: Record<string, T>): T | undefined {
    const key = RandomPick.RandomGet(RandomPick.GetObjectKeys(map));
    return key === undefined ? undefined : map[key];
  }

  static GetObjectKeys(map: object) {
    return Object.keys(map);
  }
}
