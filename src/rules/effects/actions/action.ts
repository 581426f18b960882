/** What the actions of `CustomEvent` have in common. */
import type { EcsWorld } from "../../../ecs/EcsWorld";
import type { FunCallRecord } from "../../language/FunCallRecord";
import { FunctionMgr } from "../../language/FunctionMgr";
import { Call } from "../../words";
import { valueIn } from "../changing";

export type Action = (call: FunCallRecord, world: EcsWorld | null) => void;

/** Runs effects, for the sake of an event or of nobody. */
export const run = (effects: string, { target = "", eventuuId = -1 }: Partial<FunCallRecord> = {}) =>
  FunctionMgr.BatchDoFuns(null, effects, target, eventuuId);

/** A value of the run. */
export const sp = (key: string) => valueIn(Call.Sp, key);
/** "" when it was never set. */
export const textIn = (key: string) => String(sp(key) || "");
/** Empty when it is no list. */
export function listIn<Item>(key: string): Item[] {
  const list = sp(key);
  return Array.isArray(list) ? list : [];
}

/** For what may have failed. */
export function note(list: string[], id: string | null) {
  if (id) list.push(id);
}
