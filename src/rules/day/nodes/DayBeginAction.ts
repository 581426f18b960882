/** A new day: the run is saved as it stands, what the last day has earned is counted, and everybody takes his place. */
import { GameLog } from "../../../core/log/GameLog";
import { ModuleCenter } from "../../../core/modules/ModuleCenter";
import { GameUIEvents } from "../../../core/vocabulary/GameUIEvents";
import { UserDataMgr } from "../../../data/save/UserDataMgr";
import { FunctionComponent } from "../../../ecs/components/game";
import { player, tables } from "../../data";
import { ConditionMgr } from "../../language/ConditionMgr";
import { RunHelper } from "../../RunHelper";
import type { MainDataComponent } from "../../state/MainDataComponent";
import { nowWorld } from "../../state/nowWorld";
import { RefreshSceneItems } from "../../state/RefreshSceneItems";
import { restore } from "../../state/restore";
import { Call, RunKey } from "../../words";
import { RuleActionNode } from "../RuleNode";
import { earnDay } from "./dayEarnings";
import { dayMusic } from "./dayMusic";
import { setDayValues } from "./dayValues";

/** Every so many days the run goes to its second place in the store, and an ad may be shown. */
const FIFTH = 5;
const isSkipped = `${Call.Sp}(${RunKey.SkipDay}=1)`;

export class DayBeginAction extends RuleActionNode {
  static readonly NodeName = "DayBegin";

  override Enter() {
    const main = RunHelper.GetMainCom();
    if (!main) return;
    this.save(main);
    GameLog.Log("【一天初始化】");
    GameUIEvents.ResetDiary.Trigger();
    main.day++;
    RunHelper.isOpenDeal = RunHelper.showMiniDiary = RunHelper.keepDiaryOrder = false;
    setDayValues(main);
    if (main.day > 1) earnDay(main);
    RefreshSceneItems();
    GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_SetStartMode);
    if (main.day === 1 || RunHelper.needReadSavedSetCharAndFun) this.bringPeople(main);
    if (RunHelper.GetAliveInDoorMans().length === 0 && ConditionMgr.IsOK(isSkipped))
      main.skipDay.push(main.day);
    if (main.day % FIFTH === 0) this.showAd();
  }

  private save(main: MainDataComponent) {
    if (main.day === 0) return;
    const { GameSavedStroageKey, GameSavedStroageKey_Bak } = UserDataMgr;
    const key = main.day % FIFTH === 0 ? GameSavedStroageKey_Bak : GameSavedStroageKey;
    if (RunHelper.needReadSaved) RunHelper.needReadSaved = false;
    else player().SetGameSaved(key, main);
  }

  /** They and the effects that go on are made only once, and again when a saved run is continued. */
  private bringPeople(main: MainDataComponent) {
    GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_ShowDarkNow, main.day);
    dayMusic();
    for (const i of main.teamIds.keys()) RunHelper.AddMan(i);
    const calls = nowWorld()?.GetSingleComponent(FunctionComponent) ?? null;
    if (RunHelper.needReadSavedSetCharAndFun && calls && main.funCom) restore(calls, main.funCom);
    main.funCom = calls;
    RunHelper.needReadSavedSetCharAndFun = false;
  }

  private showAd() {
    const percent = tables().platform.PlatformData?.ADProb_InGame_DayStart ?? 0;
    if (Math.random() >= percent / 100) return;
    GameLog.Log("每五天一次的插屏广告");
    ModuleCenter.PlatformModule.ShowInterstitialAd();
  }
}
