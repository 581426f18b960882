/** What day it is, what there is to do, and the book that opens the day. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import { GuideStep } from "../../data/save/GuideStep";
import { engine } from "../../engine/Engine";
import { finishedRuns } from "../../rules/career";
import { player } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { AchieveTrigger } from "../../rules/words";
import { DayStatusModeComponent, SpaceDayStatusHudComponent } from "../../ui/bindings/InGameUI";
import { open } from "../../ui/helper/open";
import { Screen } from "../../ui/view/Screen";
import { MapRefreshHelper } from "../../world/systems/MapRefreshHelper";
import { bringNow, ShipButtons, startSpaceGuides } from "../space/ShipButtons";
import { makeRoom, showTasks } from "./taskBoards";

/** ms until a finger shows the book to who has forgotten it, and the days on which it does. */
const PATIENCE = 10_000;
const FIRST_DAYS = 3;
const SECOND = 1000;
/** ms for which the number of a new day is read. */
const READ = SECOND;
/** ms until nothing is left of the loading screen. */
const COVERED = 250;

const dayText = (day: number) => `第${day}天`;
const numbered = (day: number) => (day ? dayText(day) : "");

/** On an island, or aboard. */
type View = DayStatusModeComponent | SpaceDayStatusHudComponent;

export class DayStatusHud extends Screen<View> {
  static override UIName = "DayStatusHud";
  protected get Binding(): { createInstance(): View } {
    return RunHelper.GetNowIsSpaceMode() ? SpaceDayStatusHudComponent : DayStatusModeComponent;
  }
  private ship: ShipButtons | null = null;

  isOpenTask = false;
  /** The player has opened a day before. */
  guidance_BookBtn = true;
  /** Of the engine's clock, in ms: when the day began, or the book was last pressed; and when the tasks were last looked at. */
  lastTime = 0;
  lastRefreshTaskTs = 0;
  private isDawning = false;
  /** When the loading screen was last seen. */
  private coveredAt = Number.NEGATIVE_INFINITY;

  protected override wire(view: View) {
    this.isOpenTask = true;
    this.lastTime = engine.clock.now;
    GameUIEvents.GameUIEvents.Register(this, this.OnGameUIEvent);
    view.m_BookBtn.onClick(() => this.openDay(view));
    const { m_InGameTaskBtn: tasks } = view;
    tasks.m_InGameTaskBtn.onClick(() => this.foldTasks(view));
    tasks.m_InGameTaskInfoBtn.onClick(() => this.ShowUI("TaskUI"));
    tasks.m_MapTaskInfoBtn.onClick(() => open("TaskUI", "setDaily"));
    if (view instanceof SpaceDayStatusHudComponent) this.ship = new ShipButtons(view, (id) => this.ask(id));
    this.refreshTasks(view);
  }

  protected override fill({ m_BookBtn }: View) {
    if (finishedRuns() === 0) this.guidance_BookBtn = player().GetSaveKey(GuideStep.oneBookBtn);
    m_BookBtn.m_finger.visible = !this.guidance_BookBtn;
  }
  override UnLoad() {
    GameUIEvents.GameUIEvents.RemoveTargetCallBack(this);
    this.isDawning = false;
    this.ship?.close();
    this.ship = null;
    super.UnLoad();
  }

  SetChooseMode() {
    this.setMode("choose");
  }
  SetStartMode() {
    this.setMode("start");
  }
  SetDealMode() {
    this.setMode("deal");
  }
  private setMode(page: "choose" | "start" | "deal") {
    if (this.view) this.view.m_Mode.page = page;
  }

  /** The value is the number of a day. */
  OnGameUIEvent(name: string, value: number) {
    const { view } = this;
    if (!view) return;
    const news: Record<string, () => void> = {
      [GameUIEvents.GameUIEvents_ShowDarkNow]: () => {
        view.m_Day.title = numbered(value);
        const night = RunHelper.GetNowIsSpaceMode() ? "Aboard" : "Numbered";
        view.m_Night.m_c1.page = value ? night : "First";
        view.m_ShowDarkNow.play();
      },
      [GameUIEvents.GameUIEvents_ShowDark]: () => {
        view.m_Day.title = view.m_Night.m_n171.text = numbered(value);
        view.m_Night.m_c1.page = "Beach";
        view.m_ShowDark.play();
      },
      [GameUIEvents.GameUIEvents_HideDark]: () => this.endNight(view, value),
      [GameUIEvents.GameUIEvents_FreshdayTxt]: () => {
        view.m_Day.title = numbered(value);
        if (view.m_Night.visible && !view.m_ShowDay.playing) view.m_Night.m_n171.text = numbered(value);
      },
      [GameUIEvents.GameUIEvents_SetStartMode]: () => this.SetStartMode(),
      [GameUIEvents.GameUIEvents_SetDeal]: () => {
        this.SetDealMode();
        // A day on which nobody is asked anything has its morning, too, if somebody is there to see it.
        if (RunHelper.GetUnits().every(({ isDead, isOutside }) => isDead || isOutside)) return;
        if (view.m_Night.visible && !view.m_ShowDay.playing && !this.isDawning)
          this.endNight(view, RunHelper.GetMainCom()?.day ?? 0);
      },
    };
    news[name]?.();
  }

  private endNight(view: View, day: number) {
    view.m_BigDayText.text = numbered(day);
    view.m_DayText.text = dayText(day);
    view.m_Night.m_n171.text = "";
    this.isDawning = true;
    if (!this.ship) return;
    MapRefreshHelper.MarkAllFresh();
    startSpaceGuides(day);
  }
  /** The light comes when all who were asked to the beach are there. */
  private dawn(view: View) {
    if (ModuleCenter.ResModule.isSpineComing) return;
    const { now } = engine.clock;
    if (ModuleCenter.UIModule.GetUI("LoadingUI").isShown) this.coveredAt = now; // it has a title of its own
    if (now - this.coveredAt < COVERED) return;
    this.isDawning = false;
    view.m_Night.m_n171.text = view.m_DayText.text;
    this.lastTime = now;
    engine.clock.once(READ, this, () => {
      view.m_Night.m_n171.text = ""; // the edge of the letters, which fly away now
    });
    view.m_ShowDay.play(1, () => {
      if (view instanceof DayStatusModeComponent) view.m_told.page = isToldOfThem() ? "yes" : "no";
    });
  }

  /** Aboard the player may put aside what he is asked: then the ship is there as in the morning. */
  private lookRound({ m_Mode }: View) {
    const isAside = RunHelper.showMiniDiary && !RunHelper.isOpenDeal;
    if (this.ship && m_Mode.page === (isAside ? "deal" : "aside")) m_Mode.page = isAside ? "aside" : "deal";
  }

  private openDay({ m_BookBtn, m_Mode }: View) {
    RunHelper.isOpenDeal = true;
    if (m_Mode.page === "aside") return;
    RunHelper.DealAchieve(AchieveTrigger.OpenDiary);
    m_BookBtn.m_finger.visible = false;
    this.lastTime = engine.clock.now;
    if (this.guidance_BookBtn) return;
    this.guidance_BookBtn = true;
    player().AddSaveKey(GuideStep.oneBookBtn, "true");
  }

  /** Before the day is opened the player may use what is aboard, as often as he likes. */
  private ask(event: string) {
    bringNow(event);
    RunHelper.isOpenDeal = false;
  }

  // ---------- tasks ----------

  private foldTasks({ m_InGameTaskBtn }: View) {
    this.isOpenTask = !this.isOpenTask;
    if (this.isOpenTask) m_InGameTaskBtn.m_Show.play();
    else m_InGameTaskBtn.m_Hide.play();
  }

  private refreshTasks({ m_InGameTaskBtn }: View) {
    this.lastRefreshTaskTs = engine.clock.now;
    this.ship?.refresh();
    showTasks(m_InGameTaskBtn);
  }

  protected override frame(view: View) {
    if (this.isDawning) this.dawn(view);
    if (view instanceof DayStatusModeComponent && view.m_told.page === "yes" && !isToldOfThem())
      view.m_told.page = "no";
    this.lookRound(view);
    makeRoom(view.m_InGameTaskBtn);
    const { now } = engine.clock;
    if (now - this.lastRefreshTaskTs > SECOND) this.refreshTasks(view);
    const isNew = this.guidance_BookBtn && (RunHelper.GetMainCom()?.day ?? 0) <= FIRST_DAYS;
    if (isNew && now - this.lastTime > PATIENCE) view.m_BookBtn.m_finger.visible = true;
  }
}

/**
 * That a tap on somebody tells how he is, in the first run: on three mornings, until one was tapped. It stands under the
 * first of them, if he is there.
 */
function isToldOfThem() {
  const [first] = RunHelper.GetUnits();
  const day = RunHelper.GetMainCom()?.day ?? 0;
  const isThere = first !== undefined && !first.isDead && !first.isOutside;
  return isThere && finishedRuns() === 0 && day >= 2 && day <= 4 && !player().GetSaveKey("oneSurvivor");
}
