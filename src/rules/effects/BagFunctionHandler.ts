/** Things of the camp, those in the safe box too: `Bag(Water-1)`, `Bag(Tag_Food+2)`, which is twice the same. */

import { GameLog } from "../../core/log/GameLog";
import { checkItem } from "../conditions/items";
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtFirst } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";
import { drawnByWeight, moveItems, takeFrom } from "./items";
import { storedIds, storedItems, WareFunctionHandler } from "./WareFunctionHandler";

const { AddOneItem } = WareFunctionHandler;

/** From the store, else from the safe box. */
const SubOneItem = (word: string) => takeFrom(storedItems(), word) ?? takeFrom(theRun().main.safeBox, word);

export const BagFunctionHandler = {
  ...effect(Call.Bag, (call) =>
    moveItems(call, call.funStr, {
      "-": (word) => () => SubOneItem(word),
      "+": (word) => {
        const id = drawnByWeight(word, storedIds());
        return () => id && AddOneItem(id);
      },
    }),
  ),
  AddOneItem,
  SubOneItem,

  Check(text: string) {
    const parts = splitAtFirst(text, ["+", "-"]);
    if (!parts) GameLog.Warn(`Fun_Bag 存在未定义符号风险${text}`);
    return (
      parts !== null && checkItem("Fun_Bag", parts.key) && ConditionMgr.CheckDynamicValue(parts.value, true)
    );
  },
};
