/** Values of the run: `Sp(Threads+1)`, `Sp(Weather=Rain)`. A few of them are more than a value. */

import { GameLog } from "../../core/log/GameLog";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";
import { splitAtEach, splitAtFirst } from "../language/text";
import { chance, theRun } from "../run/now";
import { ShipParts } from "../space/ShipParts";
import type { MainDataComponent } from "../state/MainDataComponent";
import { Call, RunKey } from "../words";
import { type Change, changed, notesOf, times, valueIn } from "./changing";
import { effect } from "./effect";

type Deed = (main: MainDataComponent, value: number, call: FunCallRecord) => void;

const points: string = RunKey.Space_ResourcePoint;
const special: Record<string, Partial<Record<Change, Deed>>> = {
  [RunKey.Day]: {
    "-": (main, days) => {
      main.day -= days;
    },
    "+": (main, days) => {
      main.day += days;
    },
  },
  [RunKey.Mode]: {
    "=": (main, mode) => {
      main.mode = String(mode);
    },
  },
  [points]: {
    "-": (main, count, call) => {
      notesOf(call).lost.push(`${points}*${count}`);
      main.space_ResourcePoint = Math.max(0, main.space_ResourcePoint - count);
    },
    "+": (main, count, call) => {
      notesOf(call).gained.push(`${points}*${count}`);
      main.space_ResourcePoint += count;
    },
    "=": (main, count) => {
      main.space_ResourcePoint = count;
    },
  },
  [RunKey.Space_Ship_HP]: {
    "-": (_main, hits, { eventuuId }) =>
      times(hits, () => {
        const avoided = Number(valueIn(Call.Sp, RunKey.Space_Ship_AvoidInjury));
        if (chance() > avoided) ShipParts.RandomPartDamaged(eventuuId);
      }),
    "+": (_main, repairs, { eventuuId }) => times(repairs, () => ShipParts.RandomPartRepaired(eventuuId)),
  },
};

export const SpFunctionHandler = {
  ...effect(
    Call.Sp,
    (call) => {
      const { main } = theRun();
      for (const { sign, key, value } of splitAtEach(call.funStr, ["-", "+", "="])) {
        const by = ConditionMgr.GetDynamicValue(value);
        const deed = Object.hasOwn(special, key) ? special[key][sign] : null;
        if (deed) deed(main, by as number, call);
        else main.sp[key] = changed(sign, main.sp[key] ?? 0, by);
      }
    },
    { debug: false },
  ),

  Check(text: string) {
    const parts = splitAtFirst(text, ["+", "-", "="]);
    if (!parts) GameLog.Warn(`Fun_Sp 缺少符号 | ${text}`);
    return parts !== null && ConditionMgr.CheckDynamicValue(parts.value);
  },
};
