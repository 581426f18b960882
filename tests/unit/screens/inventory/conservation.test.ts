/** Random play on each screen with grids: no item is ever lost or doubled. */
import { beforeAll, test } from "vitest";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { Workshop } from "../../../../src/rules/space/Workshop";
import { openStrictGame, play, random, things } from "./play";
import { gridOf, type TestGame } from "./testGame";

let game: TestGame;
beforeAll(async () => {
  game = await openStrictGame();
});

/** Expands entries such as "Wood" and "Wood*2" to one record for each item. */
const listed = (entries: readonly string[]) =>
  entries.flatMap((entry) => {
    const [id, count = "1"] = entry.split("*");
    return Array.from({ length: Number(count) }, () => ({ id }));
  });
function fill() {
  const { main } = game;
  main.ware = gridOf([7, 4], 16 + random(13), ["Backpack", "Coconut", "Can", "Can", "Axe"]);
  main.safeBox = gridOf([4, 2], 6, ["FinalSay", "Pills"]).items;
}

test("in the store", () => {
  const { ui, main } = game;
  const screen = ui.GetUI("WareUI");
  play(game, {
    screen,
    open: () => {
      if (main.ware.items.length < 3) fill();
      ui.ShowUI("WareUI");
      screen.Init(main.ware);
    },
    exits: () => (screen.view ? [screen.view.m_CloseBtn] : []),
    kept: () => [...main.ware.items, ...main.safeBox],
  });
});

test("in the evening", () => {
  const { ui, main, deal, ask } = game;
  const screen = ui.GetUI("HarvestAreaUI");
  play(game, {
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
});

test("before an outing", () => {
  const { ui, main, deal, unit, ask } = game;
  const screen = ui.GetUI("GoOutPrepareUI");
  play(game, {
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
});

test("in the ship's workshop", () => {
  const { ui, main, ask } = game;
  const screen = ui.GetUI("SpaceWorkshopUI");
  const eaten = () => new Workshop().recycling.flatMap(({ data }) => data ?? []);
  play(game, {
    screen,
    open: () => {
      if (main.ware.items.length < 3) fill();
      ask("AddNewItem");
      ui.ShowUI("SpaceWorkshopUI");
      screen.SetupWare(main.ware);
    },
    buttons: () => {
      const { view } = screen;
      return view ? [...view.m_ModeTabList.children, view.m_SlotOther_2.m_videoUnlockBtn] : [];
    },
    exits: () => (screen.view ? [screen.view.m_CloseBtn] : []),
    kept: () => [...main.ware.items, ...eaten()],
  });
});

test("after a run", () => {
  const { ui, user } = game;
  const screen = ui.GetUI("InGameSpoilsTransferUI");
  let isSaved = false;
  play(game, {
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
});
