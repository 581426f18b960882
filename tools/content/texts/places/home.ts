/** What is told at home, and on the cards and tips that come from anywhere. */
import { AwardItem, AwardType } from "../../../../src/core/vocabulary/awards";
import { GameUIEvents } from "../../../../src/core/vocabulary/GameUIEvents";
import { player, tables } from "../../../../src/rules/data";
import { advance, screen } from "../island";
import { rowOf, type Told } from "../told";

/** Open ones, and those that are still locked. */
export function* islands(): Generator<Told> {
  const { mapData } = player().GetData();
  for (const [nowIndex, row] of tables().mapScenes.GetCoverScenes().entries())
    for (const MaxMap of nowIndex > 0 ? [nowIndex - 1, nowIndex] : [0])
      yield {
        source: rowOf("MapScenesData", row),
        columns: { text_title: "Name", info: "Info" },
        show() {
          Object.assign(mapData, { nowIndex, MaxMap });
          const ui = screen("CoverUI");
          ui.SetScenesLoad();
          ui.onUpdate();
          return ui.view;
        },
      };
}

/** Each thing that a card can tell of. */
export function* cards(): Generator<Told> {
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
        source: rowOf(table, row),
        columns: { titleText: "Name", descText: "Info", buffTittle: "Name", buffInfoText: "Info" },
        show() {
          const ui = screen("AwardCardUI");
          ui.setAwardList([new AwardItem(row.ID, type, 99)]);
          ui.showAwardCard();
          return ui.view;
        },
      };
}

/** They come in from the side and go again. */
export function* tips(): Generator<Told> {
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
        source: rowOf(table, row),
        columns: { nameText: "Name", detailText: "Info" },
        show() {
          const ui = screen("TopBarUI");
          ui.OnUnlockEvent(event, row.ID);
          ui.onUpdate();
          const tip = ui.view?.m_unlockList.itemAt(0);
          advance(100);
          tip?.m_popAni.stop();
          return ui.view;
        },
      };
}
