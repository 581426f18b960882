/** `OutsideTalent(UnlockCount>3)`: checks how many talents the player has bought. */
import { player } from "../data";
import { orderFirst } from "../language/compare";
import { Call, TalentCount } from "../words";
import { valueCondition } from "./valueCondition";

function GetValue(key: string) {
  const { unlock, unlockBig } = player().GetData().talentData;
  if (key === TalentCount.small) return unlock.length;
  if (key === TalentCount.big) return unlockBig.length;
  return key === TalentCount.all ? unlock.length + unlockBig.length : 0;
}
export const OutsideTalentCondition = {
  ...valueCondition(Call.OutsideTalent, orderFirst, GetValue),
  GetValue,
};
