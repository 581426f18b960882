/**
 * Reports the player's progress: to the publisher in its own edition of our app, and on WeChat to the statistics and the
 * developer's server. On other hosts nothing is reported.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ServerApi } from "../../core/net/ServerApi";
import { TimeMgr } from "../../core/time/TimeMgr";
import { InitStage } from "../../core/vocabulary/reports";
import { GuideStep } from "../../data/save/GuideStep";
import { engine } from "../../engine/Engine";
import { DataHubModule } from "./DataHubModule";
import { guideSteps } from "./guideSteps";

const stageNames: Record<InitStage, string> = {
  [InitStage.Start]: "打开APP",
  [InitStage.LoadRes_1]: "开始加载",
  [InitStage.LoadRes_2]: "下载资源包",
  [InitStage.LoadRes_Finish]: "加载资源完成",
  [InitStage.Cover]: "进入主界面",
};
/** Base of the event ids for runs on the developer's server: `RUN_EVENT` + 10 × chapter number + status. */
const RUN_EVENT = 10_000;

type AppGlobals = typeof PlatformType.globals;

/**
 * Reports an event to the publisher. `onAndroid` replaces the general call for events that have a function of their own
 * in the Android shell.
 */
function reportToPublisher(event: string, args: object, onAndroid?: (app: AppGlobals) => void) {
  const { IS_VELMOR, IS_Android, IS_Ios, globals } = PlatformType;
  if (!IS_VELMOR) return;
  // On iOS the name and the JSON are joined by "$$$", so the JSON must not contain "$".
  const json = JSON.stringify(args).replaceAll("$", "\\u0024");
  if (IS_Android && onAndroid) onAndroid(globals);
  else if (IS_Android || IS_Ios) globals.jsCallNative_logEvent?.(`velmor_${event}`, json);
}
function reportToWeChat(name: string, value: string) {
  if (PlatformType.IS_WECHAT_PLATFORM) DataHubModule.Instance.Report("CustomEvent", name, value);
}
function reportToDeveloper(id: number) {
  if (MyGameConfig.Platform === PlatformType.WECHAT) ServerApi.User_EventReport(id, {}, null);
}

/** Creates a tracking function for events that have only an id and a name. */
const trackNamed = (event: string) => (id: string, name: string) => reportToPublisher(event, { id, name });

/** Start time and number of frames of the current run, for its duration and average frame rate. */
const runStats = { startTime: 0, frames: 0 };

export class PublisherTracker {
  static TrackInitStage(stage: InitStage) {
    const initname = stageNames[stage] ?? "";
    reportToPublisher("game_init", { initid: stage, initname }, (app) =>
      app.jsCallNative_game_init?.(stage, initname),
    );
  }
  static NoviceGuide(step: string) {
    if (!Object.keys(GuideStep).includes(step)) return GameLog.Warn("新手引导统计未找到关键字:", step);
    const [id, description] = guideSteps[step as GuideStep] ?? [0, step];
    if (id) reportToDeveloper(id);
    reportToPublisher("game_guide", { guideid: step, guidedesc: description }, (app) =>
      app.jsCallNative_game_guide?.(step, description),
    );
    reportToWeChat("guide", description);
  }

  // ---------- runs ----------

  /** `status` is 0 for a new run, and higher for one that was continued or has ended, with the id of its ending. */
  static TrackBattleMap(
    round: number,
    chapter: string,
    status: number,
    day: number,
    ending: string,
    people: string[],
  ) {
    const isNew = status === 0;
    if (isNew) PublisherTracker.resetRunStats();
    const row = ending ? ModuleCenter.DataModule.GetLocal().event.GetEventCard(ending) : null;
    if (!row && !isNew) return GameLog.Log("这一局还没有结局", ending);
    const end = row?.eventData.Name ?? "";
    const [people1 = "", people2 = "", people3 = "", people4 = ""] = people;
    const members = { people1, people2, people3, people4 };
    reportToPublisher(
      "game_battlemap",
      { round, chapter, day, status: Number(!isNew), ending, end, ...members },
      (app) =>
        app.jsCallNative_game_battlemap?.(
          round,
          day,
          status,
          ending,
          end,
          people1,
          people2,
          people3,
          people4,
        ),
    );
    const level = `第${round}局`;
    const seconds = Math.floor((TimeMgr.SystemTime - runStats.startTime) / 1000);
    const averageFps = Math.round(runStats.frames / Math.max(1, seconds));
    if (isNew) DataHubModule.Instance.Report("Level_Start", level);
    else DataHubModule.Instance.Report("Level_End", level, status - 1, seconds, averageFps);
    const number = Number.parseInt(chapter.split("Map")[1] ?? "", 10);
    reportToDeveloper(RUN_EVENT + (number > 0 ? number * 10 : 0) + status);
  }
  private static resetRunStats() {
    Object.assign(runStats, { startTime: TimeMgr.SystemTime, frames: 0 });
    engine.clock.cancel(runStats);
    engine.clock.everyFrame(runStats, () => {
      runStats.frames++;
    });
  }

  /** `choiceid`: id of the chosen row of the event. */
  static TrackEventChoice(round: number, day: number, eventid: string, choiceid: string, choice: string) {
    const event = ModuleCenter.DataModule.GetLocal().event.GetEventCard(eventid)?.eventData.Name ?? "";
    reportToPublisher(
      "game_gameevent",
      { round, day, eventid, event, choiceid, choice, eventend: "" },
      (app) => app.jsCallNative_game_gameevent?.(round, day, eventid, event, choiceid, choice, ""),
    );
  }
  static TrackAdventure(round: number, day: number, adid: string, person: string) {
    reportToPublisher("game_adventure", { adid, round, day, status: 0, person }, (app) =>
      app.jsCallNative_game_adventure?.(adid, round, day, 0, person),
    );
  }

  // ---------- at home ----------

  static TrackSignIn = (day: number) => reportToPublisher("game_signin", { day });
  static TrackTaskDone = trackNamed("game_task");
  static TrackEntryUnlock = trackNamed("entryunlock");
  static TrackHeroUnlock = trackNamed("herounlock");
  static TrackSkinUnlock = trackNamed("skinunlock");
  static DoFormula = trackNamed("formula");
  static TrackResearch(id: string, name: string) {
    reportToPublisher("research", { id, name });
    reportToWeChat("research", name);
  }
  /** `type`: 0 for a draw paid with diamonds, 1 for one paid by a video. */
  static Lottery(type: 0 | 1) {
    reportToPublisher("lottery", { type });
    reportToWeChat("lottery", type === 0 ? "钻石抽奖" : "视频抽奖");
  }
  static TrackAchievement = (id: string) => reportToPublisher("achievement", { id });
  static OutsideTalent = (id: string) => reportToPublisher("outsidetalent", { id });
  static TrackProgress(id: string) {
    reportToPublisher("progress", { id });
    reportToWeChat("progress", id);
  }

  // ---------- the activity ----------

  static TrackActivity = (actid: string, actname: string) =>
    reportToPublisher("game_activity", { actid, actname, actresult: 1 });
  /**
   * Reports a prize of the draw: its id, or the name and phone number that the winner has entered. These must not
   * appear in any other report or log.
   */
  static ActivityLottery = (lotname: string, lotmnum: string) =>
    reportToPublisher("game_activity_lottery", {
      lottery: 1,
      rewardid: 0,
      reward: "",
      actnum: 500,
      lotname,
      lotmnum,
    });

  /** Reports that a button for a rewarded video was shown. */
  static TrackAdButton(position: string) {
    const [type] = position.split("_");
    reportToPublisher(
      "ad_button",
      { ad_type: "激励视频", ad_position: position, ad_position_type: type, rit_id: "reward" },
      (app) => app.jsCallNative_Button_Show?.(position),
    );
  }
}
