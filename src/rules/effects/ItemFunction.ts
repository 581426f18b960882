/** A thing in the store becomes another one: `Item(ID=Banana2)`, for the thing that the text is about. */
import { splitAtFirst } from "../language/text";
import { RunHelper } from "../RunHelper";
import { Call } from "../words";
import { effect } from "./effect";

export const ItemFunction = effect(
  Call.Item,
  ({ funStr, target }) => {
    const parts = splitAtFirst(funStr, ["="]);
    const item = RunHelper.GetBagItemByID(target);
    if (item && parts?.key === "ID") item.id = parts.value;
  },
  { debug: false },
);
