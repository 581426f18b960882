/**
 * Count for achievements, tasks and events: `StatInGame(Kill+1)` in this run, `StatGlobal(Kill+1)` over all runs,
 * `Stat(Kill+1)` in both. Counts are stored by the event that caused them.
 */
import { newMap } from "../../data/save/savedJson";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { player } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { FunCallRecord } from "../language/FunCallRecord";
import { FunctionMgr } from "../language/FunctionMgr";
import { splitAtFirst } from "../language/text";
import { backUpCount } from "../run/dayRollback";
import { nowRun } from "../run/now";
import type { StatMap } from "../state/records";
import { Call, NoEvent } from "../words";
import { eventOf } from "./changing";
import { effect } from "./effect";

const { IsNumber } = StatGlobalCondition;

const partsOf = ({ funStr }: FunCallRecord) => splitAtFirst(funStr, ["=", "+"]);

/** "=" discards the counts from other events. To subtract, a negative number is added. */
function count(all: StatMap, call: FunCallRecord) {
  const parts = partsOf(call);
  if (!parts) return;
  const event = eventOf(call)?.id ?? NoEvent;
  const value = ConditionMgr.GetDynamicValue(parts.value);
  const entry = all[parts.key];
  if (parts.sign === "=") all[parts.key] = IsNumber(value) ? newMap({ [event]: value }) : (value as string);
  else {
    const counts = entry && typeof entry === "object" ? entry : newMap<number>();
    counts[event] = (counts[event] ?? 0) + Number(value);
    all[parts.key] = counts;
  }
}

export const RunStatFunction = {
  ...effect(Call.StatInGame, (call) => {
    const run = nowRun();
    if (run) count(run.main.statInGame, call);
  }),
  IsNumber,
};

export const GlobalStatFunction = {
  ...effect(Call.StatGlobal, (call) => {
    const key = partsOf(call)?.key;
    // -1 stands for no event. Any other id counts, even if the event itself has been removed since.
    if (key && nowRun() && call.eventuuId !== -1) backUpCount(key);
    count(player().GetData().globalStat, call);
  }),
  IsNumber,
};

export const StatFunction = effect(Call.Stat, (call, world, seconds) => {
  for (const funName of [Call.StatInGame, Call.StatGlobal])
    FunctionMgr.FunctionDo(world, FunCallRecord.of(funName, call.funStr, { ...call, funName }), seconds);
});
