/**
 * `Ware(Can-1)`, `Ware(Tag_Food+2)`: adds or removes items of the camp's store. Gained items wait until the player stores
 * them.
 */
import { GameLog } from "../../core/log/GameLog";
import { tables } from "../data";
import { pickRandom, theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";
import { findableExceptHeld, isHeldArtifact, moveItems, removeOne, tagOf } from "./items";

export const storedItems = () => theRun().main.ware.items;
export const storedIds = () => storedItems().map(({ id }) => id);

/** Id of the item that the word stands for; null if it isn't available. */
function ResolveItemWord(word: string) {
  const held = storedIds();
  const tag = tagOf(word);
  const id = tag === null ? word : pickRandom(findableExceptHeld(tag, held));
  if (id === undefined) GameLog.Warn("无法获得更多的神器");
  else if (isHeldArtifact(id, held)) GameLog.Warn(`${id}数量已到达上限`);
  else return id;
  return null;
}

function AddOneItem(word: string) {
  const id = ResolveItemWord(word);
  if (id === null) return null;
  if (!tables().item.HasKey(id)) {
    GameLog.Warn(`没有这个物品：${id}`);
    return null;
  }
  theRun().main.newItem.push(id);
  return id;
}

export const WareFunctionHandler = {
  ...effect(Call.Ware, (call) =>
    moveItems(call, call.funStr, {
      "-": (word) => () => removeOne(storedItems(), word),
      "+": (word) => () => AddOneItem(word),
    }),
  ),
  ResolveItemWord,
  AddOneItem,
};
