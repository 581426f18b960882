/** The ship's values, and the resource points with which everything aboard is paid. */
import { ResPath } from "../../core/res/ResPath";
import { SpCondition } from "../../rules/conditions/SpCondition";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { RunKey } from "../../rules/words";
import { GameHelper } from "../../ui/GameHelper";

/** A value of the ship as the rules use it, with all bonuses and penalties. `key` is one of `RunKey`. */
export const shipValue = (key: string) => SpCondition.GetValue(key);
export const isFlying = () => Number(shipValue(RunKey.Space_FlyStatus)) === 1;
export const isDamaged = () =>
  Number(shipValue(RunKey.Space_Ship_HP)) < Number(shipValue(RunKey.Space_Ship_MaxHP));
/** The run's resource points, as a text. */
export const resourcePoints = () => String(RunHelper.GetMainCom()?.space_ResourcePoint ?? 0);

export function showNotEnoughPoints() {
  const icon = tables().item.GetByKey(RunKey.Space_ResourcePoint)?.Res ?? "";
  GameHelper.ShowTip("零件不够，差得不多也不行。", ResPath.GetIcon(icon));
}
