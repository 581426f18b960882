/** The event that asks the player for a decision now, as far as the scene shows it. */
import { ChooseType } from "../../core/vocabulary/events";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { DealState } from "../../rules/state/EventDealComponent";
import { EventTag } from "../../rules/words";

const decisionEvents: string[] = [ChooseType.Single, ChooseType.UseItem];

/** Null while the player has nothing to decide. */
export function storyNow() {
  const event = RunHelper.GetNowEvent();
  const isAsked = RunHelper.isOpenDeal && RunHelper.GetEventDealCom()?.state === DealState.waiting;
  if (!event || !isAsked) return null;
  const row = tables().event.GetEventCard(event.id)?.eventData;
  if (!row || !decisionEvents.includes(row.ChooseType)) return null;
  const who = RunHelper.GetUnit(event.target);
  return {
    /** Name of the picture of what the story is about; "" for stories without one. */
    subject: row.ChooseIcon,
    /** The survivor to whom it happens, if he is on an outing. */
    traveller: who?.isOutside === 1 ? who : null,
    /** Whether it is dark at the place of the event. */
    isDark: row.Tags.includes(EventTag.Dark),
  };
}
