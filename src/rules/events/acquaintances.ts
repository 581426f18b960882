/**
 * Acquaintances are characters who appear on every island, such as the mice, the gull with the watches and the magician.
 * They remember the player from earlier runs, and don't appear again for a few runs after a meeting.
 */
import type { EventRow } from "../../data/tables/rows";
import { finishedRuns } from "../career";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { runEffect } from "../language/effectClasses";
import type { EventRecord } from "../state/records";
import { Call, EventTag, StatKey } from "../words";

/** Number of runs that an acquaintance stays away after a meeting. */
const PAUSE_STAYS = 3;

const isAcquaintance = ({ Tags }: EventRow) => Tags.includes(EventTag.Acquaintance);
const meetingValue = ({ ID }: EventRow, key: string) =>
  Number(StatGlobalCondition.GetStatGlobalByID([ID], key));
/** Number of the current run, from 1. */
const currentStay = () => 1 + finishedRuns();

export function wasMetRecently(row: EventRow) {
  const met = isAcquaintance(row) ? meetingValue(row, StatKey.MetOn) : 0;
  return met > 0 && met < currentStay() && currentStay() - met <= PAUSE_STAYS;
}

/** Whether the player has met the character in an earlier run. */
export const wasMetBefore = (row: EventRow) =>
  isAcquaintance(row) && meetingValue(row, StatKey.MetBefore) > 0;

/** Counts the meeting when an event of an acquaintance begins. */
export function countMeeting(row: EventRow, { uuid: eventuuId }: EventRecord) {
  if (!isAcquaintance(row)) return;
  const met = meetingValue(row, StatKey.MetOn);
  const add = (key: string, by: number) =>
    by > 0 && runEffect(Call.StatGlobal, `${key}+${by}`, { eventuuId });
  if (met > 0 && met < currentStay()) add(StatKey.MetBefore, 1);
  add(StatKey.MetOn, currentStay() - met);
}
