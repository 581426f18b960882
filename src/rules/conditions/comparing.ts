/** What most conditions do: compare what is kept under a key with the value that the text gives. */

import { ConditionMgr } from "../language/ConditionMgr";
import { compare, type Sign } from "../language/compare";
import { splitterAt } from "../language/text";
import { nowRun } from "../run/now";

type Read = (key: string) => unknown;

export const comparing = <Name extends string>(Name: Name, signs: readonly Sign[], read: Read) => {
  const split = splitterAt(signs);
  return {
    Name,
    Matching(_name: string, argument: string) {
      const parts = split(argument);
      return (
        parts !== null && compare(parts.sign, read(parts.key), ConditionMgr.GetDynamicValue(parts.value))
      );
    },
  };
};

/** For what belongs to a run: nothing holds without a game, not even "nothing there". */
export const comparingInGame = <Name extends string>(Name: Name, signs: readonly Sign[], read: Read) => {
  const { Matching } = comparing(Name, signs, read);
  return {
    Name,
    Matching: (name: string, argument: string) => nowRun() !== null && Matching(name, argument),
  };
};
