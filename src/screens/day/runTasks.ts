/** The tasks that the day's board tells of: the great one of this run, and the small ones of today. */
import type { TaskRow } from "../../data/tables/rows";
import { tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { Chapter } from "../../rules/run/chapters";
import { isClaimed, partsOf, tasksOf } from "../../rules/tasks";

/** Tasks of this level are told of during a run. */
const IN_RUN = 4;

export interface ShownTask {
  name: string;
  lines: { text: string; state: "done" | "fail" | "toBeContinued"; count: string }[];
}

/** Tasks speak of the first island's places; elsewhere these have names of their own. */
function here(text: string) {
  const { map } = tables();
  return map
    .GetMapsOfChapter(Chapter.first)
    .reduce(
      (so, { AreaID, Name }) => so.replace(Name, map.GetArea(RunHelper.chapterID, AreaID)?.Name ?? Name),
      text,
    );
}

function lineOf({ Info, Conditions, ProgressValue, ProgressMax }: TaskRow): ShownTask["lines"][number] {
  const value = (text: string) => Number(ConditionMgr.GetDynamicValue(text));
  if (ConditionMgr.IsOK(Conditions)) return { text: here(Info), state: "done", count: "" };
  const state = value(Conditions) === -1 ? "fail" : "toBeContinued";
  return {
    text: here(Info),
    state,
    count: `${Math.min(Number(value(ProgressValue)) || 0, Number(ProgressMax))}/${ProgressMax}`,
  };
}

export function mainTask(): ShownTask | null {
  const task = tasksOf("Main").find((row) => row.Level === IN_RUN && !isClaimed(row));
  return task ? { name: task.Name, lines: partsOf(task).map(lineOf) } : null;
}

/** Of each only its first part. */
export function dailyTasks(): ShownTask | null {
  const ids = RunHelper.GetMainCom()?.challengeTask ?? [];
  const lines = ids.flatMap((id) => partsOf({ ID: id }).slice(0, 1)).map(lineOf);
  return lines.length > 0 ? { name: "本次活动", lines } : null;
}
