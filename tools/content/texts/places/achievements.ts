/** Texts of the achievements: on the player's wall, and on the page of each. */
import { player, tables } from "../../../../src/rules/data";
import { openScreen } from "../openGame";
import { rowName, type ShownText } from "../shownText";

export function* achievementTexts(): Generator<ShownText> {
  const rows = tables().achieve.GetDatas();
  const all = rows.map(({ ID, Threshold }) => ({
    achieveID: ID,
    unlockTime: new Date(2028, 11, 28).getTime(), // one of the widest dates
    degreeCompletion: Threshold,
    isRevice: true,
  }));
  for (const [i, row] of rows.entries()) {
    const source = rowName("AchieveData", row);
    yield {
      source,
      columns: { name1: "Name", name2: "Name" },
      show() {
        player().GetData().unlockAchieveList = all.filter(({ achieveID }) => achieveID === row.ID);
        const ui = openScreen("AchievementUI");
        ui.achievementList();
        return ui.view;
      },
    };
    for (const records of [[], [all[i]]])
      yield {
        source,
        columns: { achieveName: "Name", detailText: "Info" },
        show() {
          player().GetData().unlockAchieveList = records;
          const ui = openScreen("AchievementInfoView");
          ui.Hide();
          ui.SetAchieveId(row.ID);
          ui.Show();
          return ui.view;
        },
      };
  }
}
