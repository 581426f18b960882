/** Runs effect texts of the rule language, such as `Bag(Can+1);Sp(Pool=1)`. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import { nowRun } from "../run/now";
import type { EffectClass } from "./EffectClass";
import { effectClasses, runStep } from "./effectClasses";
import { FunCallRecord } from "./FunCallRecord";
import { FunctionBinder } from "./FunctionBinder";

export class FunctionMgr {
  static readonly FunctionClass = effectClasses;

  /** Replaces all known effects. */
  static Register(effects: readonly EffectClass[]) {
    effectClasses.clear();
    for (const effect of effects) effectClasses.set(effect.FunName, effect);
  }

  static BatchDoFuns(world: EcsWorld | null, text: string, target: string, eventuuId = -1) {
    for (const call of text.split(";")) FunctionMgr.FunctionMatching(world, call, target, eventuuId);
  }

  /** Runs one effect. During a run its call is kept until the effect is finished. Unknown names are ignored. */
  static FunctionMatching(world: EcsWorld | null, call: string, target: string, eventuuId = -1) {
    const [name, argument] = FunctionBinder.ParseFun(call);
    if (!effectClasses.has(name)) return;
    if (nowRun()?.isPlayed) FunctionBinder.AddFunToTarget(name, target, argument, eventuuId);
    else FunctionMgr.FunctionDo(world, FunCallRecord.of(name, argument), 0);
  }

  static FunctionInit(world: EcsWorld | null, call: FunCallRecord, seconds?: number) {
    runStep("Init", world, call, seconds);
  }
  static FunctionDo(world: EcsWorld | null, call: FunCallRecord, seconds: number) {
    runStep("FunctionDo", world, call, seconds);
  }
  static FunctionDayDeal(world: EcsWorld | null, call: FunCallRecord, seconds: number) {
    runStep("FunctionDayDeal", world, call, seconds);
  }
}
