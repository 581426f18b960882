/** What changes such as `Mood+1` have in common, whatever they change. */
import { EventQueue } from "../events/EventQueue";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";

export type Change = "=" | "+" | "-";

/** Tables give numbers. A text added to one makes a text, and nobody mends it. */
export function changed(sign: Change, now: unknown, by: unknown): unknown {
  if (sign === "=") return by;
  return sign === "+" ? (now as number) + (by as number) : (now as number) - (by as number);
}

/** Somebody may stand before the first ",", unless that belongs to a value such as `Random(1,3)`. */
export function parted(text: string): { who?: string; deed: string } {
  const [first, ...rest] = text.split(",");
  const isWhole = first.split("(").length === first.split(")").length;
  return rest.length > 0 && isWhole ? { who: first, deed: rest.join(",") } : { deed: text };
}

/** `${Sp(Day)}` for "Sp" and "Day". */
export const valueIn = (name: string, key: string) => ConditionMgr.GetDynamicValue(`\${${name}(${key})}`);

/** 2.5 times is three times; what is no number, or none at all, is never. */
export function times(count: unknown, step: () => void) {
  for (let i = 0; i < Number(count); i++) step();
}

/** The event whose text made the call. */
export const eventOf = ({ eventuuId }: FunCallRecord) => EventQueue.GetEventByUUid(eventuuId);

/** Where that event notes what it gives and takes, for its text. Without an event nobody reads it. */
export function notesOf(call: FunCallRecord): Record<"gained" | "lost", string[]> {
  const event = eventOf(call);
  return { gained: event?.addItemIDList ?? [], lost: event?.lostItemIDList ?? [] };
}
