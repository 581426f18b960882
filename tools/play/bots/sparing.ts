/** A bot that answers like the average one, but keeps supplies: it declines every second drink and meal. */
import { nextRandom } from "../../../src/rules/run/now";
import type { Bot } from "../Bot";
import { average } from "./average";

export const sparing: Bot = {
  ...average,
  choose(choice) {
    const keep = choice.choices.findIndex(({ title }) => title === "留到明天");
    return keep >= 0 && nextRandom() < 0.5 ? keep : average.choose(choice);
  },
  use: (pick) => (nextRandom() < 0.5 ? "" : average.use(pick)),
};
