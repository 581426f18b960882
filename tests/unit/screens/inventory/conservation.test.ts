/** Whatever the player does with his fingers, each thing is in exactly one place. */
import { beforeAll, expect, test, vi } from "vitest";
import { engine } from "../../../../src/engine/Engine";
import { tables } from "../../../../src/rules/data";
import type { GridBag } from "../../../../src/rules/grid/GridBag";
import { RunHelper } from "../../../../src/rules/RunHelper";
import type { GridScreen, GridView } from "../../../../src/screens/inventory/GridScreen";
import { hand } from "../../../../src/screens/inventory/hand";
import type { Widget } from "../../../../src/toolkit/widgets";
import { type Camp, gridOf, middleOf, openCamp } from "./camp";

const STEPS = 25_100; // for each of the four screens

let camp: Camp;
beforeAll(async () => {
  camp = await openCamp();
  vi.spyOn(console, "log").mockReturnValue();
  vi.spyOn(console, "error").mockImplementation((...told) => {
    throw told.find((one) => one instanceof Error) ?? new Error(told.join(" "));
  });
  vi.spyOn(RunHelper, "Fun_Burn").mockReturnValue();
}, 60_000);

let seed = 1;
/** A whole number below `end`. */
function random(end: number) {
  seed = (seed * 48271) % 2147483647;
  return Math.floor((seed / 2147483647) * end);
}
const pick = <T>(from: readonly T[]) => from[random(from.length)];
const things = () => Array.from({ length: 3 + random(16) }, () => pick(tables().item.GetDatas()).ID);

type Ids = readonly { id: string }[];
const sorted = (...lists: Ids[]) => lists.flatMap((list) => list.map(({ id }) => id)).sort();
const inHand = () => (hand.selectItemSourceData ? [hand.selectItemSourceData] : []);
const lying = (grid: GridBag) => grid.items.filter((item) => item !== null);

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

interface Played {
  screen: GridScreen<GridView>;
  /** Shows it with new things. */
  open(): void;
  /** Beside the tools that all screens have; and those that end it. */
  buttons?(): Widget[];
  exits(): Widget[];
  /** What there is after it was closed; `left` lay in the first grid, from where things may be lost. Null when all is. */
  kept(left: Ids): Ids | null;
}

function play({ screen, open, buttons = () => [], exits, kept }: Played) {
  let all: string[] = [];
  // What the player throws away is gone, once.
  const bin = screen as unknown as { throwAway(id: string): void };
  const throwAway = bin.throwAway.bind(screen);
  vi.spyOn(bin, "throwAway").mockImplementation((id) => {
    all.splice(all.indexOf(id), 1);
    throwAway(id);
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
    const { view } = screen;
    if (view) tap(pick([view.m_RotBtn, view.m_DelBtn, view.m_CancelEditBtn, ...buttons()]));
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
  ];
  const steps = often.flatMap(([times, what]) => Array.from({ length: times }, () => what));

  for (let step = 0; step < STEPS; step++) {
    if (!screen.view) {
      camp.ui.HideUI("ConfirmDialog");
      open();
      for (const panel of screen.panels) panel.Update();
      all = sorted(inPanels());
    }
    const left = screen.panels[0] ? lying(screen.panels[0].container) : [];
    pick(steps)();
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

/** Of "Wood" and "Wood*2". */
const listed = (entries: readonly string[]) =>
  entries.flatMap((entry) => {
    const [id, count = "1"] = entry.split("*");
    return Array.from({ length: Number(count) }, () => ({ id }));
  });
function fill() {
  const { main } = camp;
  main.ware = gridOf([7, 4], 16 + random(13), ["Backpack", "Coconut", "Can", "Can", "Axe"]);
  main.safeBox = gridOf([4, 2], 6, ["FinalSay", "Pills"]).items;
}

test("in the store", () => {
  const { ui, main } = camp;
  const screen = ui.GetUI("WareUI");
  play({
    screen,
    open: () => {
      if (main.ware.items.length < 3) fill();
      ui.ShowUI("WareUI");
      screen.Init(main.ware);
    },
    exits: () => (screen.view ? [screen.view.m_CloseBtn] : []),
    kept: () => [...main.ware.items, ...main.safeBox],
  });
}, 120_000);

test("in the evening", () => {
  const { ui, main, deal, ask } = camp;
  const screen = ui.GetUI("HarvestAreaUI");
  play({
    screen,
    open: () => {
      ask("AddNewItem");
      fill();
      main.newItem = [...things(), "Can*3"];
      ui.ShowUI("HarvestAreaUI");
      screen.Init(main.ware, main.newItem);
    },
    buttons: () => {
      const { view } = screen;
      return view ? [view.m_QuickTransferBtn, view.m_TempAddWareSlotBtn, view.m_MoreBtn] : [];
    },
    exits: () => (screen.view ? [screen.view.m_SaveBtn] : []),
    kept: (left) => {
      const ware = deal.newBag?.items ?? main.ware.items;
      return [...ware, ...main.safeBox, ...(deal.newBag ? left : listed(main.newItem))];
    },
  });
}, 120_000);

test("before an outing", () => {
  const { ui, main, deal, unit, ask } = camp;
  const screen = ui.GetUI("GoOutPrepareUI");
  play({
    screen,
    open: () => {
      ask("OutSide_Pack");
      fill();
      unit.sp = random(3) ? {} : { Buff_Amnesia: 1 };
      ui.ShowUI("GoOutPrepareUI");
      screen.Init(main.ware);
    },
    exits: () => (screen.view ? [screen.view.m_SaveBtn, screen.view.m_CloseBtn] : []),
    kept: () => [
      ...(deal.newBag ?? main.ware).items,
      ...main.safeBox,
      ...deal.chooseItems.map((id) => ({ id })),
    ],
  });
}, 120_000);

test("after a run", () => {
  const { ui, user } = camp;
  const screen = ui.GetUI("InGameSpoilsTransferUI");
  let isSaved = false;
  play({
    screen,
    open: () => {
      isSaved = false;
      user.GetData().spoils = gridOf([7, 4], 20, ["Shell", "KeyBoard"]).items;
      ui.ShowUI("InGameSpoilsTransferUI");
      screen.Init(RunHelper.GetSpoilsData(), things(), 12, true, () => {
        isSaved = true;
      });
    },
    buttons: () => {
      const { view } = screen;
      return view ? [view.m_QuickTransferBtn, view.m_MoreBtn] : [];
    },
    exits: () => (screen.view ? [screen.view.m_SaveBtn] : []),
    kept: (left) => (isSaved ? [...user.GetData().spoils, ...left] : null),
  });
}, 120_000);
