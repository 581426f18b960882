/** How survivors look and move: as they are. */

import { ConditionMgr } from "../language/ConditionMgr";
import { runEffect } from "../language/effectClasses";
import { theRun } from "../run/now";
import type { UnitComponent } from "../state/UnitComponent";
import { Call } from "../words";
import { effect } from "./effect";

type Look = [holds: (unit: UnitComponent) => boolean, name: string];

/** By the fire there are two places to sit, between two to stand. */
const SITTING = [1, 2];
const sits = ({ id }: UnitComponent) => SITTING.includes(theRun().main.teamIds.indexOf(id));

/** Of these, the last one that holds is seen. */
const clips: Look[] = [
  [() => true, "Idle"],
  [sits, "Idle_Sit"],
  [({ coldLevel }) => coldLevel >= 10, "Idle_Cold"],
  [({ FullLevel, FullLevelCost }) => FullLevel <= FullLevelCost, "Idle_Hungry"],
  [({ WaterLevel, WaterLevelCost }) => WaterLevel <= WaterLevelCost, "Idle_Thirsty"],
  [({ isSick }) => isSick > 0, "Idle_Illness"],
  [({ isCrazy }) => isCrazy === 1, "Idle_Crazy"],
  [({ isHenshin }) => isHenshin === 1, "Idle_change"],
  [({ isDead }) => isDead === 1, "Idle_Dead"],
];
/** 小宵 pulls her sleep mask down when she is tired. */
const isMasked = () => ConditionMgr.IsOK("Man(Dandan,Energy<3)");
const skins: Look[] = [
  [() => true, "default"],
  [({ isCrazy }) => isCrazy === 1, "crazy"],
  [({ isSick }) => isSick > 0, "sick"],
  [({ id }) => id === "Dandan", "Skin_White"],
  [({ id }) => id === "Dandan" && isMasked(), "Skin_1"],
];
const lookOf = (unit: UnitComponent, looks: Look[]) => looks.findLast(([holds]) => holds(unit))?.[1] ?? "";

/** `SetManLook()`, for one survivor. Who isn't there yet is waited for. */
export const ManAnimationFunction = effect(Call.SetManLook, (call) => {
  const { watcher } = theRun();
  const unit = theRun().unit(call.target);
  if (unit) watcher.looks(unit, { clip: lookOf(unit, clips), skin: lookOf(unit, skins) });
  else call.isOK = false;
});

/** `RefreshManLook()`, for all. */
export const RefreshManLookFunction = effect(Call.RefreshManLook, () => {
  for (const target of theRun().main.teamIds) runEffect(Call.SetManLook, "", { target });
});
