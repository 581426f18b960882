/** The morning after somebody has died: nobody jokes. What else happened is only told by the things that it brought. */
import { theRun } from "../run/now";
import type { EventRecord } from "../state/records";
import { EventTextFormatter } from "../text/EventTextFormatter";
import { textOf } from "../text/variants";
import { EventId } from "../words";
import { lineOf, type Told, thingsOf } from "./told";

/** From this level on an event is part of it. */
const OF_FAREWELL = 8;

export const isMourning = (events: readonly EventRecord[]) =>
  events.some(({ id }) => id.includes(EventId.Status_Dead));

export function quietLines(told: readonly Told[]) {
  const farewells = told.filter(({ row }) => row.DiaryLevel >= OF_FAREWELL);
  const others = told.filter(({ row }) => row.DiaryLevel < OF_FAREWELL).map(({ event }) => event);
  const isReturn = ({ id }: EventRecord) => id === EventId.OutSideDeal;
  const back = others.filter(isReturn).filter(({ target }) => theRun().unit(target)?.isDead === 0);
  const things = thingsOf(others.filter((event) => !isReturn(event)));
  return [
    ...farewells.map((one) => lineOf(one)),
    ...back.map(({ target }) => EventTextFormatter.GetInfoByTarget(textOf("Quiet_Back"), target)),
    ...(things ? [textOf("Quiet_Things") + things] : []),
  ];
}
