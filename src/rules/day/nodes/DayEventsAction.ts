/** Adds the daily events to the queue. */
import { GameLog } from "../../../core/log/GameLog";
import { tables } from "../../data";
import { EventQueue } from "../../events/EventQueue";
import { theRun } from "../../run/now";
import { RuleActionNode } from "../RuleNode";

export class DayEventsAction extends RuleActionNode {
  static readonly NodeName = "DayEvents";

  override Enter() {
    GameLog.Log("【一天事件】");
    const { deal } = theRun();
    deal.events = [];
    deal.dailyEvents = [];
    for (const card of tables().event.GetDailyEventCards())
      EventQueue.AddEventRuleByTargetType(card, card.eventData.ID);
    deal.nowIndex = 0;
    deal.startDeal = true;
  }
}
