/** Screen with the player's tasks: the main ones, whose rewards are claimed at home, and those of the current run. */
import { playSound } from "../../core/audio/playSound";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { TaskRow } from "../../data/tables/rows";
import { countedRuns } from "../../rules/career";
import { tables } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import { dailyTasks, mainTasks, taskOfChallenge } from "../../rules/tasks";
import { type TaskItemCom, TaskUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { claimTask } from "./claimTask";
import { RenderTaskItem } from "./RenderTaskItem";

type Page = "mainPage" | "daily";

const MAX_NOTE_SCALE = 1.7;
/** px of free height below the tasks for which the note has its normal size. */
const NOTE_SPACE = 460;

export class TaskUI extends Screen<TaskUIComponent> {
  static override UIName = "TaskUI";
  protected readonly Binding = TaskUIComponent;
  taskList: readonly TaskRow[] = [];
  /** The listed tasks, in their order. */
  mainTaskDataList: TaskRow[] = [];
  dailyTaskDataList: TaskRow[] = [];

  protected override wire(view: TaskUIComponent) {
    this.taskList = tables().task.GetDatas();
    view.m_CloseBtn.onClick(() => this.close());
    view.m_mainTabBtn.onClick(() => this.choose(view, "mainPage"));
    view.m_dailyTabBtn.onClick(() => this.choose(view, "daily"));
    view.m_mainTaskList.itemRenderer = (index, item) => this.mainTaskRenderItem(index, item);
    view.m_dailyTaskList.itemRenderer = (index, item) => this.dailyTaskRenderItem(index, item);

    const isInSpace = RunHelper.isOnInGame && RunHelper.GetNowIsSpaceMode();
    view.m_mainTabBtn.visible = !isInSpace;
    view.m_dailyTabBtn.visible = RunHelper.isOnInGame && !isInSpace;
    this.refreshTask();
    this.choose(view, isInSpace || taskOfChallenge() ? "daily" : "mainPage");
  }

  private close() {
    this.HideUI("TaskUI");
    const home = ModuleCenter.UIModule.GetUI("CoverUI");
    if (home.isShown) home.SetUnlockStage();
  }

  setDaily() {
    if (this.view) this.choose(this.view, "daily");
  }
  private choose(view: TaskUIComponent, page: Page) {
    view.m_pageCtrl.page = page;
    view.m_mainTabBtn.m_c1.page = page === "mainPage" ? "choose" : "noChoose";
    view.m_dailyTabBtn.m_c1.page = page === "daily" ? "choose" : "noChoose";
    this.fitNote(view);
  }
  /** Centres the note in the space below the list, and enlarges it if there is much space. */
  private fitNote({ m_pageCtrl, m_dailyTaskList, m_mainTaskList, m_note: note }: TaskUIComponent) {
    const list = m_pageCtrl.page === "daily" ? m_dailyTaskList : m_mainTaskList;
    const last = list.itemAt(list.count - 1);
    const listBottom = last ? last.y + last.height : 0;
    const free = list.height - listBottom;
    note.m_page.page = last ? m_pageCtrl.page : "nothing";
    note.visible = free > note.height;
    note.scaleX = note.scaleY = Math.min(MAX_NOTE_SCALE, Math.max(1, free / NOTE_SPACE));
    note.y = list.y + listBottom + (free - note.height) / 2;
  }

  // ---------- lists ----------

  refreshTask() {
    const { view } = this;
    if (!view) return;
    this.refreashMainTask(view);
    if (RunHelper.isOnInGame) this.refreashDailyTask(view);
    view.m_dailyTabRedPoint.visible = view.m_dailyTabBtn.visible && GameHelper.DailyTaskRedDot();
    this.fitNote(view);
  }
  private refreashMainTask(view: TaskUIComponent) {
    this.mainTaskDataList = mainTasks();
    view.m_mainTaskList.count = this.mainTaskDataList.length;
    view.m_mainTabRedPoint.visible = view.m_mainTabBtn.visible && GameHelper.MainTaskRedDot();
  }
  private refreashDailyTask(view: TaskUIComponent) {
    this.dailyTaskDataList = dailyTasks();
    view.m_dailyTaskList.count = this.dailyTaskDataList.length;
  }

  private mainTaskRenderItem(index: number, item: TaskItemCom) {
    RenderTaskItem(item, this.mainTaskDataList[index]);
    item.m_subBtn.onClick(() => this.claim(index, item));
  }
  /** Has no button, as rewards of these tasks are paid when the run ends. */
  private dailyTaskRenderItem(index: number, item: TaskItemCom) {
    RenderTaskItem(item, this.dailyTaskDataList[index]);
  }

  private claim(index: number, item: TaskItemCom) {
    const isAtHome = !RunHelper.isOnInGame; // during a run nothing can be claimed, so the guides don't go on either
    if (isAtHome && !Guides.Guidance_ReivceTaskReward1) Guides.ReivceTaskReward1Step = 3;
    if (isAtHome && !Guides.Guidance_ReivceTaskReward2 && countedRuns() === 2)
      Guides.ReivceTaskReward2Step = 2;
    const from = item.m_subBtn.toStage(100, 35);
    claimTask(this.mainTaskDataList[index], TaskUI.UIName, (coins) => {
      if (coins > 0) GameHelper.PlayCoinGain(coins, from);
      playSound("Finish");
      this.refreshTask();
    });
  }
}
