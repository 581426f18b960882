/** What the ship says of itself, and the parts with which everything aboard is paid. */
import { ResPath } from "../../core/res/ResPath";
import { SpCondition } from "../../rules/conditions/SpCondition";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { RunKey } from "../../rules/words";
import { GameHelper } from "../../ui/GameHelper";

/** As the rules see it, with all that helps or harms. */
export const shipValue = (key: string) => SpCondition.GetValue(key);
export const isFlying = () => Number(shipValue(RunKey.Space_FlyStatus)) === 1;
export const isHurt = () =>
  Number(shipValue(RunKey.Space_Ship_HP)) < Number(shipValue(RunKey.Space_Ship_MaxHP));
export const pointsNow = () => String(RunHelper.GetMainCom()?.space_ResourcePoint ?? 0);

/** Somebody wanted what costs more than there is. */
export function tellTooFew() {
  const icon = tables().item.GetByKey(RunKey.Space_ResourcePoint)?.Res ?? "";
  GameHelper.ShowTip("零件不够，差得不多也不行。", ResPath.GetIcon(icon));
}
