/** Creates conditions that compare the value of a key with the value in the text, as most do. */
import { ConditionMgr } from "../language/ConditionMgr";
import { compare, type Sign } from "../language/compare";
import { memoizedSplitter } from "../language/text";
import { nowRun } from "../run/now";

type Read = (key: string) => unknown;

export const valueCondition = <Name extends string>(Name: Name, signs: readonly Sign[], read: Read) => {
  const split = memoizedSplitter(signs);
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

/** Creates a condition on a value of the run. At home it is always false, even when it asks for a missing value. */
export const runValueCondition = <Name extends string>(Name: Name, signs: readonly Sign[], read: Read) => {
  const { Matching } = valueCondition(Name, signs, read);
  return {
    Name,
    Matching: (name: string, argument: string) => nowRun() !== null && Matching(name, argument),
  };
};
