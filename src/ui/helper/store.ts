/** Things that the player keeps between runs. */
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { Call } from "../../rules/words";

export const store = {
  GetItemCount: (item: string) => Number(ConditionMgr.GetDynamicValue(`\${${Call.Spoils}(${item})}`)),
  ConsumeSpoils(item: string, count: number) {
    RunHelper.Fun_Spoils(`${item}-${count}`);
  },
};
