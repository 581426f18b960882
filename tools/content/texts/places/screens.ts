/** Every screen as it opens, with the largest numbers that anybody will see on it. */
import { NumConvert } from "../../../../src/core/numbers/NumConvert";
import { GameUIEvents } from "../../../../src/core/vocabulary/GameUIEvents";
import type { SavedRun } from "../../../../src/data/save/RunSave";
import { player, tables } from "../../../../src/rules/data";
import { RunHelper } from "../../../../src/rules/RunHelper";
import type { ScreenName } from "../../../../src/start/screens";
import { screens } from "../../../../src/start/screens";
import { type Island, screen } from "../island";
import { rowOf, type Told } from "../told";

const [COINS, DIAMONDS, PACKS] = [9_999_999, 99_999, 99];

export function* allScreens(run: Island): Generator<Told> {
  player().AddCoin(COINS - player().coin);
  player().AddDiamond(DIAMONDS - player().diamond);
  for (const { UIName } of [...screens.mainWindow, ...screens.top]) {
    const name = UIName as ScreenName;
    if (name === "DebugStateUI") continue; // its small letters are for testers
    yield {
      source: `src/screens ${name}`,
      show() {
        const ui = screen(name);
        filled[name]?.(run);
        return ui.view as ReturnType<Told["show"]>;
      },
    };
  }
  yield* places(run);
}

/** What others tell a screen when they open it. */
const filled: Partial<Record<ScreenName, (run: Island) => void>> = {
  GameStartUI: () => screen("GameStartUI").Init(9999),
  HarvestAreaUI: ({ main }) => screen("HarvestAreaUI").Init(main.ware, ["Water", "Can"]),
  WareUI: ({ main }) => screen("WareUI").Init(main.ware),
  GoOutPrepareUI: ({ main }) => screen("GoOutPrepareUI").Init(main.ware),
  SafeBoxUI: () => screen("SafeBoxUI").Init(RunHelper.GetSpoilsData()),
  InGameSpoilsTransferUI: () =>
    screen("InGameSpoilsTransferUI").Init(RunHelper.GetSpoilsData(), ["Water", "Can"], 99, true),
  OpenSupplyPackUI: () => screen("OpenSupplyPackUI").Setup(PACKS),
  OpenDailyChallengePackUI: () => screen("OpenDailyChallengePackUI").Setup(PACKS),
  TopBarUI: () => screen("TopBarUI").onUpdate(),
  DayStatusHud() {
    const ui = screen("DayStatusHud");
    ui.SetStartMode();
    ui.OnGameUIEvent(GameUIEvents.GameUIEvents_FreshdayTxt, 99);
  },
};

/** Where the last run was: on an island, or at a challenge. */
function* places({ main }: Island): Generator<Told> {
  const { mapScenes, dailyChallenge } = tables();
  const show = (place: Partial<SavedRun>) => () => {
    const ui = screen("ContinueGameUI");
    ui.SetSavedRun({ ...main, _day: NumConvert.Encode_Num(99), ...place } as SavedRun, () => {});
    return ui.view;
  };
  const columns = { text_lv: "Name" };
  for (const row of mapScenes.GetDatas())
    yield { source: rowOf("MapScenesData", row), columns, show: show({ chapterID: row.ChapterID }) };
  for (const row of dailyChallenge.GetDatas())
    yield { source: rowOf("DailyChallengeData", row), columns, show: show({ dailyChallengeID: row.ID }) };
}
