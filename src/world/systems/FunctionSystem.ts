/** Runs the run's lasting effects at the end of each day. */
import { SystemBase } from "../../ecs/SystemBase";
import { effects } from "../../rules/effects/registered";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { runSafely } from "./runSafely";

export class FunctionSystem extends SystemBase {
  override systemName = "FunctionSystem";

  override Init() {
    FunctionMgr.Register(effects);
  }
  override FixedUpdate() {
    runSafely((run) => run.updateLastingEffects());
  }
}
