/** What the home's red dots stand for, beside those that other screens have, too. */
import { player, tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { Call, StatKey } from "../../rules/words";

const { IsOK } = ConditionMgr;

export const RedDot_Skin = () => IsOK(`${Call.StatGlobal}(${StatKey.HasNewSkin}>0)`);
/** Today's wasn't passed yet. */
export const RedDot_DailyChallenge = () => IsOK(`${Call.Today}(DailyChallenge=0)`);
/** A task of the activity is done and not claimed. */
export const RedDot_Activity = () =>
  tables()
    .activeTaskTable.GetDatas()
    .some(({ Fun, Conditions }) => !IsOK(Fun) && IsOK(Conditions));

/** The next talent can be paid. */
export function RedDot_Talent() {
  const { outsideTalent } = tables();
  const { coin } = player();
  const canBuy = (id: string, cost: number, index: number, small: string, big: boolean) =>
    !player().Talent_isUnlock_New(id) && coin >= cost && IsTalentUnlockable(small, index, big);
  return outsideTalent.GetSmallList().some(({ ID, NeedCoin }, i) => {
    const big = outsideTalent.GetNextBigTalent(ID);
    return canBuy(ID, NeedCoin, i, ID, false) || (big !== null && canBuy(big.ID, big.NeedCoin, i, ID, true));
  });
}

/** The small talent at that place, or the big one after it. */
function IsTalentUnlockable(id: string, index: number, big: boolean) {
  const { outsideTalent } = tables();
  const user = player();
  const small = outsideTalent.GetSmallList();
  if (small[index].NeedLevel > 999) return false;
  const isNext = index === 0 || user.Talent_isUnlock_New(small[index - 1].ID);
  const next = outsideTalent.GetNextBigTalent(id);
  if (!big || !next) return isNext;
  return (
    isNext &&
    outsideTalent.Unlock_MiniAllLevel(next.NeedLevel) &&
    user.GetData().talentData.unlockBig.length >= outsideTalent.GetBigIndex(next.ID)
  );
}
