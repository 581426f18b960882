/** Has a work done at once, for diamonds. Who has too few is shown where they come from. */
import { play } from "../../core/audio/play";
import { ResPath } from "../../core/res/ResPath";
import type { TimedWork } from "../../rules/camp/TimedWork";
import { GameHelper } from "../../ui/GameHelper";

export function hurry(work: TimedWork) {
  if (!work.isRunning) return false;
  const isDone = work.finishNow();
  if (!isDone) {
    GameHelper.ShowTip("钻石不足！", ResPath.GetToolkit_Icon("Diamond"));
    GameHelper.ShowAdVideoGetDiamond();
  }
  play(isDone ? "Finish" : "Wrong");
  return isDone;
}
