/** Before the first day: who comes along, and what lies on the beach. */
import { MyGameConfig } from "../../../core/config/MyGameConfig";
import { late } from "../../../core/late";
import { ModuleCenter } from "../../../core/modules/ModuleCenter";
import { TimeMgr } from "../../../core/time/TimeMgr";
import { OverallTarget } from "../../../core/vocabulary/events";
import { GameUIEvents } from "../../../core/vocabulary/GameUIEvents";
import type { Entity } from "../../../ecs/Entity";
import { PrefabName } from "../../../ecs/prefabs/PrefabName";
import { PrefabResHelper } from "../../../ecs/prefabs/PrefabResHelper";
import { Vector3 } from "../../../engine/space/Vector";
import { tables } from "../../data";
import { EventQueue } from "../../events/EventQueue";
import { ConditionMgr } from "../../language/ConditionMgr";
import { RunHelper } from "../../RunHelper";
import { RunKey, StatKey } from "../../words";
import { RuleActionNode, resultOf } from "../RuleNode";
import { dayMusic } from "./dayMusic";

/** Who is there in a trial start. */
const trialTeam = ["Chuichui", "Dandan", "Bobo"];
/** Seconds until the second question may be seen. */
const PAUSE = 2;

const phases = { first: 0, pause: 1, others: 2 } as const;

export class GameStartChooseAction extends RuleActionNode {
  static readonly NodeName = "ChooseStart";

  nowIndex: number = phases.first;
  time = 0;
  bg: Entity | null = null;

  override Enter() {
    const main = RunHelper.GetMainCom();
    const deal = RunHelper.GetEventDealCom();
    if (!main || !deal) return;
    if (MyGameConfig.skipChoose) {
      main.teamIds.push(...trialTeam);
      main.startMan.push(trialTeam[0]);
      main.sp[RunKey.StartMan_ + trialTeam[0]] = 1;
      main.sp[RunKey.SceneCollection_MapEndIndex] = 1;
      return;
    }
    this.nowIndex = phases.first;
    this.time = 0;
    main.ware.items = [];
    GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_ShowDarkNow, 0);
    this.bg = PrefabResHelper.CreatPrefabEntityUsePos(PrefabName.Map_Map1_BeachBg, new Vector3());
    late.GetUI("DayStatusHud").SetChooseMode();

    deal.events = [];
    deal.dailyEvents = [];
    for (const { eventData } of tables().event.GetStartChooseEventCards())
      EventQueue.AddNewEvent(eventData.ID, OverallTarget.Main);

    ModuleCenter.UIModule.ShowUI("GameStartUI");
    const finished = Number(ConditionMgr.GetDynamicValue(`\${StatGlobal(${StatKey.GameOver})}`));
    late.GetUI("GameStartUI").Init(finished + 1);
    deal.startDeal = true;
    RunHelper.isOpenDeal = true;
  }

  override Visit() {
    const deal = RunHelper.GetEventDealCom();
    if (MyGameConfig.skipChoose || !deal) return resultOf(true);
    if (this.nowIndex === phases.first && deal.nowIndex > 0) {
      dayMusic();
      GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_HideDark, 0);
      this.nowIndex = phases.pause;
      RunHelper.isOpenDeal = false;
    }
    if (this.nowIndex === phases.pause) {
      this.time += TimeMgr.TimeDelta;
      if (this.time > PAUSE) {
        RunHelper.isOpenDeal = true;
        this.nowIndex = phases.others;
      }
    }
    if (!deal.startDeal) {
      this.bg?.Destory();
      this.bg = null;
      late.GetUI("DayStatusHud").SetStartMode();
    }
    return resultOf(!deal.startDeal);
  }
}
