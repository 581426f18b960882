/** Variants of a text are dealt like cards: in a run none comes again before all were told, and never twice in a row. */
import { StringHash } from "../../core/crypto/StringHash";
import { tables } from "../data";
import { chance, nowRun } from "../run/now";
import type { EventRecord } from "../state/records";

/** `key` tells the decks apart. At home nobody remembers what was told. */
export function dealt<T>(key: string, variants: readonly T[]): T | undefined {
  if (variants.length < 2) return variants[0];
  const told = nowRun()?.main.toldVariants ?? {};
  const known = told[key] ?? [];
  const all = [...variants.keys()];
  const fresh = all.filter((i) => !known.includes(i));
  const last = known[known.length - 1];
  const deck = fresh.length > 0 ? fresh : all.filter((i) => i !== last);
  const drawn = deck[Math.floor(deck.length * chance())];
  told[key] = fresh.length > 0 ? [...known, drawn] : [drawn];
  return variants[drawn];
}

/** Of a text of the tables; one that nobody wrote yet shows its id. */
export const textOf = (id: string) => dealt(id, tables().infoStr.GetRowsById(id))?.Info ?? id;

const AGAIN = "[again]";
/** "how it was told first[again]how it is told whenever it comes back" */
export function retold(text: string, { id, uuid }: EventRecord) {
  if (!text.includes(AGAIN)) return text;
  const [first, later] = text.split(AGAIN);
  const before = Object.values(nowRun()?.main.dayEvents ?? {}).flat();
  return before.some((event) => event.id === id && event.uuid !== uuid) ? later : first;
}

/** "one[or]another" */
export function alternative(text: string) {
  const variants = text.split("[or]");
  return variants.length === 1 ? text : (dealt(StringHash.Get(text).toString(36), variants) ?? "");
}
