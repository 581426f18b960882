/** The morning: waits until the player wants to see what there is, if there is anything. */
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
      watcher.dawns(main.day);
      run.needDealEvent = true;
    }
    const goesOn = !deal.startDeal || run.isOpenDeal;
    if (goesOn) watcher.opens();
    return resultOf(goesOn);
  }

  override Exit() {
    theRun().showMiniDiary = true;
  }
}
