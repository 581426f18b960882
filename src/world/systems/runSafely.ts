/**
 * Runs a step of the rules. After an error the run stands still: the player is told, goes home, and can continue from the
 * last saved morning.
 */
import { lateImports } from "../../core/lateImports";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { player } from "../../rules/data";
import { nowRun } from "../../rules/run/now";
import type { Run } from "../../rules/run/Run";

/** Runs in which an error has occurred; they aren't updated any more. */
const failedRuns = new WeakSet<Run>();

export function runSafely(step: (run: Run) => void) {
  const run = nowRun();
  if (!run || failedRuns.has(run)) return;
  try {
    step(run);
  } catch (error) {
    failedRuns.add(run);
    GameLog.Erro(`第${run.main.day}天出错`, run.event?.id, error);
    const goHome = () => {
      ModuleCenter.UIModule.HideAllUI();
      lateImports.SceneFlow.StartGame();
    };
    const whatNext = player().GetGameSaved() ? "再从今天早上接着住。" : "体力已经退回。";
    lateImports.GameHelper.ShowCheckDialog(
      `今天的活动排乱了，周到也理不清。先回家，${whatNext}`,
      null,
      goHome,
    );
  }
}
