/** How the rule language compares: "5" is 5, and "" is 0. Nothing else in the game compares like this. */

import { splitterAt } from "./text";

/** The signs in the two orders in which conditions look for them. */
export const unequalFirst = ["!=", "==", ">=", "<=", ">", "<", "="] as const;
export const orderFirst = [">=", "<=", ">", "<", "!=", "==", "="] as const;
export type Sign = (typeof unequalFirst)[number];
/** "Day>3", as most conditions read it. */
export const splitComparison = splitterAt(unequalFirst);

const isSame = (a: unknown, b: unknown) => {
  // biome-ignore lint/suspicious/noDoubleEquals: tables write numbers as texts
  return a == b;
};
/** Two texts by their letters, else by number; a text that is no number is neither more nor less than any. */
const tests: Record<Sign, (a: never, b: never) => boolean> = {
  "!=": (a, b) => !isSame(a, b),
  "==": isSame,
  "=": isSame,
  ">=": (a, b) => a >= b,
  "<=": (a, b) => a <= b,
  ">": (a, b) => a > b,
  "<": (a, b) => a < b,
};

/** Lists count as their elements with "," between them. */
const plain = (value: unknown) => (value !== null && typeof value === "object" ? String(value) : value);

/** What isn't there equals nothing, not even another such thing. */
export function compare(sign: Sign, a: unknown, b: unknown) {
  if (a === undefined || a === null || b === undefined || b === null) return sign === "!=";
  return tests[sign](plain(a) as never, plain(b) as never);
}
