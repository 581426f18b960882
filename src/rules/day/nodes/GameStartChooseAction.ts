/** Before the first day: deals the events in which the player chooses companions and collects items on the beach. */
import { MyGameConfig } from "../../../core/config/MyGameConfig";
import { OverallTarget } from "../../../core/vocabulary/events";
import { tables } from "../../data";
import { EventQueue } from "../../events/EventQueue";
import { theRun } from "../../run/now";
import { RunKey } from "../../words";
import { RuleActionNode, resultOf } from "../RuleNode";

/** Companions in test mode, which skips the choice. */
const trialTeam = ["Chuichui", "Dandan", "Bobo", "Limei"];
/** Pause between the first question and the next one. */
const PAUSE_SECONDS = 2;

export class GameStartChooseAction extends RuleActionNode {
  static readonly NodeName = "ChooseStart";

  /** Seconds since the first question was answered; null when no pause is running. */
  private pausedSeconds: number | null = null;
  private isFirstQuestion = true;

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
    this.isFirstQuestion = true;
    this.pausedSeconds = null;
    main.ware.items = [];
    watcher.onTeamChoiceStart();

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
    if (this.isFirstQuestion && deal.nowIndex > 0) {
      this.isFirstQuestion = false;
      this.pausedSeconds = 0;
      watcher.onFirstMemberChosen();
      run.isOpenDeal = false;
    }
    if (this.pausedSeconds !== null) {
      this.pausedSeconds += seconds;
      if (this.pausedSeconds > PAUSE_SECONDS) {
        this.pausedSeconds = null;
        run.isOpenDeal = true;
      }
    }
    if (!deal.startDeal) watcher.onTeamComplete();
    return resultOf(!deal.startDeal);
  }
}
