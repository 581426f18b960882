/** Events as the diary tells them: the answer that was applied, and the gained and lost items. */
import { ChooseType, EventType } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { tables } from "../data";
import { theRun } from "../run/now";
import type { EventRecord } from "../state/records";
import { EventTextFormatter } from "../text/EventTextFormatter";

/** An event with the answer that was applied. Events whose answer has no text aren't told. */
export interface ToldEvent {
  event: EventRecord;
  row: EventRow;
  answer: EventRow;
}

export function toldEvents(events: readonly EventRecord[]) {
  return events.flatMap((event): ToldEvent[] => {
    const card = tables().event.GetEventCard(event.id);
    const answer = card?.GetChooseByID(event.choose);
    return card && answer?.Info ? [{ event, row: card.eventData, answer }] : [];
  });
}

export function diaryLineOf({ event, row, answer }: ToldEvent) {
  const { GetEventStr, AddBold, AutoAddCharIcon } = EventTextFormatter;
  const isIntroduced =
    row.Type === EventType.Adventure &&
    row.ChooseType !== ChooseType.Single &&
    theRun().unit(event.target)?.isDead === 0;
  // Events that continue another one have no introduction.
  const start = isIntroduced ? GetEventStr(row.Info, event, false) : "";
  const text = (start && `${start}，`) + GetEventStr(answer.Info, event);
  return AutoAddCharIcon(AddBold(text, answer.Color), event, answer.ShowCharIcon);
}
