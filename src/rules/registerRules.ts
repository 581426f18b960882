/** Teaches the game all words of the rule language; each way home does it anew. */
import { conditions } from "./conditions/registered";
import { effects } from "./effects/registered";
import { ConditionMgr } from "./language/ConditionMgr";
import { FunctionMgr } from "./language/FunctionMgr";

export function registerRules() {
  ConditionMgr.Register(conditions);
  FunctionMgr.Register(effects);
}
