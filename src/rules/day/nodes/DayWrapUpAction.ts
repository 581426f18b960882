/** The evening: effects that last have their turn, what they bring is dealt, and all events of the day are closed. */
import { GameLog } from "../../../core/log/GameLog";
import { isLastEvening } from "../../effects/drawnEvents";
import { theRun } from "../../run/now";
import { RuleActionNode, resultOf } from "../RuleNode";

/** Seconds that it lasts at least, so that the dark is seen. */
const EVENING = 0.5;

export class DayWrapUpAction extends RuleActionNode {
  static readonly NodeName = "DayWrapUp";

  private time = 0;
  private step = 0;
  /** How many events the day had; those of the evening stand behind them. */
  private eventCount = 0;

  override Enter() {
    GameLog.Log("【一天收尾】");
    this.time = 0;
    this.step = 0;
    const run = theRun();
    run.watcher.darkens(isLastEvening() ? 0 : run.main.day + 1, !run.needDealEvent);
    run.showMiniDiary = false;
  }

  /** Each thing that is begun is waited for before the next one. */
  override Visit(dt: number) {
    this.time += dt;
    const { deal, calls, isOver } = theRun();
    if (isOver) return resultOf(true);
    if (this.time < EVENING) return resultOf(false);

    const steps = [
      () =>
        this.begin(!deal.startDeal, () => {
          calls.triggerDayDeal = true;
          this.eventCount = deal.events.length;
        }),
      () =>
        this.begin(!calls.triggerDayDeal, () => {
          deal.nowIndex = this.eventCount;
          deal.startDeal = true;
        }),
      () =>
        this.begin(!deal.startDeal, () => {
          deal.startDealDayEndFun = true;
        }),
    ];
    steps[this.step]?.();
    return resultOf(this.step === steps.length && !deal.startDealDayEndFun);
  }

  private begin(isFree: boolean, work: () => void) {
    if (!isFree) return;
    this.step++;
    work();
  }
}
