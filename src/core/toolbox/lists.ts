/** Helpers for lists and enumerations. */
import { GameLog } from "../log/GameLog";

/** Whether the list contains the value. Numbers equal their texts, since tables and saves mix them: 1 is in ["1"]. */
export function List_own_key(list: readonly unknown[], value: unknown) {
  // biome-ignore lint/suspicious/noDoubleEquals: numbers must equal their texts
  return list.some((element) => element == value);
}

/** Removes the element at an index; does nothing for an index below 0. */
export function List_DestopIndex(list: unknown[], index: number) {
  if (index >= 0) list.splice(index, 1);
}

/** Sorts numbers in place, from the largest to the smallest. */
export function ListSortDown(list: number[] | null | undefined) {
  return list?.length ? list.sort((a, b) => b - a) : null;
}

/** Values of an enumeration. */
export const EnumTransitionList = <T>(enumeration: Record<string, T>) => Object.values(enumeration);

export const AddValueLimit = (a: number, b: number, max: number) => Math.min(a + b, max);

/** Logs a list or a record, one member per line. */
export function LogObject(object: object) {
  for (const [key, value] of Object.entries(object)) GameLog.Log(key, value);
}
