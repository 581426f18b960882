/** How effects find, give and take things. Where an item's id could stand, "Tag_Food" is one of that kind. */

import { GameLog } from "../../core/log/GameLog";
import { draw } from "../../core/random/draw";
import type { GridItemRecord } from "../../core/vocabulary/records";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";
import { splitAtEach } from "../language/text";
import { anyOf, chance } from "../run/now";
import { Id, ItemTag, StatKey, Tag } from "../words";
import { notesOf, times } from "./changing";

/** Null for an id. */
export const tagOf = (word: string) => (word.startsWith(Tag) ? word.slice(Tag.length) : null);

const isArtifact = (id: string) => tables().item.GetByKey(id)?.Tags.includes(ItemTag.Artifact) ?? false;

/** All things of a kind that the player knows and that may turn up now. */
export function findable(tag: string) {
  const { item } = tables();
  return item
    .GetIDListByTags([tag], true)
    .filter((id) => Number(StatGlobalCondition.GetStatGlobal(StatKey.Unlock_Item_ + id)) > 0)
    .filter((id) => ConditionMgr.IsOK(item.GetByKey(id)?.DropConditions ?? ""));
}

/** Nobody has an artifact twice: those that are held are left out. */
export const findableBeside = (tag: string, held: readonly string[]) =>
  findable(tag).filter((id) => tag !== ItemTag.Artifact || !held.includes(id));

export const isHeldArtifact = (id: string, held: readonly string[]) => held.includes(id) && isArtifact(id);

/** One of these ids, by how often things turn up or are sold; the first one when none ever does. */
export const drawItem = (ids: readonly string[], weight: "DropWeight" | "SellWeight") =>
  draw(ids, (id) => tables().item.GetByKey(id)?.[weight] ?? 0, chance) ?? ids[0];

/** What a text gives each time, drawn once by how often things turn up. Null when nothing is left to find. */
export function drawnByWeight(
  word: string,
  held: readonly string[],
  find: (tag: string) => string[] = (tag) => findableBeside(tag, held),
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

/** Takes one out of a store, the last one first. What is occupied stays. */
export function takeFrom(items: GridItemRecord[], word: string) {
  const free = items.filter(({ state }) => state === 1);
  const wanted = oneOf(
    free.map(({ id }) => id),
    word,
  );
  const last = free.findLast(({ id }) => id === wanted);
  return last ? items.splice(items.indexOf(last), 1)[0].id : null;
}

/** Which of these is meant. */
export function oneOf(ids: readonly string[], word: string) {
  const tag = tagOf(word);
  if (tag === null) return word;
  const fitting = tables().item.GetIDListByTags([tag]);
  return anyOf(ids.filter((id) => fitting.includes(id)));
}

/** One more, or one less; the id of what it was, or null when it couldn't be. */
type Step = () => string | null;

/** Does what a text such as `Can-1` says, so many times, and notes it on the event. */
export function moveItems(
  call: FunCallRecord,
  text: string,
  steps: Record<"-" | "+", (word: string) => Step>,
) {
  const { gained, lost } = notesOf(call);
  for (const { sign, key, value } of splitAtEach(text, ["-", "+"])) {
    const step = steps[sign](key);
    times(ConditionMgr.GetDynamicValue(value), () => {
      const id = step();
      if (id) (sign === "+" ? gained : lost).push(id);
    });
  }
}
