/**
 * `Bag(Water-1)`, `Bag(Tag_Food+2)`: adds or removes items of the camp, including those in the safe box. `Tag_Food+2`
 * adds the same kind of food twice.
 */
import { GameLog } from "../../core/log/GameLog";
import { checkItem } from "../conditions/items";
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtFirst } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";
import { drawGain, moveItems, removeOne } from "./items";
import { storedIds, storedItems, WareFunctionHandler } from "./WareFunctionHandler";

const { AddOneItem } = WareFunctionHandler;

/** Removes an item from the store, or else from the safe box. */
const SubOneItem = (word: string) => removeOne(storedItems(), word) ?? removeOne(theRun().main.safeBox, word);

export const BagFunctionHandler = {
  ...effect(Call.Bag, (call) =>
    moveItems(call, call.funStr, {
      "-": (word) => () => SubOneItem(word),
      "+": (word) => {
        const id = drawGain(word, storedIds());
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
