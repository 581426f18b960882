/** All conditions of the rule language. To add one, add it to this list. */
import type { ConditionWord } from "../language/ConditionClass";
import { ActivityCondition } from "./ActivityCondition";
import { AllMenFlagCondition } from "./AllMenFlagCondition";
import { ChanceCondition } from "./ChanceCondition";
import {
  BlackMarketCondition,
  CdCondition,
  EntrustCondition,
  FormulaCondition,
  MapCondition,
  PetCondition,
  ResearchCondition,
  SafeBoxCondition,
  SpoilsCondition,
  TaskCondition,
} from "./counters";
import { EventVarCondition } from "./EventVarCondition";
import { ItemConditionHandler, ManBagConditionHandler, WareConditionHandler } from "./items";
import { ManConditionHandler } from "./ManConditionHandler";
import { ManSpCondition } from "./ManSpCondition";
import { MemoCondition } from "./MemoCondition";
import { OutsideTalentCondition } from "./OutsideTalentCondition";
import { RunStatCondition } from "./RunStatCondition";
import { SpCondition } from "./SpCondition";
import { StatGlobalCondition } from "./StatGlobalCondition";
import { TargetIdCondition } from "./TargetIdCondition";
import { TodayCondition } from "./TodayCondition";

/** Each condition, with the function that reads `${Name(key)}` if it can be used as a value. */
export const conditions = [
  [ManConditionHandler, ManConditionHandler.Read],
  [ChanceCondition],
  // A value that was never set counts as 0, as in a condition; `Man(Mood+${ManSp(Luck)})` would break the mood otherwise.
  [ManSpCondition, (key, target) => ManSpCondition.GetValue(target, key) ?? 0],
  [SpCondition, SpCondition.GetValue],
  [EventVarCondition, EventVarCondition.GetValue],
  [ManBagConditionHandler],
  [ItemConditionHandler, ItemConditionHandler.GetBag],
  [WareConditionHandler, WareConditionHandler.GetWare],
  [AllMenFlagCondition],
  [TargetIdCondition],
  [RunStatCondition, RunStatCondition.GetStatInGame],
  [StatGlobalCondition, StatGlobalCondition.GetStatGlobal],
  [PetCondition],
  [CdCondition],
  [MemoCondition],
  [ResearchCondition, ResearchCondition.GetResearch],
  [SpoilsCondition, SpoilsCondition.GetSpoils],
  [TaskCondition, TaskCondition.GetTask],
  [FormulaCondition, FormulaCondition.GetFormula],
  [BlackMarketCondition, BlackMarketCondition.GetBlackMarket],
  [SafeBoxCondition, SafeBoxCondition.GetSafeBox],
  [EntrustCondition, EntrustCondition.GetEntrust],
  [MapCondition, MapCondition.GetMap],
  [TodayCondition, TodayCondition.GetToday],
  [OutsideTalentCondition, OutsideTalentCondition.GetValue],
  [ActivityCondition],
] as const satisfies readonly ConditionWord[];
