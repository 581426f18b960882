/** `EVAL(WeightRand([Bag(Can+1),30]|[Bag(Water+1),70]))`: evaluates a value to an effect text, and runs it. */
import { GameLog } from "../../core/log/GameLog";
import { ConditionMgr } from "../language/ConditionMgr";
import { FunctionMgr } from "../language/FunctionMgr";
import { Call } from "../words";
import { effect } from "./effect";

export const EvalFunction = effect(Call.EVAL, ({ funStr, target, eventuuId }, world) => {
  const effects = ConditionMgr.GetDynamicValue(funStr);
  GameLog.Log("EVAL", funStr, effects, target, eventuuId);
  if (typeof effects === "string") FunctionMgr.BatchDoFuns(world, effects, target, eventuuId);
});
