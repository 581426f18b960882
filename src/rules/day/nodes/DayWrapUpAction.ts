/**
 * End of a day: runs the lasting effects, deals the events that they add, and runs the effects that events have at the
 * day's end.
 */
import { GameLog } from "../../../core/log/GameLog";
import { isLastEvening } from "../../effects/drawnEvents";
import { theRun } from "../../run/now";
import { RuleActionNode, resultOf } from "../RuleNode";

/** Minimum duration of the evening, so that the dark screen can be seen. */
const MIN_EVENING_SECONDS = 0.5;

export class DayWrapUpAction extends RuleActionNode {
  static readonly NodeName = "DayWrapUp";

  private elapsedSeconds = 0;
  private step = 0;
  /** Number of the day's events before the evening added more. */
  private eventCount = 0;

  override Enter() {
    GameLog.Log("【一天收尾】");
    this.elapsedSeconds = 0;
    this.step = 0;
    const run = theRun();
    run.watcher.onDayEnd(isLastEvening() ? 0 : run.main.day + 1, !run.needDealEvent);
    run.showMiniDiary = false;
  }

  /** Starts each step of the evening when the previous one is finished. */
  override Visit(dt: number) {
    this.elapsedSeconds += dt;
    const { deal, calls, isOver } = theRun();
    if (isOver) return resultOf(true);
    if (this.elapsedSeconds < MIN_EVENING_SECONDS) return resultOf(false);

    const steps = [
      () =>
        this.startWhen(!deal.startDeal, () => {
          calls.triggerDayDeal = true;
          this.eventCount = deal.events.length;
        }),
      () =>
        this.startWhen(!calls.triggerDayDeal, () => {
          deal.nowIndex = this.eventCount;
          deal.startDeal = true;
        }),
      () =>
        this.startWhen(!deal.startDeal, () => {
          deal.startDealDayEndFun = true;
        }),
    ];
    steps[this.step]?.();
    return resultOf(this.step === steps.length && !deal.startDealDayEndFun);
  }

  private startWhen(isFree: boolean, work: () => void) {
    if (!isFree) return;
    this.step++;
    work();
  }
}
