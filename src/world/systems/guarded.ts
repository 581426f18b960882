/** A fault in the rules must not leave a day that waits for ever: the player is told, and goes on from the last saved morning. */
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { player } from "../../rules/data";
import { nowRun } from "../../rules/run/now";
import type { Run } from "../../rules/run/Run";

/** Runs that stand still since then. */
const broken = new WeakSet<Run>();

export function guarded(turn: (run: Run) => void) {
  const run = nowRun();
  if (!run || broken.has(run)) return;
  try {
    turn(run);
  } catch (error) {
    broken.add(run);
    GameLog.Erro(`第${run.main.day}天出错`, run.event?.id, error);
    const goHome = () => {
      ModuleCenter.UIModule.HideAllUI();
      late.SceneFlow.StartGame();
    };
    const wayOn = player().GetGameSaved() ? "再从今天早上接着住。" : "体力已经退回。";
    late.GameHelper.ShowCheckDialog(`今天的活动排乱了，周到也理不清。先回家，${wayOn}`, null, goHome);
  }
}
