/** The morning: waits until the player wants to see what there is, if there is anything. */
import { GameUIEvents } from "../../../core/vocabulary/GameUIEvents";
import { RunHelper } from "../../RunHelper";
import { DealState } from "../../state/EventDealComponent";
import { RuleActionNode, resultOf } from "../RuleNode";

export class EventDealWaitAction extends RuleActionNode {
  static readonly NodeName = "RuleDay3Start";

  /** The first event was announced. */
  private isShown = false;

  override Enter() {
    this.isShown = false;
    RunHelper.needDealEvent = false;
  }

  override Visit() {
    const deal = RunHelper.GetEventDealCom();
    if (!this.isShown && deal?.state === DealState.waiting) {
      const day = RunHelper.GetMainCom()?.day ?? 0;
      GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_HideDark, day);
      this.isShown = true;
      RunHelper.needDealEvent = true;
    }
    const goesOn = !deal?.startDeal || RunHelper.isOpenDeal;
    if (goesOn) GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_SetDeal);
    return resultOf(goesOn);
  }

  override Exit() {
    RunHelper.showMiniDiary = true;
  }
}
