/** Gives the effects that go on their turn at each day's end. */
import { SystemBase } from "../../ecs/SystemBase";
import { effects } from "../../rules/effects/registered";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { guarded } from "./guarded";

export class FunctionSystem extends SystemBase {
  override systemName = "FunctionSystem";

  override Init() {
    FunctionMgr.Register(effects);
  }
  override FixedUpdate() {
    guarded((run) => run.endLastingEffects());
  }
}
