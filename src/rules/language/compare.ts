/** Comparison in the rule language, where "5" equals 5 and "" equals 0. Other code must not compare like this. */
import { memoizedSplitter } from "./text";

/** Comparison signs, in the two orders in which conditions search for them. */
export const unequalFirst = ["!=", "==", ">=", "<=", ">", "<", "="] as const;
export const orderFirst = [">=", "<=", ">", "<", "!=", "==", "="] as const;
export type Sign = (typeof unequalFirst)[number];
/** Splits a comparison such as "Day>3", in the way most conditions do. */
export const splitComparison = memoizedSplitter(unequalFirst);

const isSame = (a: unknown, b: unknown) => {
  // biome-ignore lint/suspicious/noDoubleEquals: tables write numbers as texts
  return a == b;
};
/**
 * Two texts are compared alphabetically, everything else as numbers. A text that isn't a number is neither more nor less
 * than a number.
 */
const tests: Record<Sign, (a: never, b: never) => boolean> = {
  "!=": (a, b) => !isSame(a, b),
  "==": isSame,
  "=": isSame,
  ">=": (a, b) => a >= b,
  "<=": (a, b) => a <= b,
  ">": (a, b) => a > b,
  "<": (a, b) => a < b,
};

/** Lists are compared as texts, with "," between their elements. */
const plain = (value: unknown) => (value !== null && typeof value === "object" ? String(value) : value);

/** A missing value equals nothing, not even another missing value. */
export function compare(sign: Sign, a: unknown, b: unknown) {
  if (a === undefined || a === null || b === undefined || b === null) return sign === "!=";
  return tests[sign](plain(a) as never, plain(b) as never);
}
