/** The run is over: the last coins are counted, and the screens of the ending take over. */
import { GameLog } from "../../../core/log/GameLog";
import { tables } from "../../data";
import { theRun } from "../../run/now";
import { RuleActionNode, resultOf } from "../RuleNode";

export class RunEndAction extends RuleActionNode {
  static readonly NodeName = "RunEnd";

  override Enter() {
    GameLog.Log("【一局结束】");
    const { main, alive, watcher } = theRun();
    main.dayScorePoint += tables().gameRule.GetEndCoinPerSurvivor() * alive.length;
    watcher.ends();
  }

  /** Nothing comes after it. */
  override Visit() {
    return resultOf(false);
  }
}
