/** How many talents the player has bought: `OutsideTalent(UnlockCount>3)`. */
import { player } from "../data";
import { orderFirst } from "../language/compare";
import { Call, TalentCount } from "../words";
import { comparing } from "./comparing";

function GetValue(key: string) {
  const { unlock, unlockBig } = player().GetData().talentData;
  if (key === TalentCount.small) return unlock.length;
  if (key === TalentCount.big) return unlockBig.length;
  return key === TalentCount.all ? unlock.length + unlockBig.length : 0;
}
export const OutsideTalentCondition = { ...comparing(Call.OutsideTalent, orderFirst, GetValue), GetValue };
