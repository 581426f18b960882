/** Functions that the actions of `CustomEvent` share. */
import type { EcsWorld } from "../../../ecs/EcsWorld";
import type { FunCallRecord } from "../../language/FunCallRecord";
import { FunctionMgr } from "../../language/FunctionMgr";
import { Call } from "../../words";
import { readValue } from "../changing";

export type Action = (call: FunCallRecord, world: EcsWorld | null) => void;

/** Runs effects; the call may name the event and the target that they belong to. */
export const runEffects = (effects: string, { target = "", eventuuId = -1 }: Partial<FunCallRecord> = {}) =>
  FunctionMgr.BatchDoFuns(null, effects, target, eventuuId);

/** Reads a value of the run. */
export const spValue = (key: string) => readValue(Call.Sp, key);
/** Reads a text; "" if it was never set. */
export const spText = (key: string) => String(spValue(key) || "");
/** Reads a list; empty if the value isn't a list. */
export function spList<Item>(key: string): Item[] {
  const list = spValue(key);
  return Array.isArray(list) ? list : [];
}

/** Adds an item's id to a list, unless the change has failed. */
export function noteItem(list: string[], id: string | null) {
  if (id) list.push(id);
}
