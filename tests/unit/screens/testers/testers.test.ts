/** The testers' tools: players have no access to them, and each does what its button says. */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { MyGameConfig } from "../../../../src/core/config/MyGameConfig";
import { PlatformType } from "../../../../src/core/config/PlatformType";
import { InputModule } from "../../../../src/core/input/InputModule";
import { GameLog } from "../../../../src/core/log/GameLog";
import { ModuleCenter } from "../../../../src/core/modules/ModuleCenter";
import { TimeMgr } from "../../../../src/core/time/TimeMgr";
import { finishedRuns } from "../../../../src/rules/career";
import { tables } from "../../../../src/rules/data";
import { setRun } from "../../../../src/rules/run/now";
import { Run } from "../../../../src/rules/run/Run";
import { checkEvents } from "../../../../src/screens/testers/reports";
import { type Home, openHome, pass, tap } from "../home/home";

let home: Home;
beforeEach(async () => {
  home = await openHome();
  new InputModule().Init();
  MyGameConfig.IsGM = true;
});
afterEach(() => {
  MyGameConfig.IsGM = false;
});
function openEntry() {
  home.ui.ShowUI("GmEntryUI");
  const { view } = home.ui.GetUI("GmEntryUI");
  if (!view) throw new Error("It isn't there");
  return view;
}
function openPanel() {
  const entry = openEntry();
  tap(entry.m_GmBtn);
  pass(300);
  const { view } = home.ui.GetUI("GmPanelUI");
  if (!view) throw new Error("It doesn't open");
  return view;
}

test("players can't open the tools", () => {
  MyGameConfig.IsGM = false;
  const { m_GmBtn, m_concealGMBtn } = openEntry();
  expect([m_GmBtn.visible, m_concealGMBtn.visible]).toEqual([false, false]);
});

test("three quick taps bring back the hidden button, slow ones don't", () => {
  const panel = openPanel();
  tap(panel.m_hideGmBtn);
  const entry = openEntry();
  entry.m_GmBtn.visible = false;
  for (const [pause, isBack] of [
    [600, false],
    [400, true],
  ] as const) {
    pass(1100);
    for (let i = 0; i < 3; i++) {
      tap(entry.m_concealGMBtn);
      pass(pause);
    }
    expect(entry.m_GmBtn.visible).toBe(isBack);
  }
});

test("events are listed by type, in either order", () => {
  const panel = openPanel();
  const listed = () => [...panel.m_ComboBox.values];
  const first = listed();
  tap(panel.m_SortBtn);
  expect([listed(), panel.m_SortBtn.title]).toEqual([first.toReversed(), "正序"]);
  const sizes = ["奇遇", "全部", "不挑", "结局"].map((name) => {
    tap(panel.m_EventTypeBtn);
    expect(panel.m_EventTypeBtn.title).toBe(name);
    return listed().length;
  });
  expect(sizes[2]).toBe(tables().event.GetSpEventCards().length);
  expect(sizes[3]).toBe(first.length);
});

test("no event has a faulty rule text, and one with a fault would be logged by its id", () => {
  const logError = vi.spyOn(GameLog, "Erro").mockImplementation(() => {});
  expect(checkEvents()).toBe(0);
  const rows = tables().event.GetDatas();
  const answer = rows.findIndex(({ Name }, i) => !Name && rows[i - 1]?.Name);
  const { Fun } = rows[answer];
  rows[answer].Fun = "Bag(Can+${Nobody(Day)})";
  checkEvents();
  rows[answer].Fun = Fun;
  expect(logError.mock.calls).toEqual([["事件有错", rows[answer - 1].ID, rows[answer].ChoiceID]]);
  logError.mockRestore();
});

test("the buttons advance the time and load complete saves", () => {
  const panel = openPanel();
  const now = TimeMgr.SystemTime;
  tap(panel.m_btn_mini_addFourHour);
  tap(panel.m_btn_mini_addHalfHour);
  expect(TimeMgr.SystemTime - now).toBe(4.5 * 60 * 60 * 1000);

  const buttons = Object.keys(panel).filter((name) => name.startsWith("m_UserDataBtn"));
  const lives = buttons.map((name) => {
    tap(panel[name as "m_UserDataBtn0"]);
    for (const screen of ["CoverUI", "BaseCampUI", "MemberListUI"] as const) {
      home.ui.ShowUI(screen);
      pass(200);
      home.ui.HideUI(screen);
    }
    return [finishedRuns(), home.user.coin];
  });
  expect([lives.length, home.user.energy]).toEqual([8, 0]); // the last one has no strength left
  expect(new Set(lives.map(String)).size).toBeGreaterThan(5);
});

test("F8 shows the state of the run, which isn't updated until the screen is opened again", () => {
  const run = new Run();
  for (const id of ["Chuichui", "Dandan", "Bobo"]) run.addSurvivor(id);
  Object.assign(run.people[0], { isDead: 1, bag: ["Can", "Shell", "Can"] });
  run.people[1].isOutside = 1;
  Object.assign(run.main.sp, { Goat: 2, Staff: 0 });
  setRun(run);
  const press = (key: string) => {
    ModuleCenter.InputModule.SimulateKeyPress(key);
    pass(200);
    return home.ui.GetUI("DebugStateUI").view?.m_text.text;
  };
  const page = press("F8");
  for (const words of ["lifeCount=2", "StayMan=1", "[Goat]=2,", "罐头=2]"]) expect(page).toContain(words);
  expect(page).not.toContain("[Staff]");
  run.main.day = 9;
  expect([press("F8"), press("Space")]).toEqual([page, undefined]);
  expect(press("F8")).toContain("day=9");
  setRun(null);
});

test("after the save was replaced by the server's, a notice asks to restart the game", () => {
  let isAnew = false;
  PlatformType.globals = { location: { search: "", reload: () => (isAnew = true) } };
  const { m_Notice } = openEntry();
  home.ui.GetUI("GmEntryUI").getServerData = true;
  pass(500);
  expect(m_Notice.m_infoText.text).toContain("已获取服务器数据");
  tap(m_Notice.m_SureBtn);
  expect([isAnew, m_Notice.visible]).toEqual([true, false]);
  PlatformType.globals = {};
});
