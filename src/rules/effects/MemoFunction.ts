/**
 * `Memo(Radio=TP_Radio_1)`: writes a note into the task book. The text with this id replaces the earlier note of the same
 * key.
 */
import { GameLog } from "../../core/log/GameLog";
import { splitAtFirst } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";

export const MemoFunction = effect(
  Call.Memo,
  ({ funStr }) => {
    const { main } = theRun();
    const parts = splitAtFirst(funStr, ["="]);
    if (!parts) return;
    main.isMemoChange = true; // even the same text may show other values by now
    main.memo[parts.key] = parts.value;
    GameLog.Log(`记事：${parts.key}+${parts.value}`);
  },
  { debug: false },
);
