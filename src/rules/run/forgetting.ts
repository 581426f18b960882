/** What nobody asks for any more is let go, or each morning's save would be longer than the one before. */
import type { Run } from "./Run";

/** Days that the diary may still tell of, beside those that it has left out so far. */
const RECENT = 3;

/** Of older days only those events stay that a lasting effect, or an event that is still to come, speaks of. */
export function forgetOldEvents({ main, calls }: Run) {
  const oldest = Math.min(main.day - RECENT, ...main.skipDay.map((day) => day - 1));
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
