/** Reports that testers can write to the console. */
import { GameLog } from "../../core/log/GameLog";
import { tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { ScriptSyntaxChecker } from "../../rules/language/ScriptSyntaxChecker";

/** Matches values that are worked out when a rule text is used, such as "${Sp(Day)}". */
const dynamicValues = /\$\{[^}]*\}/g;
/** Checks a rule text. Its dynamic values are checked by themselves, and count as numbers in the rest of the text. */
const isValid = (check: (text: string) => boolean, text: string) =>
  (text.match(dynamicValues) ?? []).every((value) => ConditionMgr.CheckDynamicValue(value)) &&
  check(text.replace(dynamicValues, "1"));

/** Logs every event whose rule texts have a mistake, and returns the number of such events. */
export function checkEvents() {
  const { Check_ConditionText, Check_Fun } = ScriptSyntaxChecker;
  let event = "";
  let count = 0;
  for (const { ID, Name, ChoiceID, Conditions, Fun, DayEndFun } of tables().event.GetDatas()) {
    if (Name) event = ID; // rows without a name are the answers of the event before them
    const checks = [
      isValid(Check_ConditionText, Conditions),
      isValid(Check_Fun, Fun),
      isValid(Check_Fun, DayEndFun),
    ];
    if (checks.every(Boolean)) continue;
    count++;
    GameLog.Erro("事件有错", event, ChoiceID);
  }
  return count;
}

/** How each survivor wears each hat, as lines for a spreadsheet: hat and survivor, survivor, hat, and the hat's `Args`. */
export function hatLines() {
  return tables()
    .skin.GetDatas()
    .map(({ ID, Hero, Args }) => {
      const slot = ID.slice(Hero.length + 1);
      return [`${slot}_${Hero}`, Hero, slot, Args].join("\t");
    });
}
