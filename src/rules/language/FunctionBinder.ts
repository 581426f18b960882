/** Takes calls apart, and gives them to the running game, which keeps each until its effect is done. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { FunctionComponent } from "../../ecs/components/game";
import { nowWorld } from "../state/nowWorld";
import { runStep } from "./effectClasses";
import { FunCallRecord } from "./FunCallRecord";
import { ParseFun } from "./text";

export class FunctionBinder {
  static funUUid = 0;
  static readonly ParseFun = ParseFun;

  /** Null when no game is there to keep it; then nothing happens. */
  static AddFunToTarget(funName: string, target: string, funStr: string, eventuuId = -1) {
    const world = nowWorld();
    const component = world?.GetSingleComponent(FunctionComponent);
    if (!component) return null;
    const call = FunCallRecord.of(funName, funStr, { callUuid: FunctionBinder.funUUid++, target, eventuuId });
    runStep("Init", world, call);
    component.funList.push(call);
    runStep("FunctionDo", world, call, TimeMgr.FixedTimeDelta);
    return component;
  }
}
