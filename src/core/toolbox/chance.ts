/** Numbers, places and orders by plain chance, which no seed repeats. */
import { draw } from "../random/draw";

/** A whole number from `lo` to `hi`, both included; with `whole` off any number between them. */
export function GetF1_F2RandomValue(lo: number, hi: number, whole = true) {
  return whole ? lo + Math.floor((hi + 1 - lo) * Math.random()) : lo + (hi - lo) * Math.random();
}

/** True so many times in a hundred. */
export const GetRandomValue = (percent: number) => Math.random() * 100 <= percent;

/** A whole number from 0 to n - 1. */
export const GetRandomInt = (n: number) => Math.floor(Math.random() * n);
export const GetRandomRandomInt = GetRandomInt;

/** "3-5": a whole number from 3 to 5. */
export function GetRangeRandomValue(range: string) {
  const [lo, hi] = range.split("-").map((text) => Number.parseInt(text, 10));
  return GetF1_F2RandomValue(lo, hi);
}

/** The place of one of the weights, the heavier the likelier. Texts, when there are any, take the weights' place. */
export function GetWeightRandom(
  weights: readonly number[],
  weightTexts: readonly string[] = [],
  chance = Math.random,
) {
  const shares = weightTexts.length ? weightTexts.map((text) => Number.parseInt(text, 10)) : weights;
  return draw([...shares.keys()], (place) => shares[place], chance) ?? 0;
}

/** Scatters points over an area, in rows of cells, and gives them in random order. */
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

/** Shuffles the list itself. */
export function ListRandomSort<List extends unknown[] | null | undefined>(list: List): List {
  if (!list) return list;
  for (let i = list.length - 1; i > 0; i--) {
    const other = GetRandomInt(i + 1);
    [list[i], list[other]] = [list[other], list[i]];
  }
  return list;
}

/** `k` different numbers from 0 to n - 1. When there are fewer, nothing stands in the places left over. */
export function GetRandomIndexList(n: number, k: number): (number | undefined)[] {
  const all = ListRandomSort(Array.from({ length: n }, (_, i) => i));
  return Array.from({ length: k }, (_, i) => all[i]);
}
