/** Creates calls from effect texts, and adds them to the run, which keeps each one until its effect is finished. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { nowRun } from "../run/now";
import { runStep } from "./effectClasses";
import { FunCallRecord } from "./FunCallRecord";
import { ParseFun } from "./text";

export class FunctionBinder {
  static readonly ParseFun = ParseFun;

  /** Runs an effect and adds its call to the run. Does nothing and returns null when no run is played. */
  static AddFunToTarget(funName: string, target: string, funStr: string, eventuuId = -1) {
    const run = nowRun();
    if (!run) return null;
    const call = FunCallRecord.of(funName, funStr, { callUuid: run.nextIds.call++, target, eventuuId });
    runStep("Init", null, call);
    run.calls.funList.push(call);
    runStep("FunctionDo", null, call, TimeMgr.FixedTimeDelta);
    return run.calls;
  }
}
