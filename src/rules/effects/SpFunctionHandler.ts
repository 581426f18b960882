/** `Sp(Threads+1)`, `Sp(Weather=Rain)`: changes values of the run. Some keys have special effects. */
import { GameLog } from "../../core/log/GameLog";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";
import { splitAtEach, splitAtFirst } from "../language/text";
import { nextRandom, theRun } from "../run/now";
import { ShipParts } from "../space/ShipParts";
import type { MainDataComponent } from "../state/MainDataComponent";
import { Call, RunKey } from "../words";
import { applyChange, type Change, itemNotesOf, readValue, repeat } from "./changing";
import { effect } from "./effect";

type SpecialChange = (main: MainDataComponent, value: number, call: FunCallRecord) => void;

const POINTS_KEY: string = RunKey.Space_ResourcePoint;
const specialChanges: Record<string, Partial<Record<Change, SpecialChange>>> = {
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
  [POINTS_KEY]: {
    "-": (main, count, call) => {
      itemNotesOf(call).lost.push(`${POINTS_KEY}*${count}`);
      main.space_ResourcePoint = Math.max(0, main.space_ResourcePoint - count);
    },
    "+": (main, count, call) => {
      itemNotesOf(call).gained.push(`${POINTS_KEY}*${count}`);
      main.space_ResourcePoint += count;
    },
    "=": (main, count) => {
      main.space_ResourcePoint = count;
    },
  },
  [RunKey.Space_Ship_HP]: {
    "-": (_main, hits, { eventuuId }) =>
      repeat(hits, () => {
        const avoided = Number(readValue(Call.Sp, RunKey.Space_Ship_AvoidInjury));
        if (nextRandom() > avoided) ShipParts.RandomPartDamaged(eventuuId);
      }),
    "+": (_main, repairs, { eventuuId }) => repeat(repairs, () => ShipParts.RandomPartRepaired(eventuuId)),
  },
};

export const SpFunctionHandler = {
  ...effect(
    Call.Sp,
    (call) => {
      const { main } = theRun();
      for (const { sign, key, value } of splitAtEach(call.funStr, ["-", "+", "="])) {
        const by = ConditionMgr.GetDynamicValue(value);
        const specialChange = Object.hasOwn(specialChanges, key) ? specialChanges[key][sign] : null;
        if (specialChange) specialChange(main, by as number, call);
        else main.sp[key] = applyChange(sign, main.sp[key] ?? 0, by);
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
