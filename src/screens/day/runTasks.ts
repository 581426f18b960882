/** Texts and progress for the day's task boards: the main task of the run, or of its daily challenge, and the small tasks. */
import type { TaskRow } from "../../data/tables/rows";
import { tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { RunHelper } from "../../rules/RunHelper";
import {
  isClaimed,
  isFailed,
  partsOf,
  progressOf,
  taskOfChallenge,
  tasksOf,
  textOfPart,
} from "../../rules/tasks";
import { iconOf } from "../minigames/prizes";

/** Level of the main tasks that are shown during a run. */
const RUN_TASK_LEVEL = 4;

interface Line {
  text: string;
  state: "done" | "fail" | "toBeContinued";
  /** Progress, such as "2/3" or "40%"; "" when the task is done or has failed. */
  count: string;
}
/** Line of a small task, which has a reward of its own. */
interface PaidLine extends Line {
  icon: string;
  coins: string;
  value: number;
  max: number;
}
interface ShownTask {
  name: string;
  lines: Line[];
}

function lineOfPart(part: TaskRow): Line {
  const text = textOfPart(part);
  if (ConditionMgr.IsOK(part.Conditions)) return { text, state: "done", count: "" };
  if (isFailed(part)) return { text, state: "fail", count: "" };
  return { text, state: "toBeContinued", count: `${doneCount(part)}/${part.ProgressMax}` };
}
const doneCount = (part: TaskRow) => Math.min(progressOf(part), Number(part.ProgressMax));

/** Parts that count to 100, such as the search of a place, show their progress in percent. */
function lineOfChallengePart(part: TaskRow): Line {
  const line = lineOfPart(part);
  return { ...line, text: part.Info, count: line.count.replace(/\/100$/, "%") };
}

export function mainTask(): ShownTask | null {
  const ofChallenge = taskOfChallenge();
  if (ofChallenge) return { name: ofChallenge.Name, lines: partsOf(ofChallenge).map(lineOfChallengePart) };
  const task = tasksOf("Main").find((row) => row.Level === RUN_TASK_LEVEL && !isClaimed(row));
  return task ? { name: task.Name, lines: partsOf(task).map(lineOfPart) } : null;
}

/** Lines of the small tasks, each with its first part only. */
export function smallTasks(): PaidLine[] {
  const ids = RunHelper.GetMainCom()?.challengeTask ?? [];
  return ids.flatMap((ID) =>
    partsOf({ ID })
      .slice(0, 1)
      .map((part) => ({
        ...lineOfPart(part),
        icon: iconOf(part.Name),
        coins: `+${tables().task.GetByKey(ID)?.Reward[0]?.split("*")[1] ?? 0}`,
        value: doneCount(part),
        max: Number(part.ProgressMax),
      })),
  );
}
