/** Whether the diary has noted something, and what: `Memo(Radio=TP_Radio_1)`. */
import { nowRun } from "../run/now";
import { Call } from "../words";
import { comparingInGame } from "./comparing";

/** Nothing when there is no such note. */
const GetValue = (key: string) => nowRun()?.main.memo[key];
export const MemoCondition = { ...comparingInGame(Call.Memo, ["!=", "==", "="], GetValue), GetValue };
