/** What 周到 asks for: tasks that take many runs, paid at home, and during a run those of today. */
import { play } from "../../core/audio/play";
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

/** Of who speaks below the tasks; and px of free paper that he has for himself at his usual size. */
const [LARGEST, AROUND] = [1.7, 460];

export class TaskUI extends Screen<TaskUIComponent> {
  static override UIName = "TaskUI";
  protected readonly Binding = TaskUIComponent;
  taskList: readonly TaskRow[] = [];
  /** As they are shown. */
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
    this.fillRest(view);
  }
  /** Stands in the middle of what the list leaves free, the larger the more that is. */
  private fillRest({ m_pageCtrl, m_dailyTaskList, m_mainTaskList, m_note: note }: TaskUIComponent) {
    const list = m_pageCtrl.page === "daily" ? m_dailyTaskList : m_mainTaskList;
    const last = list.itemAt(list.count - 1);
    const filled = last ? last.y + last.height : 0;
    const free = list.height - filled;
    note.m_page.page = last ? m_pageCtrl.page : "nothing";
    note.visible = free > note.height;
    note.scaleX = note.scaleY = Math.min(LARGEST, Math.max(1, free / AROUND));
    note.y = list.y + filled + (free - note.height) / 2;
  }

  // ---------- lists ----------

  refreshTask() {
    const { view } = this;
    if (!view) return;
    this.refreashMainTask(view);
    if (RunHelper.isOnInGame) this.refreashDailyTask(view);
    view.m_dailyTabRedPoint.visible = view.m_dailyTabBtn.visible && GameHelper.DailyTaskRedDot();
    this.fillRest(view);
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
  /** They are paid when the run ends. */
  private dailyTaskRenderItem(index: number, item: TaskItemCom) {
    RenderTaskItem(item, this.dailyTaskDataList[index]);
  }

  private claim(index: number, item: TaskItemCom) {
    const isAtHome = !RunHelper.isOnInGame; // during a run nothing can be claimed, nor learned
    if (isAtHome && !Guides.Guidance_ReivceTaskReward1) Guides.ReivceTaskReward1Step = 3;
    if (isAtHome && !Guides.Guidance_ReivceTaskReward2 && countedRuns() === 2)
      Guides.ReivceTaskReward2Step = 2;
    const from = item.m_subBtn.toStage(100, 35);
    claimTask(this.mainTaskDataList[index], TaskUI.UIName, (coins) => {
      if (coins > 0) GameHelper.PlayCoinGain(coins, from);
      play("Finish");
      this.refreshTask();
    });
  }
}
