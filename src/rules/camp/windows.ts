/** Spans of time in which something counts more, or less, than usual. */

/** ms */
export const MINUTE = 60_000;

/** ms since 1970, and ms. */
export interface Window {
  start: number;
  length: number;
}

export const isWithin = ({ start, length }: Window, at: number) => at >= start && at < start + length;
/** ms; 0 when it is over. */
export const leftOf = ({ start, length }: Window, at: number) => Math.max(0, start + length - at);

/** ms from one moment to another. Those within the window count so many times. */
export function weigh(from: number, to: number, { start, length }: Window, times: number) {
  if (to <= from) return 0;
  const within = Math.max(0, Math.min(to, start + length) - Math.max(from, start));
  return to - from + within * (times - 1);
}
