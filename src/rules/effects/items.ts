/**
 * Functions for effects that find, add and remove items. A word is an item's id, or a tag such as "Tag_Food" for any item
 * of that kind.
 */
import { GameLog } from "../../core/log/GameLog";
import { drawWeighted } from "../../core/random/drawWeighted";
import type { GridItemRecord } from "../../core/vocabulary/records";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";
import { splitAtEach } from "../language/text";
import { nextRandom, pickRandom } from "../run/now";
import { Id, ItemTag, StatKey, Tag } from "../words";
import { itemNotesOf, repeat } from "./changing";

/** The tag that the word names; null if the word is an id. */
export const tagOf = (word: string) => (word.startsWith(Tag) ? word.slice(Tag.length) : null);

const isArtifact = (id: string) => tables().item.GetByKey(id)?.Tags.includes(ItemTag.Artifact) ?? false;

/** All items with this tag that the player has unlocked and whose conditions hold. */
export function findable(tag: string) {
  const { item } = tables();
  return item
    .GetIDListByTags([tag], true)
    .filter((id) => Number(StatGlobalCondition.GetStatGlobal(StatKey.Unlock_Item_ + id)) > 0)
    .filter((id) => ConditionMgr.IsOK(item.GetByKey(id)?.DropConditions ?? ""));
}

/** Like `findable`, but without artifacts that are held already, since nobody can have one twice. */
export const findableExceptHeld = (tag: string, held: readonly string[]) =>
  findable(tag).filter((id) => tag !== ItemTag.Artifact || !held.includes(id));

export const isHeldArtifact = (id: string, held: readonly string[]) => held.includes(id) && isArtifact(id);

/** Draws one of the ids, by the weight of finding or selling it. The first one if all weights are 0. */
export const drawItem = (ids: readonly string[], weight: "DropWeight" | "SellWeight") =>
  drawWeighted(ids, (id) => tables().item.GetByKey(id)?.[weight] ?? 0, nextRandom) ?? ids[0];

/** Id of the item that a word adds. A tag is resolved once, to a random item. Null if nothing can be found. */
export function drawGain(
  word: string,
  held: readonly string[],
  find: (tag: string) => string[] = (tag) => findableExceptHeld(tag, held),
) {
  const tag = tagOf(word);
  const found = tag === null ? [word] : find(tag);
  if (found.length === 0) {
    GameLog.Warn("无法获得更多的神器", word);
    return null;
  }
  const id = tag === null ? word : drawItem(found, "DropWeight");
  if (!isHeldArtifact(id, held)) return id;
  GameLog.Warn(`${id}神器数量已到达上限`);
  return Id.Can;
}

/** Removes the last matching item from a store and returns its id. Occupied items stay. */
export function removeOne(items: GridItemRecord[], word: string) {
  const free = items.filter(({ state }) => state === 1);
  const wanted = pickMatching(
    free.map(({ id }) => id),
    word,
  );
  const last = free.findLast(({ id }) => id === wanted);
  return last ? items.splice(items.indexOf(last), 1)[0].id : null;
}

/** The id that the word means: for a tag, a random item of the list that has it. */
export function pickMatching(ids: readonly string[], word: string) {
  const tag = tagOf(word);
  if (tag === null) return word;
  const fitting = tables().item.GetIDListByTags([tag]);
  return pickRandom(ids.filter((id) => fitting.includes(id)));
}

/** Adds or removes one item. Returns its id, or null if that wasn't possible. */
type MoveItem = () => string | null;

/** Runs a change such as `Can-1` for each item, and notes the items on the event. */
export function moveItems(
  call: FunCallRecord,
  text: string,
  steps: Record<"-" | "+", (word: string) => MoveItem>,
) {
  const { gained, lost } = itemNotesOf(call);
  for (const { sign, key, value } of splitAtEach(text, ["-", "+"])) {
    const step = steps[sign](key);
    repeat(ConditionMgr.GetDynamicValue(value), () => {
      const id = step();
      if (id) (sign === "+" ? gained : lost).push(id);
    });
  }
}
