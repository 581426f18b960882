/**
 * Some are met on every island: the mice, the gull with the watches, the magician. They know whom they have met on an earlier
 * stay, and then leave him alone for a while.
 */
import type { EventRow } from "../../data/tables/rows";
import { finishedRuns } from "../career";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { runEffect } from "../language/effectClasses";
import type { EventRecord } from "../state/records";
import { Call, EventTag, StatKey } from "../words";

/** Stays. */
const REST = 3;

const isOne = ({ Tags }: EventRow) => Tags.includes(EventTag.Acquaintance);
const count = ({ ID }: EventRow, key: string) => Number(StatGlobalCondition.GetStatGlobalByID([ID], key));
/** Counted from 1. */
const thisStay = () => 1 + finishedRuns();

export function isResting(row: EventRow) {
  const met = isOne(row) ? count(row, StatKey.MetOn) : 0;
  return met > 0 && met < thisStay() && thisStay() - met <= REST;
}

/** On an earlier stay. */
export const isKnown = (row: EventRow) => isOne(row) && count(row, StatKey.MetBefore) > 0;

/** An event of theirs begins. */
export function meet(row: EventRow, { uuid: eventuuId }: EventRecord) {
  if (!isOne(row)) return;
  const met = count(row, StatKey.MetOn);
  const add = (key: string, by: number) =>
    by > 0 && runEffect(Call.StatGlobal, `${key}+${by}`, { eventuuId });
  if (met > 0 && met < thisStay()) add(StatKey.MetBefore, 1);
  add(StatKey.MetOn, thisStay() - met);
}
