/** A note in the task book: `Memo(Radio=TP_Radio_1)` tells the text of that id, in place of what was noted before. */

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
    if (main.memo[parts.key] !== parts.value) main.isMemoChange = true;
    main.memo[parts.key] = parts.value;
    GameLog.Log(`记事：${parts.key}+${parts.value}`);
  },
  { debug: false },
);
