/** Removes old events from a run, so that its save doesn't grow every day. */
import type { Run } from "./Run";

/** Number of past days whose events the diary may still need, besides the days that it has skipped so far. */
const RECENT_DAYS = 3;

/** Removes events of older days, except those that a lasting effect or a pending event refers to. */
export function forgetOldEvents({ main, calls }: Run) {
  const oldest = Math.min(main.day - RECENT_DAYS, ...main.skipDay.map((day) => day - 1));
  const coming = [...main.pendingEvents, ...main.willAddEndEvent];
  const wanted = new Set([
    ...calls.funList.map(({ eventuuId }) => eventuuId),
    ...coming.map(({ parentuuid }) => parentuuid),
  ]);
  for (const [day, events] of Object.entries(main.dayEvents)) {
    if (Number(day) >= oldest) continue;
    const left = events.filter(({ uuid }) => wanted.has(uuid));
    if (left.length > 0) main.dayEvents[day] = left;
    else delete main.dayEvents[day];
  }
}
