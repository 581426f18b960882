/** Conditions for the red dots that only the home shows. `GameHelper` has those that other screens show, too. */
import { talents } from "../../rules/camp/Talents";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { isChallengePassedToday } from "../../rules/todaysChallenge";
import { StatKey } from "../../rules/words";
import { GameHelper } from "../../ui/GameHelper";

const { IsOK } = ConditionMgr;

export const RedDot_Skin = () => Number(StatGlobalCondition.GetStatGlobal(StatKey.HasNewSkin)) > 0;
/** Today's challenge wasn't passed yet. */
export const RedDot_DailyChallenge = () => !isChallengePassedToday();
export const IsActivityOpen = () => GameHelper.GetActivityPeriod() !== "";
/** A task of the activity is done and not claimed. */
export const RedDot_Activity = () =>
  tables()
    .activeTaskTable.GetDatas()
    .some(({ Fun, Conditions }) => !IsOK(Fun) && IsOK(Conditions));

/** The player can pay for a talent. */
export const RedDot_Talent = () => talents.canBuyAny;
