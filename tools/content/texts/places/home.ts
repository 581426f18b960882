/** Texts of the home, and of cards and tips that can appear anywhere. */
import { AwardItem, AwardType } from "../../../../src/core/vocabulary/awards";
import { GameUIEvents } from "../../../../src/core/vocabulary/GameUIEvents";
import { player, tables } from "../../../../src/rules/data";
import { advanceTime, openScreen } from "../openGame";
import { rowName, type ShownText } from "../shownText";

/** Texts of the islands, both unlocked and still locked. */
export function* islandTexts(): Generator<ShownText> {
  const { mapData } = player().GetData();
  for (const [nowIndex, row] of tables().mapScenes.GetCoverScenes().entries())
    for (const MaxMap of nowIndex > 0 ? [nowIndex - 1, nowIndex] : [0])
      yield {
        source: rowName("MapScenesData", row),
        columns: { text_title: "Name", info: "Info" },
        show() {
          Object.assign(mapData, { nowIndex, MaxMap });
          const ui = openScreen("CoverUI");
          ui.SetScenesLoad();
          ui.onUpdate();
          return ui.view;
        },
      };
}

/** Texts of everything that an award card can show. */
export function* cardTexts(): Generator<ShownText> {
  const { hero, item, formula, map, skin, globalBuff } = tables();
  const kinds = [
    { table: "HeroData", type: AwardType.Hero, rows: hero.GetDatas() },
    { table: "ItemData", type: AwardType.Item, rows: item.GetDatas() },
    { table: "FormulaData", type: AwardType.Formula, rows: formula.GetDatas() },
    { table: "MapData", type: AwardType.Map, rows: map.GetDatas() },
    { table: "SkinData", type: AwardType.Skin, rows: skin.GetDatas() },
    { table: "GlobalBuffData", type: AwardType.GlobalBuff, rows: globalBuff.GetDatas() },
  ] as const;
  for (const { table, type, rows } of kinds)
    for (const row of rows)
      yield {
        source: rowName(table, row),
        columns: { titleText: "Name", descText: "Info", buffTittle: "Name", buffInfoText: "Info" },
        show() {
          const ui = openScreen("AwardCardUI");
          ui.setAwardList([new AwardItem(row.ID, type, 99)]);
          ui.showAwardCard();
          return ui.view;
        },
      };
}

/** Texts of the tips that slide in and out again. */
export function* tipTexts(): Generator<ShownText> {
  const { achieve, task, formula } = tables();
  const news = [
    { table: "AchieveData", event: GameUIEvents.GameUIEvents_AchievementGet, rows: achieve.GetDatas() },
    {
      table: "TaskData",
      event: GameUIEvents.GameUIEvents_TaskUnlock,
      rows: task.GetDatas().filter(({ Name }) => Name),
    },
    { table: "FormulaData", event: GameUIEvents.GameUIEvents_FormulaUnlock, rows: formula.GetDatas() },
  ] as const;
  for (const { table, event, rows } of news)
    for (const row of rows)
      yield {
        source: rowName(table, row),
        columns: { nameText: "Name", detailText: "Info" },
        show() {
          const ui = openScreen("TopBarUI");
          ui.OnUnlockEvent(event, row.ID);
          ui.onUpdate();
          const tip = ui.view?.m_unlockList.itemAt(0);
          advanceTime(100);
          tip?.m_popAni.stop();
          return ui.view;
        },
      };
}
