/** What is asked at this moment, as far as it can be seen. */
import { ChooseType } from "../../core/vocabulary/events";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { DealState } from "../../rules/state/EventDealComponent";
import { EventTag } from "../../rules/words";

const asking: string[] = [ChooseType.Single, ChooseType.UseItem];

/** Null while nobody has to decide anything. */
export function storyNow() {
  const event = RunHelper.GetNowEvent();
  const isAsked = RunHelper.isOpenDeal && RunHelper.GetEventDealCom()?.state === DealState.waiting;
  if (!event || !isAsked) return null;
  const row = tables().event.GetEventCard(event.id)?.eventData;
  if (!row || !asking.includes(row.ChooseType)) return null;
  const who = RunHelper.GetUnit(event.target);
  return {
    /** What it is about; none for some. */
    subject: row.ChooseIcon,
    /** To whom it happens, if he is out. */
    traveller: who?.isOutside === 1 ? who : null,
    /** Where he is. */
    isDark: row.Tags.includes(EventTag.Dark),
  };
}
