/** Every screen as it opens, with the largest numbers that can occur. */
import { NumConvert } from "../../../../src/core/numbers/NumConvert";
import { GameUIEvents } from "../../../../src/core/vocabulary/GameUIEvents";
import type { SavedRun } from "../../../../src/data/save/RunSave";
import { player, tables } from "../../../../src/rules/data";
import { RunHelper } from "../../../../src/rules/RunHelper";
import type { ScreenName } from "../../../../src/start/screens";
import { screens } from "../../../../src/start/screens";
import { openScreen, type TestRun } from "../openGame";
import { rowName, type ShownText } from "../shownText";

const [COINS, DIAMONDS, PACKS] = [9_999_999, 99_999, 99];

export function* screenTexts(run: TestRun): Generator<ShownText> {
  player().AddCoin(COINS - player().coin);
  player().AddDiamond(DIAMONDS - player().diamond);
  for (const { UIName } of [...screens.mainWindow, ...screens.top]) {
    const name = UIName as ScreenName;
    if (name === "DebugStateUI") continue; // a screen for testers, with small letters on purpose
    yield {
      source: `src/screens ${name}`,
      show() {
        const ui = openScreen(name);
        fillScreen[name]?.(run);
        return ui.view as ReturnType<ShownText["show"]>;
      },
    };
  }
  yield* places(run);
}

/** Calls that fill a screen, as the code that opens it does. */
const fillScreen: Partial<Record<ScreenName, (run: TestRun) => void>> = {
  GameStartUI: () => openScreen("GameStartUI").Init(9999),
  HarvestAreaUI: ({ main }) => openScreen("HarvestAreaUI").Init(main.ware, ["Water", "Can"]),
  WareUI: ({ main }) => openScreen("WareUI").Init(main.ware),
  GoOutPrepareUI: ({ main }) => openScreen("GoOutPrepareUI").Init(main.ware),
  SafeBoxUI: () => openScreen("SafeBoxUI").Init(RunHelper.GetSpoilsData()),
  InGameSpoilsTransferUI: () =>
    openScreen("InGameSpoilsTransferUI").Init(RunHelper.GetSpoilsData(), ["Water", "Can"], 99, true),
  OpenSupplyPackUI: () => openScreen("OpenSupplyPackUI").Setup(PACKS),
  OpenDailyChallengePackUI: () => openScreen("OpenDailyChallengePackUI").Setup(PACKS),
  TopBarUI: () => openScreen("TopBarUI").onUpdate(),
  DayStatusHud() {
    const ui = openScreen("DayStatusHud");
    ui.SetStartMode();
    ui.OnGameUIEvent(GameUIEvents.GameUIEvents_FreshdayTxt, 99);
  },
};

/** The place of the last run, as it is shown when that can be continued: an island or a challenge. */
function* places({ main }: TestRun): Generator<ShownText> {
  const { mapScenes, dailyChallenge } = tables();
  const show = (place: Partial<SavedRun>) => () => {
    const ui = openScreen("ContinueGameUI");
    ui.SetSavedRun({ ...main, _day: NumConvert.Encode_Num(99), ...place } as SavedRun, () => {});
    return ui.view;
  };
  const columns = { text_lv: "Name" };
  for (const row of mapScenes.GetDatas())
    yield { source: rowName("MapScenesData", row), columns, show: show({ chapterID: row.ChapterID }) };
  for (const row of dailyChallenge.GetDatas())
    yield { source: rowName("DailyChallengeData", row), columns, show: show({ dailyChallengeID: row.ID }) };
}
