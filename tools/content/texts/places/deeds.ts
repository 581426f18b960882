/** What the player has done: the medals on their wall, and what is told of each. */
import { player, tables } from "../../../../src/rules/data";
import { screen } from "../island";
import { rowOf, type Told } from "../told";

export function* deeds(): Generator<Told> {
  const rows = tables().achieve.GetDatas();
  const all = rows.map(({ ID, Threshold }) => ({
    achieveID: ID,
    unlockTime: new Date(2028, 11, 28).getTime(), // as wide as a date gets
    degreeCompletion: Threshold,
    isRevice: true,
  }));
  for (const [i, row] of rows.entries()) {
    const source = rowOf("AchieveData", row);
    yield {
      source,
      columns: { name1: "Name", name2: "Name" },
      show() {
        player().GetData().unlockAchieveList = all.filter(({ achieveID }) => achieveID === row.ID);
        const ui = screen("AchievementUI");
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
          const ui = screen("AchievementInfoView");
          ui.Hide();
          ui.SetAchieveId(row.ID);
          ui.Show();
          return ui.view;
        },
      };
  }
}
