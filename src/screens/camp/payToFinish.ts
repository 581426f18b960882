/** Finishes running work at once for diamonds. With too few diamonds it offers more, and returns false. */
import { playSound } from "../../core/audio/playSound";
import type { TimedWork } from "../../rules/camp/TimedWork";
import { showNotEnoughDiamonds } from "../../ui/helper/notEnough";

export function payToFinish(work: TimedWork) {
  if (!work.isRunning) return false;
  const isDone = work.finishNow();
  if (isDone) playSound("Finish");
  else showNotEnoughDiamonds();
  return isDone;
}
