/**
 * Tells how far players get: the publisher, in its own edition of our app; and on WeChat the statistics and the developer's
 * server. Elsewhere there is nobody to tell.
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

const stages: Record<InitStage, string> = {
  [InitStage.Start]: "打开APP",
  [InitStage.LoadRes_1]: "开始加载",
  [InitStage.LoadRes_2]: "下载资源包",
  [InitStage.LoadRes_Finish]: "加载资源完成",
  [InitStage.Cover]: "进入主界面",
};
/** A chapter on the developer's server is this, ten times its number, and how it went. */
const LEVEL = 10_000;

type App = typeof PlatformType.globals;

/** `onAndroid` is for events of which the shell there has its own way to hear. */
function tellPublisher(event: string, args: object, onAndroid?: (app: App) => void) {
  const { IS_VELMOR, IS_Android, IS_Ios, globals } = PlatformType;
  if (!IS_VELMOR) return;
  // On iOS the name and the rest are one text, with these signs between them.
  const json = JSON.stringify(args).replaceAll("$", "\\u0024");
  if (IS_Android && onAndroid) onAndroid(globals);
  else if (IS_Android || IS_Ios) globals.jsCallNative_logEvent?.(`velmor_${event}`, json);
}
function tellWeChat(name: string, value: string) {
  if (PlatformType.IS_WECHAT_PLATFORM) DataHubModule.Instance.Report("CustomEvent", name, value);
}
function tellDeveloper(id: number) {
  if (MyGameConfig.Platform === PlatformType.WECHAT) ServerApi.User_EventReport(id, {}, null);
}

/** An event that says what it is about, and no more. */
const named = (event: string) => (id: string, name: string) => tellPublisher(event, { id, name });

const run = { since: 0, frames: 0 };

export class PublisherTracker {
  static TrackInitStage(stage: InitStage) {
    const initname = stages[stage] ?? "";
    tellPublisher("game_init", { initid: stage, initname }, (app) =>
      app.jsCallNative_game_init?.(stage, initname),
    );
  }
  static NoviceGuide(step: string) {
    if (!Object.keys(GuideStep).includes(step)) return GameLog.Warn("新手引导统计未找到关键字:", step);
    const [id, description] = guideSteps[step as GuideStep] ?? [0, step];
    if (id) tellDeveloper(id);
    tellPublisher("game_guide", { guideid: step, guidedesc: description }, (app) =>
      app.jsCallNative_game_guide?.(step, description),
    );
    tellWeChat("guide", description);
  }

  // ---------- runs ----------

  /** `status` is 0 for a new one; above that it was continued, or is over, with the id of its ending. */
  static TrackBattleMap(
    round: number,
    chapter: string,
    status: number,
    day: number,
    ending: string,
    people: string[],
  ) {
    const isNew = status === 0;
    if (isNew) PublisherTracker.beginRun();
    const row = ending ? ModuleCenter.DataModule.GetLocal().event.GetEventCard(ending) : null;
    if (!row && !isNew) return GameLog.Log("这一局还没有结局", ending);
    const end = row?.eventData.Name ?? "";
    const [people1 = "", people2 = "", people3 = "", people4 = ""] = people;
    const who = { people1, people2, people3, people4 };
    tellPublisher(
      "game_battlemap",
      { round, chapter, day, status: Number(!isNew), ending, end, ...who },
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
    const seconds = Math.floor((TimeMgr.SystemTime - run.since) / 1000);
    const speed = Math.round(run.frames / Math.max(1, seconds));
    if (isNew) DataHubModule.Instance.Report("Level_Start", level);
    else DataHubModule.Instance.Report("Level_End", level, status - 1, seconds, speed);
    const number = Number.parseInt(chapter.split("Map")[1] ?? "", 10);
    tellDeveloper(LEVEL + (number > 0 ? number * 10 : 0) + status);
  }
  private static beginRun() {
    Object.assign(run, { since: TimeMgr.SystemTime, frames: 0 });
    engine.clock.cancel(run);
    engine.clock.everyFrame(run, () => {
      run.frames++;
    });
  }

  /** `choiceid` is that of a row of the event. */
  static TrackEventChoice(round: number, day: number, eventid: string, choiceid: string, choice: string) {
    const event = ModuleCenter.DataModule.GetLocal().event.GetEventCard(eventid)?.eventData.Name ?? "";
    tellPublisher("game_gameevent", { round, day, eventid, event, choiceid, choice, eventend: "" }, (app) =>
      app.jsCallNative_game_gameevent?.(round, day, eventid, event, choiceid, choice, ""),
    );
  }
  static TrackAdventure(round: number, day: number, adid: string, person: string) {
    tellPublisher("game_adventure", { adid, round, day, status: 0, person }, (app) =>
      app.jsCallNative_game_adventure?.(adid, round, day, 0, person),
    );
  }

  // ---------- at home ----------

  static TrackSignIn = (day: number) => tellPublisher("game_signin", { day });
  static TrackTaskDone = named("game_task");
  static TrackEntryUnlock = named("entryunlock");
  static TrackHeroUnlock = named("herounlock");
  static TrackSkinUnlock = named("skinunlock");
  static DoFormula = named("formula");
  static TrackResearch(id: string, name: string) {
    tellPublisher("research", { id, name });
    tellWeChat("research", name);
  }
  /** `type` is 1 for a draw that a video has paid. */
  static Lottery(type: 0 | 1) {
    tellPublisher("lottery", { type });
    tellWeChat("lottery", type === 0 ? "钻石抽奖" : "视频抽奖");
  }
  static TrackAchievement = (id: string) => tellPublisher("achievement", { id });
  static OutsideTalent = (id: string) => tellPublisher("outsidetalent", { id });
  static TrackProgress(id: string) {
    tellPublisher("progress", { id });
    tellWeChat("progress", id);
  }

  // ---------- the activity ----------

  static TrackActivity = (actid: string, actname: string) =>
    tellPublisher("game_activity", { actid, actname, actresult: 1 });
  /** Whoever takes part: no other line of the game may hold what he has written. */
  static ActivityLottery = (lotname: string, lotmnum: string) =>
    tellPublisher("game_activity_lottery", {
      lottery: 1,
      rewardid: 0,
      reward: "",
      actnum: 500,
      lotname,
      lotmnum,
    });

  /** A video was offered there. */
  static TrackAdButton(position: string) {
    const [type] = position.split("_");
    tellPublisher(
      "ad_button",
      { ad_type: "激励视频", ad_position: position, ad_position_type: type, rit_id: "reward" },
      (app) => app.jsCallNative_Button_Show?.(position),
    );
  }
}
