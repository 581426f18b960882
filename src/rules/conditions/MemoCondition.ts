/** `Memo(Radio=TP_Radio_1)`: checks a note in the task book. */
import { nowRun } from "../run/now";
import { Call } from "../words";
import { runValueCondition } from "./valueCondition";

/** Undefined if there is no such note. */
const GetValue = (key: string) => nowRun()?.main.memo[key];
export const MemoCondition = { ...runValueCondition(Call.Memo, ["!=", "==", "="], GetValue), GetValue };
