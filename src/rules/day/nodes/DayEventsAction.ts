/** Lines up what comes every day. */
import { GameLog } from "../../../core/log/GameLog";
import { tables } from "../../data";
import { EventQueue } from "../../events/EventQueue";
import { theRun } from "../../run/now";
import type { EventRecord } from "../../state/records";
import { EventId } from "../../words";
import { RuleActionNode } from "../RuleNode";

/** Who needs it most is asked first, since there may not be enough for all. */
const needs = [
  [EventId.WaterDeal, "WaterLevel"],
  [EventId.FoodDeal, "FullLevel"],
] as const;
function sortByNeed(events: EventRecord[]) {
  for (const [meal, need] of needs) {
    const places = [...events.keys()].filter((i) => events[i].id === meal);
    const asked = places.map((i) => events[i]);
    const levelOf = ({ target }: EventRecord) => theRun().unit(target)?.[need] ?? 0;
    asked.sort((a, b) => levelOf(a) - levelOf(b));
    for (const [i, place] of places.entries()) events[place] = asked[i];
  }
}

export class DayEventsAction extends RuleActionNode {
  static readonly NodeName = "DayEvents";

  override Enter() {
    GameLog.Log("【一天事件】");
    const { deal } = theRun();
    deal.events = [];
    deal.dailyEvents = [];
    deal.givenAhead.clear();
    for (const card of tables().event.GetDailyEventCards())
      EventQueue.AddEventRuleByTargetType(card, card.eventData.ID);
    sortByNeed(deal.dailyEvents);
    deal.nowIndex = 0;
    deal.startDeal = true;
  }
}
