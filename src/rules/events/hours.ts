/** Hours of a day on the island. Events of the evening wait for the evening, so that time never runs backwards. */
import type { EventRow } from "../../data/tables/rows";
import { theRun } from "../run/now";
import { Hour, RunKey } from "../words";

const HOURS: readonly string[] = [Hour.Day, Hour.Dusk, Hour.Night];
/** Index of the event's hour in `HOURS`, from its tags. Events without such a tag can come at any hour. */
export const hourOf = ({ Tags }: EventRow) => Math.max(0, ...Tags.map((tag) => HOURS.indexOf(tag)));
const currentHour = () => Math.max(0, HOURS.indexOf(String(theRun().main.sp[RunKey.Hour])));

export const isTooEarly = (row: EventRow) => hourOf(row) > 0 && currentHour() === 0;

/** An event of the night that comes in the evening makes it night. */
export function advanceHour(row: EventRow) {
  if (currentHour() > 0 && hourOf(row) > currentHour()) theRun().main.sp[RunKey.Hour] = HOURS[hourOf(row)];
}
