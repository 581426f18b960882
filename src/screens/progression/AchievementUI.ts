/** Screen with the player's achievements as medals. A video ad claims all waiting rewards at once, and doubles them. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import type { AchieveRow } from "../../data/tables/rows";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { player, tables } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import { type AchievementItemCom, AchievementUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { claimAchievements, isDone, shownAchievements, stateOf } from "./achievements";

const { External_AchievementDoubleReward: place } = VideoAdPlace;

export class AchievementUI extends Screen<AchievementUIComponent> {
  static override UIName = "AchievementUI";
  protected readonly Binding = AchievementUIComponent;
  achieveDataList: readonly AchieveRow[] = [];
  showAchieveDataList: AchieveRow[] = [];
  /**
   * Achievements that could be claimed when the player asked for the video: their rewards are doubled even if he claims them
   * meanwhile.
   */
  private promised: readonly AchieveRow[] = [];
  /** The player has already followed the finger that points at the first medal, or there was nothing to claim yet. */
  private isGuided = true;

  protected override wire(view: AchievementUIComponent) {
    view.m_CloseBtn.onClick(() => this.Hide());
    GameHelper.SetVideoBtnPage(view.m_DoubleReciveBtn, place);
    view.m_DoubleReciveBtn.onClick(() => {
      if (Guides.getIsEnterAchievements()) {
        Guides.EnterAchievementsStep = 3;
        this.promised = []; // from a video that wasn't watched to its end
        this.DoubleRecive();
        return;
      }
      this.promised = this.achieveDataList.filter((row) => stateOf(row) === "Reached");
      GameHelper.WatchVideoOrShare(0, () => this.DoubleRecive(), place, view.m_DoubleReciveBtn);
    });
    PublisherTracker.TrackAdButton(place);
    view.m_AchievementList.itemRenderer = (index, item) => this.onRenderItem(index, item);
    view.m_AchievementList.onClickItem((_, index) => this.open(this.showAchieveDataList[index]));
    this.achievementList();

    const bar = view.m_AchieveBar;
    bar.max = this.achieveDataList.length;
    bar.value = this.showAchieveDataList.filter(isDone).length;
    bar.m_title.text = `${bar.value}/${bar.max}`;
    this.frame(view);
  }
  /** Also called when the screen isn't shown, as part of hiding all screens: then the home must not open. */
  override Hide() {
    const { isShown } = this;
    super.Hide();
    if (isShown) this.ShowUI("CoverUI");
  }

  achievementList() {
    const { view } = this;
    if (!view) return;
    this.achieveDataList = tables().achieve.GetDataList();
    this.showAchieveDataList = shownAchievements();
    view.m_AchievementList.count = this.showAchieveDataList.length;
  }
  private onRenderItem(index: number, item: AchievementItemCom) {
    const row = this.showAchieveDataList[index];
    const state = stateOf(row);
    const isFirst = index === 0 && state === "Reached";
    if (isFirst) this.isGuided = player().GetSaveKey("oneChengJiu2");
    item.m_state.page = state;
    item.m_name1.text = row.Name;
    item.m_name2.text = row.Name;
    item.m_icon.url = ResPath.GetIcon(row.Icon);
    // With several rewards to claim the finger is left out, as one button claims them all.
    const next = this.showAchieveDataList[index + 1];
    item.m_finger.visible = isFirst && !this.isGuided && !(next && stateOf(next) === "Reached");
  }
  private open({ ID }: AchieveRow) {
    const popup = ModuleCenter.UIModule.GetUI("AchievementInfoView");
    popup.SetAchieveId(ID);
    popup.Show();
    if (this.isGuided) return;
    this.isGuided = true;
    player().AddSaveKey("oneChengJiu2", "true");
  }

  DoubleRecive() {
    claimAchievements(this.achieveDataList, 2, this.promised);
    this.promised = [];
    this.achievementList();
  }

  protected override frame({ m_DoubleReciveBtn: button }: AchievementUIComponent) {
    button.touchable = RunHelper.CanGetAchieveReward();
    // While the guide runs, the button shows no film, as it needs no video: else the player would claim medal by medal to avoid
    // one.
    if (button.touchable) GameHelper.SetVideoBtnPage(button, place, Guides.getIsEnterAchievements());
    else button.greyed = true;
  }
}
