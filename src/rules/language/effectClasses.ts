/** All effects by name. Apart from FunctionMgr, which fills it, since that needs much of what runs effects itself. */
import { GameLog } from "../../core/log/GameLog";
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { EffectClass } from "./EffectClass";
import { FunCallRecord } from "./FunCallRecord";

export const effectClasses = new Map<string, EffectClass>();

type Step = "Init" | "FunctionDo" | "FunctionDayDeal";

/** Whatever goes wrong in an effect is told, and the day goes on without it. */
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

/** Runs one effect at once, and leaves nothing behind. -1 stands for no event, since 0 is the first one. */
export function runEffect(funName: string, funStr: string, more: Partial<FunCallRecord> = {}) {
  runStep("FunctionDo", null, FunCallRecord.of(funName, funStr, { eventuuId: -1, ...more }));
}
