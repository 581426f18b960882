/** The signs at the top of a day: its number, the task boards, and the book button that opens the day. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { type GameUIEvent, GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import { GuideStep } from "../../data/save/GuideStep";
import { engine } from "../../engine/Engine";
import { finishedRuns } from "../../rules/career";
import { player } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { AchieveTrigger } from "../../rules/words";
import { DayStatusModeComponent, SpaceDayStatusHudComponent } from "../../ui/bindings/InGameUI";
import { openScreen } from "../../ui/helper/openScreen";
import { Screen } from "../../ui/view/Screen";
import { MapRefreshHelper } from "../../world/systems/MapRefreshHelper";
import { ShipButtons, startSpaceGuides, triggerEventNow } from "../space/ShipButtons";
import { hideCoveredBoards, showTasks } from "./taskBoards";

/** ms without a tap after which a finger points at the book, and the last day on which it does. */
const BOOK_HINT_DELAY_MS = 10_000;
const LAST_BOOK_HINT_DAY = 3;
const TASK_REFRESH_MS = 1000;
/** ms for which the number of a new day stands there before it flies away. */
const DAY_TITLE_MS = 1000;
/** ms that the loading screen takes to fade out. */
const LOADING_FADE_MS = 250;

const dayText = (day: number) => `第${day}天`;
const dayTextOrNone = (day: number) => (day ? dayText(day) : "");

/** The view on an island, or aboard the ship. */
type View = DayStatusModeComponent | SpaceDayStatusHudComponent;

export class DayStatusHud extends Screen<View> {
  static override UIName = "DayStatusHud";
  protected get Binding(): { createInstance(): View } {
    return RunHelper.GetNowIsSpaceMode() ? SpaceDayStatusHudComponent : DayStatusModeComponent;
  }
  private ship: ShipButtons | null = null;

  isOpenTask = false;
  /** The player has opened a day with the book before, so the finger needn't point at it at once. */
  guidance_BookBtn = true;
  /** Engine time in ms at which the day began, or the book was last pressed. */
  lastTime = 0;
  /** Engine time in ms at which the task boards were last refreshed. */
  lastRefreshTaskTs = 0;
  /** The night is over, but the animation of the new day hasn't started yet. */
  private isMorningDue = false;
  /** Engine time in ms at which the loading screen was last seen. */
  private loadingSeenAt = Number.NEGATIVE_INFINITY;

  protected override wire(view: View) {
    this.isOpenTask = true;
    this.lastTime = engine.clock.now;
    GameUIEvents.GameUIEvents.Register(this, this.OnGameUIEvent);
    view.m_BookBtn.onClick(() => this.openDay(view));
    const { m_InGameTaskBtn: tasks } = view;
    tasks.m_InGameTaskBtn.onClick(() => this.foldTasks(view));
    tasks.m_InGameTaskInfoBtn.onClick(() => this.ShowUI("TaskUI"));
    tasks.m_MapTaskInfoBtn.onClick(() => openScreen("TaskUI", "setDaily"));
    if (view instanceof SpaceDayStatusHudComponent)
      this.ship = new ShipButtons(view, (id) => this.startShipEvent(id));
    this.refreshTasks(view);
  }

  protected override fill({ m_BookBtn }: View) {
    if (finishedRuns() === 0) this.guidance_BookBtn = player().GetSaveKey(GuideStep.oneBookBtn);
    m_BookBtn.m_finger.visible = !this.guidance_BookBtn;
  }
  override UnLoad() {
    GameUIEvents.GameUIEvents.RemoveTargetCallBack(this);
    this.isMorningDue = false;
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

  OnGameUIEvent(...[name, day]: GameUIEvent) {
    const { view } = this;
    if (!view) return;
    switch (name) {
      case GameUIEvents.GameUIEvents_ShowDarkNow: {
        view.m_Day.title = dayTextOrNone(day);
        const night = RunHelper.GetNowIsSpaceMode() ? "Aboard" : "Numbered";
        view.m_Night.m_c1.page = day ? night : "First";
        return view.m_ShowDarkNow.play();
      }
      case GameUIEvents.GameUIEvents_ShowDark:
        view.m_Day.title = view.m_Night.m_n171.text = dayTextOrNone(day);
        view.m_Night.m_c1.page = "Beach";
        return view.m_ShowDark.play();
      case GameUIEvents.GameUIEvents_HideDark:
        return this.endNight(view, day);
      case GameUIEvents.GameUIEvents_FreshdayTxt:
        view.m_Day.title = dayTextOrNone(day);
        if (view.m_Night.visible && !view.m_ShowDay.playing) view.m_Night.m_n171.text = dayTextOrNone(day);
        return;
      case GameUIEvents.GameUIEvents_SetStartMode:
        return this.SetStartMode();
      case GameUIEvents.GameUIEvents_SetDeal:
        this.SetDealMode();
        // A day without any question also gets its morning animation, if a survivor is there to see it.
        if (RunHelper.GetUnits().every(({ isDead, isOutside }) => isDead || isOutside)) return;
        if (view.m_Night.visible && !view.m_ShowDay.playing && !this.isMorningDue)
          this.endNight(view, RunHelper.GetMainCom()?.day ?? 0);
    }
  }

  private endNight(view: View, day: number) {
    view.m_BigDayText.text = dayTextOrNone(day);
    view.m_DayText.text = dayText(day);
    view.m_Night.m_n171.text = "";
    this.isMorningDue = true;
    if (!this.ship) return;
    MapRefreshHelper.MarkAllFresh();
    startSpaceGuides(day);
  }
  /** Plays the animation of the new day, once the survivors' skeletons are loaded and the loading screen is gone. */
  private startMorning(view: View) {
    if (ModuleCenter.ResModule.hasPendingSpines) return;
    const { now } = engine.clock;
    if (ModuleCenter.UIModule.GetUI("LoadingUI").isShown) this.loadingSeenAt = now; // that has a title of its own
    if (now - this.loadingSeenAt < LOADING_FADE_MS) return;
    this.isMorningDue = false;
    view.m_Night.m_n171.text = view.m_DayText.text;
    this.lastTime = now;
    engine.clock.once(DAY_TITLE_MS, this, () => {
      view.m_Night.m_n171.text = ""; // the outline of the day's letters, which fly away now
    });
    view.m_ShowDay.play(1, () => {
      if (view instanceof DayStatusModeComponent)
        view.m_told.page = isHintDay() && !player().GetSaveKey(GuideStep.oneSurvivor) ? "yes" : "no";
    });
  }

  /** Aboard, the player may put a question aside: the ship's buttons then work as in the morning. */
  private updateMode({ m_Mode }: View) {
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

  /** Starts an event from a button of the ship. Before the day is opened, the player may do so as often as he likes. */
  private startShipEvent(event: string) {
    triggerEventNow(event);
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
    if (this.isMorningDue) this.startMorning(view);
    if (view instanceof DayStatusModeComponent) updateSurvivorHint(view);
    this.updateMode(view);
    hideCoveredBoards(view.m_InGameTaskBtn);
    const { now } = engine.clock;
    if (now - this.lastRefreshTaskTs > TASK_REFRESH_MS) this.refreshTasks(view);
    const isNew = this.guidance_BookBtn && (RunHelper.GetMainCom()?.day ?? 0) <= LAST_BOOK_HINT_DAY;
    if (isNew && now - this.lastTime > BOOK_HINT_DELAY_MS) view.m_BookBtn.m_finger.visible = true;
  }
}

/**
 * The first run's mornings on which a sign beside the crab tells that a tap on a survivor shows how he is, and what laughing is for.
 * Later, a letter is washed ashore at its place.
 */
function isHintDay() {
  const day = RunHelper.GetMainCom()?.day ?? 0;
  return finishedRuns() === 0 && (day === 2 || day === 3);
}
/** Once the player has tapped a survivor beside the sign, it doesn't come back. */
function updateSurvivorHint({ m_told, m_Mode }: DayStatusModeComponent) {
  if (!isHintDay()) m_told.page = "no";
  const isRead = m_told.page === "yes" && m_Mode.page === "start";
  if (!isRead || player().GetSaveKey(GuideStep.oneSurvivor)) return;
  if (ModuleCenter.UIModule.GetUI("CharStateLayerUI").hasBubble)
    player().AddSaveKey(GuideStep.oneSurvivor, "true");
}
