/** What the day aboard has beside its log: the workshop, the way off a planet, how the ship is doing, and its alarm. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { OverallTarget } from "../../core/vocabulary/events";
import { tables } from "../../rules/data";
import { EventQueue } from "../../rules/events/EventQueue";
import { Guides } from "../../rules/Guides";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { Call, EventId, RunKey } from "../../rules/words";
import type { SpaceDayStatusHudComponent } from "../../ui/bindings/InGameUI";
import { MapRefreshHelper } from "../../world/systems/MapRefreshHelper";
import { isFlying, isHurt, pointsNow, shipValue } from "./points";

const mustWait = "CD(Space_TakeOffCD>0)||CD(ChooseLand>0)";
/** With everybody aboard, and an engine; and before the day is opened, since what it has asked may be about this place. */
const canTakeOff = () =>
  !RunHelper.showMiniDiary &&
  !isFlying() &&
  !ConditionMgr.IsOK(mustWait) &&
  EventQueue.IsEventReady(EventId.Space_TakeOff, OverallTarget.Main);
const ALARM = () => ResPath.GetSound("Alarm");

/** The days from which a new crew is shown how things are done. */
const SHOWN = 2;
const MENDED = 4;

export class ShipButtons {
  private shipHp = -1;
  private isAirborne = true;
  private isPlayerJingGao = false;

  /** `call` brings an event at once. */
  constructor(
    private readonly view: SpaceDayStatusHudComponent,
    call: (event: string) => void,
  ) {
    view.m_fabricateBtn.onClick(() => {
      if (Guides.getSpaceModeSynthesisGuide()) Guides.SpaceModeSynthesisGuideStep = 1;
      call(EventId.Space_Printer);
    });
    view.m_ShipStatusBtn.onClick(() => call(EventId.Space_Repair));
    view.m_takeOffBtn.onClick(() => {
      if (canTakeOff()) call(EventId.Space_TakeOff);
    });
    this.refresh();
  }

  /** Once a second. */
  refresh() {
    this.showHealth();
    this.lookOutside();
    this.UpdateTakeOffBtn();
    this.showWork();
    this.view.m_MaterialCount.title = pointsNow();
  }
  close() {
    this.silence();
  }

  private showHealth() {
    const hp = Number(shipValue(RunKey.Space_Ship_HP));
    // Before the first day there is no ship.
    if (hp === this.shipHp || !RunHelper.GetSpValue(RunKey.Space_Ship_MaxHP)) return;
    this.shipHp = hp;
    MapRefreshHelper.MarkCracksWindowsFresh();
    this.view.m_ShipStatusBtn.m_c1.page = hp >= 3 ? "full" : hp === 2 ? "hp2" : "hp1";
    this.view.m_redBg.visible = hp <= 0;
    if (hp > 0) this.silence();
    else if (!this.isPlayerJingGao) {
      this.isPlayerJingGao = true;
      ModuleCenter.AudioModule.PlayLoop(ALARM());
    }
  }
  private silence() {
    if (this.isPlayerJingGao) ModuleCenter.AudioModule.StopSound(ALARM());
    this.isPlayerJingGao = false;
  }

  /** Something else lies before the window as soon as the ship has landed, or left. */
  private lookOutside() {
    const isAirborne = isFlying();
    if (isAirborne !== this.isAirborne) MapRefreshHelper.MarkAllFresh();
    this.isAirborne = isAirborne;
  }

  UpdateTakeOffBtn() {
    const button = this.view.m_takeOffBtn;
    const isReady = canTakeOff();
    button.m_c1.page = isReady ? "Ready" : "NoFlying";
    if (!isReady) button.title = isFlying() ? "飞着呢" : "今天飞不了";
  }

  /** What was put in last, into either kind of slot. */
  private showWork() {
    const lists = [RunKey.Space_UnlockMakeSlots, RunKey.Space_UnlockRecoSlots].map(shipValue);
    const ids = lists.map((list) =>
      (Array.isArray(list) ? list : []).flatMap(({ id }: { id?: string }) => id || []),
    );
    const last = ids[0].at(-1) ?? ids[1].at(-1);
    const { m_c1, m_icon } = this.view.m_fabricateBtn;
    m_c1.page = last ? "busy" : "idle";
    m_icon.url = last ? ResPath.GetIcon(tables().item.GetByKey(last)?.Res ?? last) : "";
  }
}

/** In the morning. */
export function startSpaceGuides(day: number) {
  if (day >= MENDED && isHurt() && Guides.getSpaceModeRepairGuide()) Guides.SpaceModeRepairGuideStep = 0;
  if (day >= SHOWN && Guides.getSpaceModeSynthesisGuide()) Guides.SpaceModeSynthesisGuideStep = 0;
  if (day >= SHOWN && Guides.getSpaceModeDecomposeGuide()) Guides.SpaceModeDecomposeGuideStep = 0;
}

/** Whatever its conditions are. */
export const bringNow = (event: string) =>
  FunctionMgr.BatchDoFuns(null, `${Call.ImmediateEvent}(Main,${event},1)`, "");
