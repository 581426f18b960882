/** Begins a run, or goes on with a saved one, and leads it through its days. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { GameRuleComponent } from "../../ecs/components/game";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import { player, tables } from "../../rules/data";
import { DayBeginAction } from "../../rules/day/nodes/DayBeginAction";
import { RuleStateMachine } from "../../rules/day/RuleStateMachine";
import { RuleStateMachineBuilder } from "../../rules/day/RuleStateMachineBuilder";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { RunHelper } from "../../rules/RunHelper";
import type { MainDataComponent } from "../../rules/state/MainDataComponent";
import { restoreRun } from "../../rules/state/restore";
import { RunKey, RunMode } from "../../rules/words";

export class GameRuleSystem extends SystemBase {
  override systemName = "GameRuleSystem";
  private readonly grounp = new EntityMatcher([GameRuleComponent.id]);

  override Init() {
    for (const screen of ["DayStatusHud", "InGameEventsUI", "CharStateLayerUI"] as const)
      ModuleCenter.UIModule.ShowUI(screen);
  }

  override FixedUpdate() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const { fsmhandle } = entity.GetComponent(GameRuleComponent);
      if (fsmhandle instanceof RuleStateMachine) fsmhandle.Update(TimeMgr.FixedTimeDelta);
    }
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof GameRuleComponent)) return;
    const machine = RuleStateMachineBuilder.GetFSM(component.fsmName);
    if (!machine) GameLog.Erro("没有这个规则", component.fsmName);
    component.fsmhandle = machine;
    machine?.Init(entity);

    const main = RunHelper.GetMainCom();
    if (!main) return;
    if (RunHelper.needReadSavedData) continueRun(main);
    else beginRun(main);
    main.mode = modeOf(main);
    if (main.mode === RunMode.DailyChallenge) beginChallenge(main);
    if (RunHelper.needBeginDay) {
      RunHelper.needBeginDay = false;
      machine?.ChangeStateByName(DayBeginAction.NodeName);
    }
    if (MyGameConfig.Platform === PlatformType.TT) ModuleCenter.PlatformModule.recordScreenStart();
  }
}

function continueRun(main: MainDataComponent) {
  RunHelper.needReadSavedData = false;
  const saved = player().GetGameSaved();
  if (saved) restoreRun(main, saved);
}

/** What the player has put into the safe box comes along. */
function beginRun(main: MainDataComponent) {
  const save = player().GetData();
  main.safeBox = [...save.safeBox];
  main.chapterID = RunHelper.chapterID;
  // The last challenge may still be set when another chapter is played.
  main.dailyChallengeID = RunHelper.GetNowIsDailyChallenge() ? RunHelper.dailyChallengeID : "";
  save.safeBox = [];
  player().Save();
  if (RunHelper.Seed !== -1) main.seededRandom.SetSeed(RunHelper.Seed);
}

function modeOf({ chapterID }: MainDataComponent) {
  if (chapterID === RunHelper.EndLessChapterID) return RunMode.Endless;
  if (chapterID === RunHelper.SpaceChapterID) return RunMode.Space;
  return RunHelper.GetNowIsDailyChallenge() ? RunMode.DailyChallenge : RunMode.Normal;
}

function beginChallenge({ dailyChallengeID }: MainDataComponent) {
  const row = tables().dailyChallenge.GetByKey(dailyChallengeID);
  if (!row) return;
  FunctionMgr.BatchDoFuns(null, row.Fun, "");
  RunHelper.Fun_Sp(`${RunKey.DailyChallenge}=${row.ID}`);
}
