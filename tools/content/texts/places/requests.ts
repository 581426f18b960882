/** What 周到 asks for: on its own screen, and those of a run on the board of the day. */
import type { TaskRow } from "../../../../src/data/tables/rows";
import { player, tables } from "../../../../src/rules/data";
import { partsOf } from "../../../../src/rules/tasks";
import { RenderTaskItem } from "../../../../src/screens/progression/RenderTaskItem";
import { type Island, screen } from "../island";
import { rowOf, type Told } from "../told";

export function* requests({ main }: Island): Generator<Told> {
  const rows = tables()
    .task.GetDatas()
    .filter(({ Enable }) => Enable);
  for (const row of rows)
    yield {
      source: rowOf("TaskData", row),
      columns: { name: "Name", title: "Info" },
      show: () => onScreen(row),
    };

  const { task, globalStat } = player().GetData();
  globalStat.MaxSurvivalDay = { x: 14 }; // as wide as it gets
  for (const row of rows.filter(({ Type, Level }) => Type === "Daily" || Level === 4))
    yield {
      source: rowOf("TaskData", row),
      columns: { title: "Info" },
      show() {
        // All others are over.
        for (const { ID } of rows) task[ID] = Number(ID !== row.ID);
        main.challengeTask = row.Type === "Daily" ? [row.ID] : [];
        const ui = screen("DayStatusHud");
        ui.Hide();
        ui.Show();
        ui.SetStartMode();
        return ui.view;
      },
    };
}

function onScreen(row: TaskRow) {
  const { view } = screen("TaskUI");
  if (!view) return null;
  const list = view.m_mainTaskList;
  list.itemRenderer = (_, item) => RenderTaskItem(item, row);
  list.count = 1;
  if (partsOf(row).length === 0) throw new Error(`${row.ID} asks for nothing`);
  return view;
}
