/** The run is over: the last coins are counted, and the screens of the ending take over. */
import { GameLog } from "../../../core/log/GameLog";
import { ModuleCenter } from "../../../core/modules/ModuleCenter";
import { GameUIEvents } from "../../../core/vocabulary/GameUIEvents";
import { tables } from "../../data";
import { RunHelper } from "../../RunHelper";
import { RuleActionNode, resultOf } from "../RuleNode";

export class RunEndAction extends RuleActionNode {
  static readonly NodeName = "RunEnd";

  override Enter() {
    GameLog.Log("【一局结束】");
    const main = RunHelper.GetMainCom();
    const coins = tables().gameRule.GetEndCoinPerSurvivor();
    if (main) main.dayScorePoint += coins * RunHelper.GetAliveMans().length;
    GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_ShowDark, 0);
    ModuleCenter.AudioModule.FadeMusic(1, 0.5);
  }

  /** Nothing comes after it. */
  override Visit() {
    return resultOf(false);
  }
}
