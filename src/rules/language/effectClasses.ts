/**
 * All effects by name. This is separate from FunctionMgr, which fills the map, because FunctionMgr imports much of the
 * code that runs effects.
 */
import { GameLog } from "../../core/log/GameLog";
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { EffectClass } from "./EffectClass";
import { FunCallRecord } from "./FunCallRecord";

export const effectClasses = new Map<string, EffectClass>();

type Step = "Init" | "FunctionDo" | "FunctionDayDeal";

/** Runs one step of an effect. Errors are logged and finish the effect, so that the day can go on. */
export function runStep(step: Step, world: EcsWorld | null, call: FunCallRecord, seconds = 0) {
  try {
    const effect = effectClasses.get(call.funName);
    if (!effect) throw new Error("没有这个效果");
    effect[step](world, call, seconds);
  } catch (error) {
    GameLog.Erro(`${call.funName}(${call.funStr}) 出错`, error);
    call.isOK = true;
  }
}

/** Runs one effect at once, without keeping its call. Without an event, `eventuuId` is -1, since 0 is the first event. */
export function runEffect(funName: string, funStr: string, more: Partial<FunCallRecord> = {}) {
  runStep("FunctionDo", null, FunCallRecord.of(funName, funStr, { eventuuId: -1, ...more }));
}
