/** Sets the animation and skin of survivors according to their condition. */
import { ConditionMgr } from "../language/ConditionMgr";
import { runEffect } from "../language/effectClasses";
import { theRun } from "../run/now";
import type { UnitComponent } from "../state/UnitComponent";
import { Call } from "../words";
import { effect } from "./effect";

type Look = [holds: (unit: UnitComponent) => boolean, name: string];

/** Places by the fire where people sit. In the places beside them they stand. */
const SITTING_PLACES = [1, 2];
const sits = ({ id }: UnitComponent) => SITTING_PLACES.includes(theRun().main.teamIds.indexOf(id));

/** Animations by condition. The last one whose condition holds is used. */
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
/** Dandan pulls her sleep mask down when she is tired. */
const isMasked = () => ConditionMgr.IsOK("Man(Dandan,Energy<3)");
const skins: Look[] = [
  [() => true, "default"],
  [({ isCrazy }) => isCrazy === 1, "crazy"],
  [({ isSick }) => isSick > 0, "sick"],
  [({ id }) => id === "Dandan", "Skin_White"],
  [({ id }) => id === "Dandan" && isMasked(), "Skin_1"],
];
const lookOf = (unit: UnitComponent, looks: Look[]) => looks.findLast(([holds]) => holds(unit))?.[1] ?? "";

/** `SetManLook()`: updates one survivor. The call is repeated until he exists. */
export const ManAnimationFunction = effect(Call.SetManLook, (call) => {
  const { watcher } = theRun();
  const unit = theRun().unit(call.target);
  if (unit) watcher.onLookChange(unit, { clip: lookOf(unit, clips), skin: lookOf(unit, skins) });
  else call.isOK = false;
});

/** `RefreshManLook()`: updates all survivors. */
export const RefreshManLookFunction = effect(Call.RefreshManLook, () => {
  for (const target of theRun().main.teamIds) runEffect(Call.SetManLook, "", { target });
});
