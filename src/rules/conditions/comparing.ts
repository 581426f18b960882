/** What most conditions do: compare what is kept under a key with the value that the text gives. */

import { ConditionMgr } from "../language/ConditionMgr";
import { compare, type Sign } from "../language/compare";
import { splitAtFirst } from "../language/text";
import { nowRun } from "../run/now";

type Read = (key: string) => unknown;

export function holds(argument: string, signs: readonly Sign[], read: Read) {
  const parts = splitAtFirst(argument, signs);
  return parts !== null && compare(parts.sign, read(parts.key), ConditionMgr.GetDynamicValue(parts.value));
}

export const comparing = <Name extends string>(Name: Name, signs: readonly Sign[], read: Read) => ({
  Name,
  Matching: (_name: string, argument: string) => holds(argument, signs, read),
});

/** For what belongs to a run: nothing holds without a game, not even "nothing there". */
export const comparingInGame = <Name extends string>(Name: Name, signs: readonly Sign[], read: Read) => ({
  Name,
  Matching: (_name: string, argument: string) => nowRun() !== null && holds(argument, signs, read),
});
