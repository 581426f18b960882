/** At home, too, each thing is in exactly one place, and every coin is accounted for, while the clock runs. */
import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import { TimeMgr } from "../../../../src/core/time/TimeMgr";
import { market } from "../../../../src/rules/camp/Market";
import { hand } from "../../../../src/screens/inventory/hand";
import { GameHelper } from "../../../../src/ui/GameHelper";
import { type Camp, gridOf } from "../inventory/camp";
import { lying, openStrictCamp, pick, play, random, sorted, things } from "../inventory/play";

const MINUTE = 60_000;
const [BOUGHT, SOLD] = [2, 3];

let camp: Camp;
beforeAll(async () => {
  camp = await openStrictCamp();
  vi.spyOn(camp.ui.GetUI("CoverUI"), "Show").mockReturnValue();
  vi.spyOn(GameHelper, "ShowAdVideoGetCoin").mockReturnValue();
  vi.spyOn(GameHelper, "ShowAdVideoGetDiamond").mockReturnValue();
});

/** Some things at home, coins, and a facility that gets better soon. */
function furnish(facility = "") {
  const data = camp.user.GetData();
  data.spoils = gridOf([7, 4], 20, ["Shell", "KeyBoard", "Can", "Can", "Wood"]).items;
  data.safeBox = gridOf([4, 2], 6, ["Pills"]).items;
  Object.assign(data.research, { SpoilsWare: 3, SafeBox: 3, BlackMarket: 1 + random(5) });
  if (facility && random(2)) {
    const level = data.research[facility];
    data.research[`${facility}_Upgrade`] = 1;
    data.research[`${facility}_${level}_Time`] = TimeMgr.SystemTime + random(20) * MINUTE;
  }
  camp.user.diamond = random(90);
  camp.user.coin = random(400);
}
beforeEach(() => {
  camp.ui.HideAllUI();
});

const savedThings = () => {
  const { spoils, safeBox } = camp.user.GetData();
  return { spoils, safeBox };
};
const others = [() => random(20) || TimeMgr.SetSystemTime(TimeMgr.SystemTime + random(10) * MINUTE)];
/** What these screens open above themselves is another matter. */
function closeWindows() {
  for (const name of [
    "ResearchLevelUpUI",
    "ResearchSubUI",
    "ResearchUI",
    "CurrencyGetUI",
    "OperationGuideUI",
  ] as const)
    if (camp.ui.GetUI(name).isShown) camp.ui.HideUI(name);
}

test.each(["SpoilsWareUI", "SafeBoxWareUI"] as const)(
  "in the %s",
  (name) => {
    const screen = camp.ui.GetUI(name);
    const hasBox = name === "SafeBoxWareUI";
    const own = () => sorted(savedThings().spoils, hasBox ? savedThings().safeBox : []);
    let isSaved = false;
    play(camp, {
      screen,
      open: () => {
        furnish(hasBox ? "SafeBox" : "SpoilsWare");
        isSaved = false;
        camp.ui.ShowUI(name);
      },
      buttons: () => (screen.view ? [screen.view.m_finishOnceBtn] : []),
      exits: () => (screen.view ? [screen.view.m_CloseBtn] : []),
      kept: () => (isSaved ? own().map((id) => ({ id })) : null),
      others,
      watch: () => {
        closeWindows();
        const [before, { spoils }] = [own(), savedThings()];
        const inHand = hand.selectItemSourceData ? [hand.selectItemSourceData] : [];
        const seen = sorted(inHand, ...screen.panels.map(({ container }) => lying(container)));
        return () => {
          isSaved = savedThings().spoils !== spoils;
          expect(own()).toEqual(isSaved ? seen : before);
        };
      },
    });
  },
  120_000,
);

test("when something arrives", () => {
  const screen = camp.ui.GetUI("WareTransferUI");
  let isTaken = false;
  play(camp, {
    screen,
    open: () => {
      furnish();
      isTaken = false;
      GameHelper.OpenSpoilsTransfer(things(), () => {
        isTaken = true;
      });
    },
    buttons: () => (screen.view ? [screen.view.m_QuickTransferBtn, screen.view.m_MoreBtn] : []),
    exits: () => (screen.view ? [screen.view.m_SaveBtn, screen.view.m_BackBtn] : []),
    kept: (left) => (isTaken ? [...camp.user.GetData().spoils, ...left] : null),
    others,
    watch: () => {
      closeWindows();
      const { spoils } = savedThings();
      return () => expect(savedThings().spoils !== spoils).toBe(isTaken && !screen.view);
    },
  });
});

test("at the market", () => {
  const { ui, user } = camp;
  const screen = ui.GetUI("BlackMarketUI");
  const question = ui.GetUI("BlackMarketSubUI");
  /** What was thrown away after it had crossed the counter. */
  let gone = { buy: 0, sell: 0, bought: [] as string[] };
  let orders = 0;
  play(camp, {
    screen,
    open: () => {
      furnish("BlackMarket");
      ui.ShowUI("BlackMarketUI");
    },
    buttons: () => {
      if (question.view) return [pick([question.view.m_ComfirmBtn, question.view.m_CloseBtn])];
      if (!screen.view) return [];
      const { m_sellBtn, m_MoreBtn, m_refreshBtn } = screen.view;
      return random(60) ? [m_sellBtn, m_sellBtn, m_sellBtn, m_MoreBtn] : [m_refreshBtn];
    },
    exits: () => (screen.view ? [screen.view.m_CloseBtn] : []),
    kept: () => null,
    others,
    watch: () => {
      closeWindows();
      const { panels } = screen;
      const [goods = [], mine = []] = panels.map(({ container }) => lying(container));
      const sum = (items: typeof goods, state: number) =>
        items.reduce((all, item) => all + (item.state === state ? item.price : 0), 0);
      const change = sum(goods, SOLD) + gone.sell - sum(mine, BOUGHT) - gone.buy;
      const bought = [...mine.filter(({ state }) => state === BOUGHT).map(({ id }) => id), ...gone.bought];
      const seen = sorted(mine);
      const before = { coin: user.coin, spoils: savedThings().spoils, offered: [...market.goods] };
      return (thrown) => {
        if (thrown?.state === BOUGHT) {
          gone.buy += thrown.price;
          gone.bought.push(thrown.id);
        } else if (thrown?.state === SOLD) gone.sell += thrown.price;
        if (screen.panels !== panels) gone = { buy: 0, sell: 0, bought: [] };
        if (savedThings().spoils === before.spoils) {
          expect(user.coin).toBe(before.coin);
          return;
        }
        orders++;
        for (const id of bought) before.offered.splice(before.offered.indexOf(id), 1);
        expect([user.coin, sorted(savedThings().spoils), market.goods.sort()]).toEqual([
          before.coin + change,
          seen,
          before.offered.sort(),
        ]);
      };
    },
  });
  expect(orders).toBeGreaterThan(0);
});
