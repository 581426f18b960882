/** Dialog that shows one achievement: its progress, or the day on which it was reached, and its reward. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { Time_SetTimeTransition } from "../../core/toolbox/time";
import type { AchieveRow } from "../../data/tables/rows";
import { player, tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { AchievementInfoUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { claimAchievements, recordOf, rewardsOf, stateOf } from "./achievements";

/** The dialog's pages by the achievement's state. */
const pages = { Unaccalimed: "InProgress", Reached: "CanReceive", Claimed: "Received" } as const;
/** Pictures of rewards; a reward that isn't listed has a picture of its own name. */
const rewardPictures: Record<string, string> = { Diamond: "Diamonds", Energy: "tili" };
/** Added to the bar's share, so that a bar without progress is still visible. */
const MIN_BAR_SHARE = 0.01;

export class AchievementInfoView extends Screen<AchievementInfoUIComponent> {
  static override UIName = "AchievementInfoView";
  override canBeTop = false;
  protected readonly Binding = AchievementInfoUIComponent;
  achieveId = "";

  /** Call it before the dialog is shown. */
  SetAchieveId(id: string) {
    this.achieveId = id;
  }

  protected override wire(view: AchievementInfoUIComponent) {
    for (const closer of [view.m_Bg, view.m_CloseBtn]) closer.onClick(() => this.Hide());
    const row = tables().achieve.GetByKey(this.achieveId);
    if (!row) return;
    view.m_reciveBtn.onClick(() => this.claim(view, row));
    this.showAchievement(view, row);
  }
  override Hide() {
    super.Hide();
    ModuleCenter.UIModule.GetUI("AchievementUI").achievementList();
  }

  private showAchievement(view: AchievementInfoUIComponent, row: AchieveRow) {
    const { Name, Info, Icon, Threshold } = row;
    const canClaim = stateOf(row) === "Reached";
    view.m_state.page = pages[stateOf(row)];
    view.m_achieveName.text = Name;
    view.m_detailText.text = `详情：${Info}`;
    view.m_icon.url = ResPath.GetIcon(Icon);
    view.m_reciveBtn.greyed = !canClaim;
    view.m_hint.visible = canClaim && !player().GetSaveKey("oneChengJiu3");

    const { nian, yue, day } = Time_SetTimeTransition(recordOf(row)?.unlockTime ?? 0);
    view.m_timeText.text = `记于${nian}年${yue}月${day}日`;
    view.m_doneBar.value = view.m_doneBar.max;
    view.m_doneText.text = `${Threshold}/${Threshold}`;
    const value = Number(ConditionMgr.GetDynamicValue(row.Progress)) || 0;
    view.m_Bar.max = 1;
    view.m_Bar.value = value / Threshold + MIN_BAR_SHARE;
    view.m_numText.text = `${value}/${Threshold}`;

    const rewards = rewardsOf(row);
    const list = view.m_rewardList;
    list.itemRenderer = (index, item) => {
      const { kind, amount } = rewards[index];
      item.m_icon.url = ResPath.GetIcon(rewardPictures[kind] ?? kind);
      item.m_count.text = `x${amount}`;
    };
    list.width *= rewards.length;
    list.count = rewards.length;
  }

  private claim(view: AchievementInfoUIComponent, row: AchieveRow) {
    if (view.m_hint.visible) player().AddSaveKey("oneChengJiu3", "true");
    if (claimAchievements([row], 1)) this.Hide();
  }
}
