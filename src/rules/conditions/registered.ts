/** All conditions of the rule language, and all that can be read as a value; the start hands both to ConditionMgr. */

import type { ConditionClass, ValueReader } from "../language/ConditionClass";
import { Call } from "../words";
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

export const conditions: readonly ConditionClass[] = [
  ManConditionHandler,
  ChanceCondition,
  ManSpCondition,
  SpCondition,
  EventVarCondition,
  ManBagConditionHandler,
  ItemConditionHandler,
  WareConditionHandler,
  AllMenFlagCondition,
  TargetIdCondition,
  RunStatCondition,
  StatGlobalCondition,
  PetCondition,
  CdCondition,
  MemoCondition,
  ResearchCondition,
  SpoilsCondition,
  TaskCondition,
  FormulaCondition,
  BlackMarketCondition,
  SafeBoxCondition,
  EntrustCondition,
  MapCondition,
  TodayCondition,
  OutsideTalentCondition,
  ActivityCondition,
];

/** What `${Name(key)}` reads, in the order in which the names are looked for. */
export const values: readonly (readonly [name: string, read: ValueReader])[] = [
  [Call.StatGlobal, StatGlobalCondition.GetStatGlobal],
  [Call.StatInGame, RunStatCondition.GetStatInGame],
  [Call.Research, ResearchCondition.GetResearch],
  [Call.Spoils, SpoilsCondition.GetSpoils],
  [Call.Task, TaskCondition.GetTask],
  [Call.Man, (key, target) => ManConditionHandler.GetValue(target, key)],
  [Call.ManSp, (key, target) => ManSpCondition.GetValue(target, key)],
  [Call.Bag, ItemConditionHandler.GetBag],
  [Call.Ware, WareConditionHandler.GetWare],
  [Call.Formula, FormulaCondition.GetFormula],
  [Call.BlackMarket, BlackMarketCondition.GetBlackMarket],
  [Call.SafeBox, SafeBoxCondition.GetSafeBox],
  [Call.Entrust, EntrustCondition.GetEntrust],
  [Call.Map, MapCondition.GetMap],
  [Call.Today, TodayCondition.GetToday],
  [Call.Sp, SpCondition.GetValue],
  [Call.OutsideTalent, OutsideTalentCondition.GetValue],
  [Call.Event, EventVarCondition.GetValue],
];
