/** End of the run: adds the last coins, and lets the watcher show the ending. */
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
    watcher.onRunEnd();
  }

  /** Never succeeds, since no state follows. */
  override Visit() {
    return resultOf(false);
  }
}
