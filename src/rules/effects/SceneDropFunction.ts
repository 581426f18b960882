/** `SceneCollections(Wood+2)`, `SceneCollections(Clear)`: changes the items that lie about the island to be found. */
import { GameLog } from "../../core/log/GameLog";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtFirst } from "../language/text";
import { theRun } from "../run/now";
import { Call, Clear, ItemTag } from "../words";
import { effect } from "./effect";
import { drawItem, findable, tagOf } from "./items";

/** Resolves a word to an item and its number. For a tag one random item is drawn; of an artifact there is only one. */
function dropOf(word: string, count: number) {
  const tag = tagOf(word);
  if (tag === null) return { id: word, count };
  const found = findable(tag);
  GameLog.Log("可掉落物品", found);
  if (found.length === 0) return { id: word, count: 0 };
  const id = drawItem(found, "DropWeight");
  const isArtifact = tables().item.GetByKey(id)?.Tags.includes(ItemTag.Artifact);
  return { id, count: isArtifact ? 1 : count };
}

export const SceneDropFunction = effect(
  Call.SceneCollections,
  ({ funStr }) => {
    const { main } = theRun();
    if (funStr.includes(Clear)) main.sceneCollection = [];
    const parts = splitAtFirst(funStr, ["+"]);
    if (!parts) return;
    const { id, count } = dropOf(parts.key, Number(ConditionMgr.GetDynamicValue(parts.value)));
    if (count > 0) main.sceneCollection.push(`${id}+${count}`);
  },
  { debug: false },
);
