/** What testers have written to the console. */
import { GameLog } from "../../core/log/GameLog";
import { tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { ScriptSyntaxChecker } from "../../rules/language/ScriptSyntaxChecker";

/** "${Sp(Day)}" */
const worked = /\$\{[^}]*\}/g;
/** A value that is worked out may stand where the rules want a number: it is one by then. */
const isGood = (check: (text: string) => boolean, text: string) =>
  (text.match(worked) ?? []).every((value) => ConditionMgr.CheckDynamicValue(value)) &&
  check(text.replace(worked, "1"));

/** Every event whose rule texts have a mistake; how many there are. */
export function checkEvents() {
  const { Check_ConditionText, Check_Fun } = ScriptSyntaxChecker;
  let event = "";
  let count = 0;
  for (const { ID, Name, ChoiceID, Conditions, Fun, DayEndFun } of tables().event.GetDatas()) {
    if (Name) event = ID; // its answers follow it, and have none
    const isWhole = [
      isGood(Check_ConditionText, Conditions),
      isGood(Check_Fun, Fun),
      isGood(Check_Fun, DayEndFun),
    ];
    if (isWhole.every(Boolean)) continue;
    count++;
    GameLog.Erro("事件有错", event, ChoiceID);
  }
  return count;
}

/** How each hat is worn, for a spreadsheet: hat and guest, guest, hat, and the three ways. */
export function hatLines() {
  return tables()
    .skin.GetDatas()
    .map(({ ID, Hero, Args }) => {
      const slot = ID.slice(Hero.length + 1);
      return [`${slot}_${Hero}`, Hero, slot, Args].join("\t");
    });
}
