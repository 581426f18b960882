/** Random numbers, positions and orders. They use `Math.random`, so they can't be repeated with a seed. */
import { drawWeighted } from "../random/drawWeighted";

/** A random whole number from `lo` to `hi`, both included. With `whole` false, any number between them. */
export function GetF1_F2RandomValue(lo: number, hi: number, whole = true) {
  return whole ? lo + Math.floor((hi + 1 - lo) * Math.random()) : lo + (hi - lo) * Math.random();
}

/** True with a probability of `percent`. */
export const GetRandomValue = (percent: number) => Math.random() * 100 <= percent;

/** A random whole number from 0 to n - 1. */
export const GetRandomInt = (n: number) => Math.floor(Math.random() * n);
export const GetRandomRandomInt = GetRandomInt;

/** A random whole number in a range such as "3-5". */
export function GetRangeRandomValue(range: string) {
  const [lo, hi] = range.split("-").map((text) => Number.parseInt(text, 10));
  return GetF1_F2RandomValue(lo, hi);
}

/** Index of a randomly chosen weight. `weightTexts` replace the weights if there are any. */
export function GetWeightRandom(
  weights: readonly number[],
  weightTexts: readonly string[] = [],
  random = Math.random,
) {
  const shares = weightTexts.length ? weightTexts.map((text) => Number.parseInt(text, 10)) : weights;
  return drawWeighted([...shares.keys()], (index) => shares[index], random) ?? 0;
}

/** Random positions in an area, one for each cell of an irregular grid, in random order. */
export function GetRandomPosList(
  width: number,
  height: number,
  cellW: number,
  cellH: number,
  gap: number,
  startX = 0,
  startY = 0,
) {
  const points: { x: number; y: number }[] = [];
  let y = startY;
  while (y < height - cellH) {
    let x = startX;
    while (x < width - cellW) {
      x += Math.random() * cellW;
      points.push({ x, y });
      x += cellW / 2 + gap;
    }
    y += (Math.random() * cellH) / 2 + gap + cellH / 2;
  }
  return ListRandomSort(points);
}

/** Shuffles the list in place. */
export function ListRandomSort<List extends unknown[] | null | undefined>(list: List): List {
  if (!list) return list;
  for (let i = list.length - 1; i > 0; i--) {
    const other = GetRandomInt(i + 1);
    [list[i], list[other]] = [list[other], list[i]];
  }
  return list;
}

/** `k` different random numbers from 0 to n - 1. If `k` is larger than n, the remaining entries are undefined. */
export function GetRandomIndexList(n: number, k: number): (number | undefined)[] {
  const all = ListRandomSort(Array.from({ length: n }, (_, i) => i));
  return Array.from({ length: k }, (_, i) => all[i]);
}
