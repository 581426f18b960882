/** Texts of the tasks: on the task screen, and on the day's board during a run. */
import type { TaskRow } from "../../../../src/data/tables/rows";
import { player, tables } from "../../../../src/rules/data";
import { partsOf } from "../../../../src/rules/tasks";
import { RenderTaskItem } from "../../../../src/screens/progression/RenderTaskItem";
import { openScreen, type TestRun } from "../openGame";
import { rowName, type ShownText } from "../shownText";

export function* taskTexts({ main }: TestRun): Generator<ShownText> {
  const rows = tables()
    .task.GetDatas()
    .filter(({ Enable }) => Enable);
  for (const row of rows)
    yield {
      source: rowName("TaskData", row),
      columns: { name: "Name", title: "Info" },
      show: () => onScreen(row),
    };

  const { task, globalStat } = player().GetData();
  globalStat.MaxSurvivalDay = { x: 14 }; // a number as wide as any
  for (const row of rows.filter(({ Type, Level }) => Type === "Daily" || Level === 4))
    yield {
      source: rowName("TaskData", row),
      columns: { title: "Info" },
      show() {
        // All other tasks are done.
        for (const { ID } of rows) task[ID] = Number(ID !== row.ID);
        main.challengeTask = row.Type === "Daily" ? [row.ID] : [];
        const ui = openScreen("DayStatusHud");
        ui.Hide();
        ui.Show();
        ui.SetStartMode();
        return ui.view;
      },
    };
}

function onScreen(row: TaskRow) {
  const { view } = openScreen("TaskUI");
  if (!view) return null;
  const list = view.m_mainTaskList;
  list.itemRenderer = (_, item) => RenderTaskItem(item, row);
  list.count = 1;
  if (partsOf(row).length === 0) throw new Error(`${row.ID} asks for nothing`);
  return view;
}
