/** Time windows in which time counts several times, or costs nothing. */

export const MINUTE_MS = 60_000;

/** `start` is in ms since 1970, and `length` in ms. */
export interface TimeWindow {
  start: number;
  length: number;
}

export const isWithin = ({ start, length }: TimeWindow, at: number) => at >= start && at < start + length;
/** Remaining time of the window; 0 when it is over. */
export const remainingMs = ({ start, length }: TimeWindow, at: number) => Math.max(0, start + length - at);

/** Time between two moments in ms, where the time within the window counts `times` as much. */
export function weightedMs(from: number, to: number, { start, length }: TimeWindow, times: number) {
  if (to <= from) return 0;
  const within = Math.max(0, Math.min(to, start + length) - Math.max(from, start));
  return to - from + within * (times - 1);
}
