/** The morning: waits until the player opens the day's events, if there are any. */
import { theRun } from "../../run/now";
import { DealState } from "../../state/EventDealComponent";
import { RuleActionNode, resultOf } from "../RuleNode";

export class EventDealWaitAction extends RuleActionNode {
  static readonly NodeName = "RuleDay3Start";

  override Enter() {
    theRun().needDealEvent = false;
  }

  override Visit() {
    const run = theRun();
    const { deal, main, watcher } = run;
    if (!run.needDealEvent && deal.state === DealState.waiting) {
      watcher.onEventsReady(main.day);
      run.needDealEvent = true;
    }
    const canContinue = !deal.startDeal || run.isOpenDeal;
    if (canContinue) watcher.onEventsOpened();
    return resultOf(canContinue);
  }

  override Exit() {
    theRun().showMiniDiary = true;
  }
}
