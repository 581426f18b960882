/** What the home's red dots stand for, beside those that other screens have, too. */
import { talents } from "../../rules/camp/Talents";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { isChallengePassedToday } from "../../rules/todaysChallenge";
import { StatKey } from "../../rules/words";

const { IsOK } = ConditionMgr;

export const RedDot_Skin = () => Number(StatGlobalCondition.GetStatGlobal(StatKey.HasNewSkin)) > 0;
/** Today's wasn't passed yet. */
export const RedDot_DailyChallenge = () => !isChallengePassedToday();
/** A task of the activity is done and not claimed. */
export const RedDot_Activity = () =>
  tables()
    .activeTaskTable.GetDatas()
    .some(({ Fun, Conditions }) => !IsOK(Fun) && IsOK(Conditions));

/** The next talent can be paid. */
export const RedDot_Talent = () => talents.canBuyAny;
