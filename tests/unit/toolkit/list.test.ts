import { beforeEach, expect, test } from "vitest";
import { engine } from "../../../src/engine/Engine";
import type { ListFile } from "../../../src/toolkit/format";
import type { Button, Component, List } from "../../../src/toolkit/widgets";
import { at, open, pass, start } from "./testScreens";

/** A list of 300 x 300 at 100, 100, whose items are buttons of 100 x 100. */
function list(how: Partial<ListFile> = {}) {
  const file = { item: at("Item"), flow: "down", ...how } as const;
  start({
    Item: { kind: "button", size: [100, 100] },
    Screen: {
      children: { list: { kind: "list", look: { x: 100, y: 100, width: 300, height: 300 }, list: file } },
    },
  });
  return open("Screen").children[0] as unknown as List<Button>;
}
const places = (list: List<Button>) => list.children.map(({ x, y }) => [x, y]);

/** Drags a finger, with one move in each frame. */
function drag(from: [number, number], to: [number, number], frames = 10) {
  engine.touch.press(1, ...from);
  for (let i = 1; i <= frames; i++) {
    const along = (axis: number) => from[axis] + ((to[axis] - from[axis]) * i) / frames;
    engine.touch.move(1, along(0), along(1));
    engine.tick(20);
  }
  engine.touch.release(1, ...to);
}

let clicks: string[];
beforeEach(() => {
  clicks = [];
});

test("items are rendered at once and in order, and removed ones are reused", () => {
  const items = list();
  const rendered: number[] = [];
  items.itemRenderer = (index, item) => {
    rendered.push(index);
    item.data = index;
  };
  items.count = 3;
  expect(rendered).toEqual([0, 1, 2]);
  const last = items.itemAt(2);
  items.count = 1;
  expect(items.addItem()).toBe(last);
  items.clear();
  expect([items.count, items.itemAt(0), last?.disposed]).toEqual([0, null, false]);
  items.dispose();
  expect(last?.disposed).toBe(true);
});

test.each([
  [
    "down",
    [
      [5, 5],
      [5, 115],
      [5, 225],
      [5, 335],
    ],
  ],
  [
    "right",
    [
      [5, 5],
      [125, 5],
      [245, 5],
      [365, 5],
    ],
  ],
  [
    "rows",
    [
      [5, 5],
      [125, 5],
      [5, 115],
      [125, 115],
    ],
  ],
  [
    "columns",
    [
      [5, 5],
      [5, 115],
      [125, 5],
      [125, 115],
    ],
  ],
] as const)("items flow %s, also when one of them grows", (flow, expected) => {
  const items = list({ flow, gap: [20, 10], border: [5, 5, 5, 5] });
  items.count = 4;
  expect(places(items)).toEqual(expected);
  items.children[0].height += 40;
  const next = places(items)[1];
  expect(next).toEqual(flow === "down" || flow === "columns" ? [5, 155] : expected[1]);
});

test("a list isn't scrolled by the mouse after a click that has removed an item", () => {
  const items = list({ scroll: "down" });
  items.count = 9;
  const bought = items.itemAt(1);
  bought?.onClick(() => bought.remove());
  engine.touch.press(0, 150, 250);
  engine.touch.release(0, 150, 250);
  for (const y of [250, 200, 150]) engine.touch.move(0, 150, y);
  expect([items.count, items.scrollPosition]).toEqual([8, 0]);
});

test("a list that gets shorter during an animated scroll stops at its new end", () => {
  const items = list({ scroll: "down" });
  items.count = 9;
  items.scrollToItem(8, { animated: true });
  pass(40);
  items.count = 4;
  pass(1000);
  expect(items.scrollPosition).toBe(100);
});

test("a drag scrolls without a click, a tap clicks without scrolling", () => {
  const items = list({ scroll: "down" });
  items.count = 10;
  items.children.forEach((item, i) => {
    item.onClick(() => clicks.push(`button ${i}`));
  });
  items.onClickItem((_, index) => clicks.push(`item ${index}`));
  drag([150, 350], [150, 150]);
  expect(items.scrollPosition).toBeGreaterThan(150);
  pass(3000);
  expect([clicks, engine.clock.timerCount]).toEqual([[], 0]);

  items.scrollPosition = 130;
  drag([150, 150], [154, 146]);
  expect([items.scrollPosition, clicks]).toEqual([130, ["button 1", "item 1"]]);
  pass(500);
  items.touchScroll = false;
  drag([150, 350], [150, 150]);
  expect(items.scrollPosition).toBe(130);
});

test("a list can be dragged a little beyond its ends, and items outside the visible part aren't drawn", () => {
  const items = list({ scroll: "down" });
  items.count = 10;
  engine.touch.press(1, 150, 150);
  for (const y of [170, 250, 350]) engine.touch.move(1, 150, y);
  expect(items.scrollPosition).toBeLessThan(-20);
  engine.touch.cancel(1);
  pass(1000);
  expect(items.scrollPosition).toBe(0);
  items.scrollTo(9999);
  expect(items.scrollPosition).toBe(700);
  expect(items.children.map((item) => item.node.visible)).toEqual([
    ...Array(7).fill(false),
    true,
    true,
    true,
  ]);
});

test("scrolling stops at pages, and scrollToItem shows an item", () => {
  const items = list({ flow: "right", scroll: "right", page: 300 });
  items.count = 12;
  drag([390, 150], [330, 150], 3);
  pass(1000);
  expect(items.scrollPosition).toBe(300);
  items.scrollToItem(4);
  expect(items.scrollPosition).toBe(300);
  items.scrollToItem(7, { animated: true });
  expect(items.scrollPosition).toBe(300);
  pass(1000);
  expect(items.scrollPosition).toBe(500);
  items.scrollToItem(6, { alignStart: true });
  expect(items.scrollPosition).toBe(600);
});

test("of two nested lists, each scrolls in its own direction", () => {
  start({
    Cell: { size: [100, 100] },
    Row: {
      size: [300, 100],
      children: {
        cells: {
          kind: "list",
          look: { x: 0, y: 0, width: 300, height: 100 },
          list: { item: at("Cell"), flow: "right", scroll: "right" },
        },
      },
    },
    Screen: {
      children: {
        rows: {
          kind: "list",
          look: { x: 0, y: 0, width: 300, height: 300 },
          list: { item: at("Row"), flow: "down", scroll: "down" },
        },
      },
    },
  });
  const rows = open("Screen").children[0] as unknown as List<Component>;
  rows.count = 9;
  const cells = rows.itemAt(0)?.children[0] as unknown as List;
  cells.count = 9;
  drag([250, 50], [150, 60]);
  expect([cells.scrollPosition > 50, rows.scrollPosition]).toEqual([true, 0]);
  pass(2000);
  const before = cells.scrollPosition;
  drag([150, 250], [160, 150]);
  expect([cells.scrollPosition, rows.scrollPosition > 50]).toEqual([before, true]);
});
