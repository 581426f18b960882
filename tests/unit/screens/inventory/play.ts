/** Plays a screen with grids by seeded chance, and watches that each thing is in exactly one place. */

import { expect, vi } from "vitest";
import { engine } from "../../../../src/engine/Engine";
import { tables } from "../../../../src/rules/data";
import type { GridBag } from "../../../../src/rules/grid/GridBag";
import type { GridItem } from "../../../../src/rules/grid/GridItem";
import { RunHelper } from "../../../../src/rules/RunHelper";
import type { Desk, DeskScreen } from "../../../../src/screens/inventory/DeskScreen";
import type { DragView } from "../../../../src/screens/inventory/DragScreen";
import { hand } from "../../../../src/screens/inventory/hand";
import type { Widget } from "../../../../src/toolkit/widgets";
import { middleOf } from "../../press";
import { type Camp, openCamp } from "./camp";

/** For each screen. */
const STEPS = 25_100;
const START = Date.UTC(2026, 4, 1, 1);

/** A camp in which nothing may go wrong. */
export async function openStrictCamp() {
  const camp = await openCamp();
  vi.spyOn(console, "error").mockImplementation((...told) => {
    throw told.find((one) => one instanceof Error) ?? new Error(told.join(" "));
  });
  vi.spyOn(RunHelper, "Fun_Burn").mockReturnValue();
  vi.spyOn(engine.device, "now").mockImplementation(() => START + engine.clock.real);
  return camp;
}

let seed = 1;
/** A whole number below `end`. */
export function random(end: number) {
  seed = (seed * 48271) % 2147483647;
  return Math.floor((seed / 2147483647) * end);
}
export const pick = <T>(from: readonly T[]) => from[random(from.length)];
export const things = () => Array.from({ length: 3 + random(16) }, () => pick(tables().item.GetDatas()).ID);

export type Ids = readonly { id: string }[];
export const sorted = (...lists: Ids[]) => lists.flatMap((list) => list.map(({ id }) => id)).sort();
const inHand = () => (hand.selectItemSourceData ? [hand.selectItemSourceData] : []);
export const lying = (grid: GridBag) => grid.items.filter((item) => item !== null);

/** Every cell that a thing covers knows it, and no other cell does. */
function isWhole(grid: GridBag) {
  const covered = lying(grid).reduce((sum, { width, height }) => sum + width * height, 0);
  return (
    grid.cellMap.filter((cell) => cell > 0).length === covered &&
    lying(grid).every(({ posX, posY, width, height }) => {
      const index = grid.GetItemIndex(posX, posY % grid.pageSize, Math.floor(posY / grid.pageSize) + 1);
      return index > 0 && grid.cellMap.filter((cell) => cell === index).length === width * height;
    })
  );
}

/** What only the screen itself uses. */
interface Inside {
  throwAway(id: string, view: DragView): void;
  desk(view: DragView): Desk;
}
interface Played {
  screen: DeskScreen<DragView>;
  /** Shows it with new things. */
  open(): void;
  /** Beside the tools that all screens have; and those that end it. */
  buttons?(): Widget[];
  exits(): Widget[];
  /** What there is after it was closed; `left` lay in the first grid, from where things may be lost. Null when all is. */
  kept(left: Ids): Ids | null;
  /** What happens besides, now and then. */
  others?: (() => void)[];
  /** Called before each step, and gives what is looked at after it. `thrown` went away in it. */
  watch?(): (thrown: GridItem | null) => void;
}

export function play(camp: Camp, played: Played) {
  const { screen, open, buttons = () => [], exits, kept, others = [], watch } = played;
  let all: string[] = [];
  let [held, thrown]: (GridItem | null)[] = [null, null];
  let { panels } = screen;
  // What the player throws away is gone, once.
  const inside = screen as unknown as Inside;
  const throwAway = inside.throwAway.bind(screen);
  vi.spyOn(inside, "throwAway").mockImplementation((id, view) => {
    all.splice(all.indexOf(id), 1);
    thrown = held;
    throwAway(id, view);
  });
  let point = { x: 360, y: 640 };
  const inPanels = () => screen.panels.flatMap(({ container }) => lying(container));
  /** With another finger, also while something is held. */
  const tap = (button: Widget) => {
    const { x, y } = middleOf(button);
    engine.touch.press(3, x, y);
    engine.touch.release(3, x, y);
  };
  const press = () => {
    const panel = pick(screen.panels);
    const item = panel && pick(lying(panel.container));
    const view = item && panel.viewOf(item);
    point = view && random(5) ? middleOf(view) : { x: random(720), y: random(1280) };
    if (!engine.touch.isDown) engine.touch.press(1, point.x, point.y);
  };
  const move = () => {
    const panel = pick(screen.panels);
    const { x, y } = panel && random(4) ? middleOf(panel.rootUI) : { x: random(720), y: random(1280) };
    point = { x: x + random(500) - 250, y: y + random(300) - 150 };
    engine.touch.move(1, point.x, point.y);
  };
  const release = () => engine.touch.release(1, point.x, point.y);
  const useTool = () => {
    if (!screen.view) return;
    const { m_RotBtn, m_DelBtn, m_CancelEditBtn } = inside.desk(screen.view);
    tap(pick([m_RotBtn, m_DelBtn, m_CancelEditBtn, ...buttons()]));
  };
  const answer = () => {
    const dialog = camp.ui.GetUI("ConfirmDialog").view;
    if (dialog) tap(pick([dialog.m_CloseBtn, dialog.m_ConfirmBtn]));
  };
  const leave = () => screen.view && tap(pick(exits()));
  const rarely = (what: () => void) => () => random(40) || what();
  const often: [times: number, what: () => void][] = [
    [3, press],
    [4, move],
    [3, release],
    [2, useTool],
    [1, answer],
    [2, () => engine.tick(10 + random(200))],
    [1, () => engine.touch.cancel(1)],
    [1, () => engine.touch.press(2, random(720), random(1280))],
    [1, () => engine.touch.release(2, random(720), random(1280))],
    [3, rarely(leave)],
    [1, rarely(() => screen.Hide())],
    [1, rarely(() => screen.Show())],
    [1, rarely(() => camp.ui.ShowUI("ConfirmDialog"))],
    ...others.map((what): [number, () => void] => [1, what]),
  ];
  const steps = often.flatMap(([times, what]) => Array.from({ length: times }, () => what));

  for (let step = 0; step < STEPS; step++) {
    if (!screen.view) {
      camp.ui.HideUI("ConfirmDialog");
      open();
      for (const panel of screen.panels) panel.Update();
      all = sorted(inPanels());
      panels = screen.panels;
    }
    const left = screen.panels[0] ? lying(screen.panels[0].container) : [];
    held = hand.selectItemSourceData;
    thrown = null;
    const look = watch?.();
    pick(steps)();
    look?.(thrown);
    // It has filled its grids anew, from what is saved.
    if (screen.view && screen.panels !== panels) all = sorted(inPanels());
    panels = screen.panels;
    const where = `seed ${seed}, step ${step}`;
    if (screen.view) {
      expect(sorted(inPanels(), inHand()), where).toEqual(all);
      expect(
        screen.panels.every(({ container }) => isWhole(container)),
        where,
      ).toBe(true);
    } else {
      expect(inHand(), where).toEqual([]);
      expect(sorted(kept(left) ?? all.map((id) => ({ id }))), where).toEqual(all);
    }
  }
  screen.Hide();
}
