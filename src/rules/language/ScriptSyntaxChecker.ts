/** Checks texts of the rule language without running them, and logs mistakes. */
import { GameLog } from "../../core/log/GameLog";
import { ConditionMgr } from "./ConditionMgr";
import { effectClasses } from "./effectClasses";
import { ParseFun } from "./text";

export class ScriptSyntaxChecker {
  static Check_ConditionText(text: string) {
    return text.split(/&&|\|\|/).every(ScriptSyntaxChecker.checkAtom);
  }
  private static checkAtom(atom: string) {
    if (atom === "") return true;
    return ScriptSyntaxChecker.Check_Brackets(atom) && ScriptSyntaxChecker.Check_Con_Semantics(atom);
  }

  static Check_Fun(text: string) {
    return text.split(";").every(ScriptSyntaxChecker.checkCall);
  }
  private static checkCall(call: string) {
    if (call === "") return true;
    return ScriptSyntaxChecker.Check_Brackets(call) && ScriptSyntaxChecker.Check_FunctionCall(call);
  }

  /** Checks that there are as many opening as closing brackets, but not their order. */
  static Check_Brackets(text: string) {
    const count = (bracket: string) => text.split(bracket).length;
    const wrong = ["()", "[]", "{}"].find(([open, close]) => count(open) !== count(close));
    if (wrong) GameLog.Warn(`${wrong}不匹配 | ${text}`);
    return !wrong;
  }

  static Check_Con_Semantics(atom: string) {
    return check("条件", atom, ConditionMgr.ConditionClass);
  }
  static Check_FunctionCall(call: string) {
    return check("效果", call, effectClasses);
  }
}

interface Checked {
  Check?(argument: string): boolean;
}
function check(kind: string, text: string, known: ReadonlyMap<string, Checked>) {
  const [name, argument] = ParseFun(text);
  const word = known.get(name);
  if (!word) GameLog.Warn(`没有名为“${name}”的${kind} | ${text}`);
  return word !== undefined && (word.Check?.(argument) ?? true);
}
