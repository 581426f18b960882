/** Registers all conditions and effects of the rule language. Called on each return to the home screen. */
import { conditions } from "./conditions/registered";
import { effects } from "./effects/registered";
import { ConditionMgr } from "./language/ConditionMgr";
import { FunctionMgr } from "./language/FunctionMgr";

export function registerRules() {
  ConditionMgr.Register(conditions);
  FunctionMgr.Register(effects);
}
