/** What 周到 asks the player for: the parts of each task, how far they have come, and whether its reward was taken. */

import type { TaskRow } from "../data/tables/rows";
import { TaskCondition } from "./conditions/counters";
import { tables } from "./data";
import { ConditionMgr } from "./language/ConditionMgr";
import { runEffect } from "./language/effectClasses";
import { nowRun } from "./run/now";
import { Call } from "./words";

const { IsOK, GetDynamicValue } = ConditionMgr;

/** "Sub_T1_2" is a part of "T1". */
export const partsOf = ({ ID }: Pick<TaskRow, "ID">) =>
  tables()
    .task.GetDatas()
    .filter((row) => row.ID.startsWith(`Sub_${ID}_`));
const worth = (text: string) => Number(GetDynamicValue(text)) || 0;
export const progressOf = ({ ProgressValue }: TaskRow) => Math.max(0, worth(ProgressValue));
/** It can't be done any more. */
export const isFailed = ({ Conditions, ProgressValue }: TaskRow) =>
  [Conditions, ProgressValue].some((text) => worth(text) === -1);

export const isComplete = (task: TaskRow) =>
  partsOf(task).every((part) => progressOf(part) >= Number(part.ProgressMax));
export const isClaimed = ({ ID }: Pick<TaskRow, "ID">) => Number(TaskCondition.GetTask(ID)) > 0;
export const setClaimed = ({ ID }: TaskRow) => runEffect(Call.Task, `${ID}=1`);

/** Those that are asked for now, in the order of the table. */
export const tasksOf = (type: TaskRow["Type"]) =>
  tables()
    .task.GetDatas()
    .filter(({ Enable, Type, ShowConditions }) => Enable && Type === type && IsOK(ShowConditions));

/** The share of its parts that are done. */
function shareOf(task: TaskRow) {
  const parts = partsOf(task);
  return parts.length ? parts.filter(({ Conditions }) => IsOK(Conditions)).length / parts.length : 0;
}
/** What can be claimed comes first, then what matters most; what was claimed comes last. */
export function mainTasks() {
  const rank = (task: TaskRow) => {
    const share = shareOf(task);
    return isClaimed(task) ? -1000 : task.Level * 10 + (share > 0.95 ? 100 : share);
  };
  return sorted(tasksOf("Main"), rank);
}
/** What today's challenge asks for; null in any other run. */
export function taskOfChallenge() {
  const run = nowRun();
  return run?.isChallenge ? tables().task.GetByKey(`DailyChallenge_${run.main.dailyChallengeID}`) : null;
}
/** Those that were chosen for this run; a challenge has its own. */
export function dailyTasks() {
  const ofChallenge = taskOfChallenge();
  if (ofChallenge) return [ofChallenge];
  const chosen = nowRun()?.main.challengeTask ?? [];
  const open = tasksOf("Daily").filter(({ ID }) => chosen.includes(ID));
  return sorted(open, (task) => (isClaimed(task) ? -1 : shareOf(task)));
}

/** Equal ones stay in their order. */
function sorted(tasks: TaskRow[], rank: (task: TaskRow) => number) {
  return tasks
    .map((task) => ({ task, rank: rank(task) }))
    .sort((a, b) => b.rank - a.rank)
    .map(({ task }) => task);
}
