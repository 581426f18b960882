/** `Item(ID=Banana2)`: turns the item that the text is about into another one. It must be in the store. */
import { splitAtFirst } from "../language/text";
import { Call } from "../words";
import { effect } from "./effect";
import { storedItems } from "./WareFunctionHandler";

export const ItemFunction = effect(
  Call.Item,
  ({ funStr, target }) => {
    const parts = splitAtFirst(funStr, ["="]);
    const item = storedItems().find(({ id }) => id === target);
    if (item && parts?.key === "ID") item.id = parts.value;
  },
  { debug: false },
);
