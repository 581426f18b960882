/** Before the first day: who comes along, and what lies on the beach. */
import { MyGameConfig } from "../../../core/config/MyGameConfig";
import { OverallTarget } from "../../../core/vocabulary/events";
import { tables } from "../../data";
import { EventQueue } from "../../events/EventQueue";
import { theRun } from "../../run/now";
import { RunKey } from "../../words";
import { RuleActionNode, resultOf } from "../RuleNode";

/** Who is there in a trial start. */
const trialTeam = ["Chuichui", "Dandan", "Bobo", "Limei"];
/** Seconds until the second question may be seen. */
const PAUSE = 2;

export class GameStartChooseAction extends RuleActionNode {
  static readonly NodeName = "ChooseStart";

  /** Since the first question was answered; null before, and when the others may be seen. */
  private pause: number | null = null;
  private isFirst = true;

  override Enter() {
    const run = theRun();
    const { main, deal, watcher } = run;
    if (MyGameConfig.skipChoose) {
      main.teamIds.push(...trialTeam);
      main.startMan.push(trialTeam[0]);
      main.sp[RunKey.StartMan_ + trialTeam[0]] = 1;
      main.sp[RunKey.SceneCollection_MapEndIndex] = 1;
      return;
    }
    this.isFirst = true;
    this.pause = null;
    main.ware.items = [];
    watcher.setsOut();

    deal.events = [];
    deal.dailyEvents = [];
    for (const { eventData } of tables().event.GetStartChooseEventCards())
      EventQueue.AddNewEvent(eventData.ID, OverallTarget.Main);
    deal.startDeal = true;
    run.isOpenDeal = true;
  }

  override Visit(seconds: number) {
    if (MyGameConfig.skipChoose) return resultOf(true);
    const run = theRun();
    const { deal, watcher } = run;
    if (this.isFirst && deal.nowIndex > 0) {
      this.isFirst = false;
      this.pause = 0;
      watcher.isOnTheWay();
      run.isOpenDeal = false;
    }
    if (this.pause !== null) {
      this.pause += seconds;
      if (this.pause > PAUSE) {
        this.pause = null;
        run.isOpenDeal = true;
      }
    }
    if (!deal.startDeal) watcher.lands();
    return resultOf(!deal.startDeal);
  }
}
