/** The rules of the ship's days, as ../day/rule has them for islands. */
import { daily as anyDay, dailyForEach as anyDayForEach } from "../day/rule";
import { inSpace } from "./author";

const aboard = (make: typeof anyDay): typeof anyDay =>
  ((id, rule, ...outcomes) => {
    const made = make(id, rule, ...outcomes);
    made.rows[0].Mode = inSpace;
    return made;
  }) as typeof anyDay;

export const daily = aboard(anyDay);
export const dailyForEach = aboard(anyDayForEach);
