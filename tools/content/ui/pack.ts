/** Packs rectangles onto as few and small pages as possible. */

export type Size = [width: number, height: number];
export interface Packed {
  pages: Size[];
  /** Places in the order of the rectangles. */
  places: { page: number; x: number; y: number }[];
}

/** Throws an error if a rectangle is larger than a page. */
export function pack(sizes: Size[], limit: number): Packed {
  const packed: Packed = { pages: [], places: [] };
  // Tallest first, so that neighbours have about the same height.
  let left = sizes
    .map((_, i) => i)
    .sort((a, b) => sizes[b][1] - sizes[a][1] || sizes[b][0] - sizes[a][0] || a - b);
  while (left.length > 0) {
    const page = smallestPage(left, sizes, limit) ?? fillPage(left, sizes, limit, limit);
    if (page.done.length === 0) {
      const [w, h] = sizes[left[0]];
      throw new Error(
        `A picture of ${w} x ${h} dots is larger than a page, which has ${limit}: draw it smaller`,
      );
    }
    for (const { index, x, y } of page.done) packed.places[index] = { page: packed.pages.length, x, y };
    packed.pages.push(page.size);
    left = page.left;
  }
  return packed;
}

/** The smallest page that holds all rectangles; undefined if none does. */
function smallestPage(order: number[], sizes: Size[], limit: number) {
  const area = order.reduce((sum, i) => sum + sizes[i][0] * sizes[i][1], 0);
  let best: ReturnType<typeof fillPage> | undefined;
  for (let width = Math.floor(Math.sqrt(area) / 64) * 64; width <= limit; width += 64) {
    const page = fillPage(order, sizes, Math.max(width, 1), limit);
    if (page.left.length > 0) continue;
    if (!best || page.size[0] * page.size[1] < best.size[0] * best.size[1]) best = page;
  }
  return best;
}

/** Puts each rectangle where it lies highest, below those that are already placed. `left` are those that don't fit. */
function fillPage(order: number[], sizes: Size[], width: number, height: number) {
  let skyline = [{ x: 0, y: 0, width }];
  const done: { index: number; x: number; y: number }[] = [];
  const left: number[] = [];
  const size: Size = [0, 0];
  for (const index of order) {
    const [w, h] = sizes[index];
    let best: { x: number; y: number } | undefined;
    for (const [i, { x }] of skyline.entries()) {
      if (x + w > width) break;
      let y = 0;
      for (let j = i; j < skyline.length && skyline[j].x < x + w; j++) y = Math.max(y, skyline[j].y);
      if (y + h <= height && (!best || y < best.y)) best = { x, y };
    }
    if (!best) {
      left.push(index);
      continue;
    }
    const { x, y } = best;
    done.push({ index, x, y });
    skyline = [
      ...skyline.flatMap((step) => {
        const end = step.x + step.width;
        const before = { ...step, width: Math.min(end, x) - step.x };
        const after = { ...step, x: Math.max(step.x, x + w), width: end - Math.max(step.x, x + w) };
        return [before, after].filter((piece) => piece.width > 0);
      }),
      { x, y: y + h, width: w },
    ].sort((a, b) => a.x - b.x);
    size[0] = Math.max(size[0], x + w);
    size[1] = Math.max(size[1], y + h);
  }
  return { done, left, size };
}
