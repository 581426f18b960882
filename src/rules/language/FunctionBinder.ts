/** Takes calls apart, and gives them to the running game, which keeps each until its effect is done. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { nowRun } from "../run/now";
import { runStep } from "./effectClasses";
import { FunCallRecord } from "./FunCallRecord";
import { ParseFun } from "./text";

export class FunctionBinder {
  static readonly ParseFun = ParseFun;

  /** Null when no run is there to keep it; then nothing happens. */
  static AddFunToTarget(funName: string, target: string, funStr: string, eventuuId = -1) {
    const run = nowRun();
    if (!run) return null;
    const call = FunCallRecord.of(funName, funStr, { callUuid: run.next.call++, target, eventuuId });
    runStep("Init", null, call);
    run.calls.funList.push(call);
    runStep("FunctionDo", null, call, TimeMgr.FixedTimeDelta);
    return run.calls;
  }
}
