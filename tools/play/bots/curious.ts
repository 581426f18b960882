/** A bot that tries everything: it gives the answer that it has given least often in all of its runs. */
import { RunHelper } from "../../../src/rules/RunHelper";
import type { Bot } from "../Bot";
import { careful } from "./careful";

/** Questions that are always answered carefully. */
const answeredCarefully = new Set(["Daily_GoOut", "CureDeal"]);

/** Creates a bot that has tried nothing yet. */
export function curious(): Bot {
  const timesGiven = new Map<string, number>();
  return {
    ...careful,
    choose(choice) {
      const id = RunHelper.GetNowEvent()?.id ?? "";
      if (answeredCarefully.has(id)) return careful.choose(choice);
      const open = [...choice.choices.keys()].filter((i) => choice.choices[i].isReady);
      const timesOf = (i: number) => timesGiven.get(`${id} ${choice.choices[i].title}`) ?? 0;
      const [next = 0] = open.sort((a, b) => timesOf(a) - timesOf(b));
      timesGiven.set(`${id} ${choice.choices[next]?.title}`, timesOf(next) + 1);
      return next;
    },
  };
}
