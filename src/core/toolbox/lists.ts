/** Looking into lists, and changing them. */
import { GameLog } from "../log/GameLog";

/** Tables and saves mix numbers with their texts: 1 is in ["1"]. */
export function List_own_key(list: readonly unknown[], value: unknown) {
  // biome-ignore lint/suspicious/noDoubleEquals: it is meant
  return list.some((element) => element == value);
}

/** Takes out the element at that place, if there is one. */
export function List_DestopIndex(list: unknown[], index: number) {
  if (index >= 0) list.splice(index, 1);
}

/** From the largest to the smallest, in the list itself. */
export function ListSortDown(list: number[] | null | undefined) {
  return list?.length ? list.sort((a, b) => b - a) : null;
}

/** The values of an enumeration. */
export const EnumTransitionList = <T>(enumeration: Record<string, T>) => Object.values(enumeration);

export const AddValueLimit = (a: number, b: number, max: number) => Math.min(a + b, max);

/** Tells a list or a record member by member. */
export function LogObject(object: object) {
  for (const [key, value] of Object.entries(object)) GameLog.Log(key, value);
}
