/** `daily` and `dailyForEach` of ../day/rule for rules that only run in space. */
import { daily as anyDay, dailyForEach as anyDayForEach } from "../day/rule";
import { inSpace } from "./author";

const onlyInSpace = (make: typeof anyDay): typeof anyDay =>
  ((id, rule, ...outcomes) => {
    const made = make(id, rule, ...outcomes);
    made.rows[0].Mode = inSpace;
    return made;
  }) as typeof anyDay;

export const daily = onlyInSpace(anyDay);
export const dailyForEach = onlyInSpace(anyDayForEach);
