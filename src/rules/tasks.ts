/** The player's tasks: their parts, progress and rewards. */
import type { TaskRow } from "../data/tables/rows";
import { TaskCondition } from "./conditions/counters";
import { tables } from "./data";
import { ConditionMgr } from "./language/ConditionMgr";
import { runEffect } from "./language/effectClasses";
import { RunHelper } from "./RunHelper";
import { Chapter } from "./run/chapters";
import { nowRun } from "./run/now";
import { Call } from "./words";

const { IsOK, GetDynamicValue } = ConditionMgr;

/** Parts of a task: "Sub_T1_2" belongs to "T1". */
export const partsOf = ({ ID }: Pick<TaskRow, "ID">) =>
  tables()
    .task.GetDatas()
    .filter((row) => row.ID.startsWith(`Sub_${ID}_`));
/** Text of a part. All tasks use the names of the first island's places; players see those of their own island. */
export function textOfPart({ Info }: TaskRow) {
  const { map } = tables();
  return map
    .GetMapsOfChapter(Chapter.first)
    .reduce(
      (text, { AreaID, Name }) => text.replace(Name, map.GetArea(RunHelper.chapterID, AreaID)?.Name ?? Name),
      Info,
    );
}
const numberOf = (text: string) => Number(GetDynamicValue(text)) || 0;
export const progressOf = ({ ProgressValue }: TaskRow) => Math.max(0, numberOf(ProgressValue));
/** The task can no longer be done. */
export const isFailed = ({ Conditions, ProgressValue }: TaskRow) =>
  [Conditions, ProgressValue].some((text) => numberOf(text) === -1);

export const isComplete = (task: TaskRow) =>
  partsOf(task).every((part) => progressOf(part) >= Number(part.ProgressMax));
export const isClaimed = ({ ID }: Pick<TaskRow, "ID">) => Number(TaskCondition.GetTask(ID)) > 0;
export const setClaimed = ({ ID }: TaskRow) => runEffect(Call.Task, `${ID}=1`);

/** Current tasks of a type, in the order of the table. */
export const tasksOf = (type: TaskRow["Type"]) =>
  tables()
    .task.GetDatas()
    .filter(({ Enable, Type, ShowConditions }) => Enable && Type === type && IsOK(ShowConditions));

/** Share of the task's parts that are done, from 0 to 1. */
function shareOf(task: TaskRow) {
  const parts = partsOf(task);
  return parts.length ? parts.filter(({ Conditions }) => IsOK(Conditions)).length / parts.length : 0;
}
/** Main tasks: first those whose reward can be claimed, then by importance; claimed ones come last. */
export function mainTasks() {
  const rank = (task: TaskRow) => {
    const share = shareOf(task);
    return isClaimed(task) ? -1000 : task.Level * 10 + (share > 0.95 ? 100 : share);
  };
  return sortByRank(tasksOf("Main"), rank);
}
/** The task of the daily challenge; null in any other run. */
export function taskOfChallenge() {
  const run = nowRun();
  return run?.isChallenge ? tables().task.GetByKey(`DailyChallenge_${run.main.dailyChallengeID}`) : null;
}
/** The tasks that were chosen for this run, or that of its daily challenge. */
export function dailyTasks() {
  const ofChallenge = taskOfChallenge();
  if (ofChallenge) return [ofChallenge];
  const chosen = nowRun()?.main.challengeTask ?? [];
  const open = tasksOf("Daily").filter(({ ID }) => chosen.includes(ID));
  return sortByRank(open, (task) => (isClaimed(task) ? -1 : shareOf(task)));
}

/** Sorts by rank, highest first. Tasks with the same rank keep their order. */
function sortByRank(tasks: TaskRow[], rank: (task: TaskRow) => number) {
  return tasks
    .map((task) => ({ task, rank: rank(task) }))
    .sort((a, b) => b.rank - a.rank)
    .map(({ task }) => task);
}
