/** The tasks that the day's board tells of: the great one of this run, or that of today's challenge, and the small ones. */
import type { TaskRow } from "../../data/tables/rows";
import { tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { Chapter } from "../../rules/run/chapters";
import { isClaimed, isFailed, partsOf, progressOf, taskOfChallenge, tasksOf } from "../../rules/tasks";
import { iconOf } from "../minigames/prizes";

/** Tasks of this level are told of during a run. */
const IN_RUN = 4;

interface Line {
  text: string;
  state: "done" | "fail" | "toBeContinued";
  /** "2/3", or "40%"; nothing when it is over. */
  count: string;
}
/** Small ones are paid one by one. */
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

function lineOf(part: TaskRow): Line {
  const text = here(part.Info);
  if (ConditionMgr.IsOK(part.Conditions)) return { text, state: "done", count: "" };
  if (isFailed(part)) return { text, state: "fail", count: "" };
  return { text, state: "toBeContinued", count: `${soFar(part)}/${part.ProgressMax}` };
}
const soFar = (part: TaskRow) => Math.min(progressOf(part), Number(part.ProgressMax));

/** A place is searched by hundredths. */
function lineOfChallenge(part: TaskRow): Line {
  const line = lineOf(part);
  return { ...line, text: part.Info, count: line.count.replace(/\/100$/, "%") };
}

export function mainTask(): ShownTask | null {
  const ofChallenge = taskOfChallenge();
  if (ofChallenge) return { name: ofChallenge.Name, lines: partsOf(ofChallenge).map(lineOfChallenge) };
  const task = tasksOf("Main").find((row) => row.Level === IN_RUN && !isClaimed(row));
  return task ? { name: task.Name, lines: partsOf(task).map(lineOf) } : null;
}

/** Of each only its first part. */
export function smallTasks(): PaidLine[] {
  const ids = RunHelper.GetMainCom()?.challengeTask ?? [];
  return ids.flatMap((ID) =>
    partsOf({ ID })
      .slice(0, 1)
      .map((part) => ({
        ...lineOf(part),
        icon: iconOf(part.Name),
        coins: `+${tables().task.GetByKey(ID)?.Reward[0]?.split("*")[1] ?? 0}`,
        value: soFar(part),
        max: Number(part.ProgressMax),
      })),
  );
}
