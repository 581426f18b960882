/** Functions that many effects share: applying changes such as `Mood+1`, repeating them, and noting their result. */
import { EventQueue } from "../events/EventQueue";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";

export type Change = "=" | "+" | "-";

/** Tables use numbers here. Adding a text to a number results in a text. */
export function applyChange(sign: Change, now: unknown, by: unknown): unknown {
  if (sign === "=") return by;
  return sign === "+" ? (now as number) + (by as number) : (now as number) - (by as number);
}

/** Splits off the target before the first ",", unless that comma belongs to a value such as `Random(1,3)`. */
export function splitTarget(text: string): { who?: string; changes: string } {
  const [first, ...rest] = text.split(",");
  const isWhole = first.split("(").length === first.split(")").length;
  return rest.length > 0 && isWhole ? { who: first, changes: rest.join(",") } : { changes: text };
}

/** The value of `${Sp(Day)}` for "Sp" and "Day". */
export const readValue = (name: string, key: string) => ConditionMgr.GetDynamicValue(`\${${name}(${key})}`);

/** Runs `step` `count` times; 2.5 counts as 3, and anything that isn't a number as 0. */
export function repeat(count: unknown, step: () => void) {
  for (let i = 0; i < Number(count); i++) step();
}

/** The event whose text contains the call. */
export const eventOf = ({ eventuuId }: FunCallRecord) => EventQueue.GetEventByUUid(eventuuId);

/** Lists in which the event notes gained and lost items for its text. Without an event the lists are discarded. */
export function itemNotesOf(call: FunCallRecord): Record<"gained" | "lost", string[]> {
  const event = eventOf(call);
  return { gained: event?.addItemIDList ?? [], lost: event?.lostItemIDList ?? [] };
}
