/** The evening: effects that last have their turn, what they bring is dealt, and all events of the day are closed. */
import { GameLog } from "../../../core/log/GameLog";
import { GameUIEvents } from "../../../core/vocabulary/GameUIEvents";
import { FunctionComponent } from "../../../ecs/components/game";
import { RunHelper } from "../../RunHelper";
import type { EventDealComponent } from "../../state/EventDealComponent";
import { nowWorld } from "../../state/nowWorld";
import { RuleActionNode, resultOf } from "../RuleNode";
import { isRunOver } from "./basic";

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
    const next = (RunHelper.GetMainCom()?.day ?? 0) + 1;
    const { GameUIEvents_ShowDark, GameUIEvents_FreshdayTxt } = GameUIEvents;
    const news = RunHelper.needDealEvent ? GameUIEvents_ShowDark : GameUIEvents_FreshdayTxt;
    GameUIEvents.GameUIEvents.Trigger(news, next);
    RunHelper.showMiniDiary = false;
    RunHelper.hasShowDiary = false;
  }

  /** Each thing that is begun is waited for before the next one. */
  override Visit(dt: number) {
    this.time += dt;
    if (isRunOver()) return resultOf(true);
    const deal = RunHelper.GetEventDealCom();
    const calls = nowWorld()?.GetSingleComponent(FunctionComponent);
    if (this.time < EVENING || !deal || !calls) return resultOf(false);

    const steps = [
      () =>
        this.begin(!deal.startDeal, () => {
          calls.triggerDayDeal = true;
          this.eventCount = deal.events.length;
        }),
      () => this.begin(!calls.triggerDayDeal, () => this.dealEvening(deal)),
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
  private dealEvening(deal: EventDealComponent) {
    deal.nowIndex = this.eventCount;
    deal.startDeal = true;
  }
}
