/** The hours of a day on an island: a story that belongs to the evening waits for it, so that no day runs backwards. */
import type { EventRow } from "../../data/tables/rows";
import { theRun } from "../run/now";
import { Hour, RunKey } from "../words";

const order: readonly string[] = [Hour.Day, Hour.Dusk, Hour.Night];
/** Stories have theirs among their tags; whatever has none comes at any time. */
export const hourOf = ({ Tags }: EventRow) => Math.max(0, ...Tags.map((tag) => order.indexOf(tag)));
const hourNow = () => Math.max(0, order.indexOf(String(theRun().main.sp[RunKey.Hour])));

export const isTooEarly = (row: EventRow) => hourOf(row) > 0 && hourNow() === 0;

/** With a story of the night the night has come. */
export function bringsItsHour(row: EventRow) {
  if (hourNow() > 0 && hourOf(row) > hourNow()) theRun().main.sp[RunKey.Hour] = order[hourOf(row)];
}
