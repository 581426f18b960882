/** Whether the diary has noted something, and what: `Memo(Radio=TP_Radio_1)`. */
import { RunHelper } from "../RunHelper";
import { Call } from "../words";
import { comparingInGame } from "./comparing";

/** Nothing when there is no such note. */
const GetValue = (key: string) => RunHelper.GetMainCom()?.memo[key];
export const MemoCondition = { ...comparingInGame(Call.Memo, ["!=", "==", "="], GetValue), GetValue };
