/** What testers have written to the console. */
import { GameLog } from "../../core/log/GameLog";
import { tables } from "../../rules/data";
import { ScriptSyntaxChecker } from "../../rules/language/ScriptSyntaxChecker";

/** Every event whose rule texts have a mistake; how many there are. */
export function checkEvents() {
  const { Check_ConditionText, Check_Fun } = ScriptSyntaxChecker;
  const wrong = tables()
    .event.GetDatas()
    .filter(
      ({ Conditions, Fun, DayEndFun }) =>
        ![Check_ConditionText(Conditions), Check_Fun(Fun), Check_Fun(DayEndFun)].every(Boolean),
    );
  for (const { ID, ChoiceID } of wrong) GameLog.Erro("事件有错", ID, ChoiceID);
  return wrong.length;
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
