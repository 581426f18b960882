/** Wants to have tried everything: of the open answers always the one that was given least, in all runs. */
import { RunHelper } from "../../../src/rules/RunHelper";
import type { Player } from "../Player";
import { careful } from "./careful";

/** These are no experiments. */
const serious = new Set(["Daily_GoOut", "CureDeal"]);

/** Somebody new, who has tried nothing yet. */
export function curious(): Player {
  const tried = new Map<string, number>();
  return {
    ...careful,
    choose(choice) {
      const id = RunHelper.GetNowEvent()?.id ?? "";
      if (serious.has(id)) return careful.choose(choice);
      const open = [...choice.choices.keys()].filter((i) => choice.choices[i].isReady);
      const times = (i: number) => tried.get(`${id} ${choice.choices[i].title}`) ?? 0;
      const [next = 0] = open.sort((a, b) => times(a) - times(b));
      tried.set(`${id} ${choice.choices[next]?.title}`, times(next) + 1);
      return next;
    },
  };
}
