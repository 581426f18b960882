/** Shows a card for each facility that has reached a new level, or a preview of a facility's next level. */
import { playSound } from "../../core/audio/playSound";
import { ResPath } from "../../core/res/ResPath";
import { camp } from "../../rules/camp/Camp";
import { tables } from "../../rules/data";
import { ResearchLevelUpUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { facilityName, isTower, levelUpText } from "./campDisplay";

export class ResearchLevelUpUI extends Screen<ResearchLevelUpUIComponent> {
  static override UIName = "ResearchLevelUpUI";
  protected readonly Binding = ResearchLevelUpUIComponent;

  typeList: readonly string[] = [];
  /** Index in `typeList` of the facility whose card comes next. */
  index = 0;
  /** True when the new levels are reached; false for a preview. */
  isShowTittle = true;

  setNowResearch(types: readonly string[]) {
    this.typeList = types;
  }
  SetLevelUpMode(isOver: boolean) {
    this.isShowTittle = isOver;
  }

  /** Shows facilities that have reached a new level; if cards of others are still shown, these follow them. */
  showLevelUps(types: readonly string[]) {
    if (this.isShown && this.isShowTittle) {
      this.typeList = [...this.typeList, ...types];
      return;
    }
    this.SetLevelUpMode(true);
    this.setNowResearch(types);
    this.Show();
  }

  protected override wire(view: ResearchLevelUpUIComponent) {
    view.m_mode.page = this.isShowTittle ? "after" : "before";
    view.m_nextBtn.onClick(() => this.next(view));
    this.index = 0;
    this.next(view);
  }
  /** Begins again if the screen is already shown, as it may have been given other facilities. */
  override Show() {
    if (this.isShown) this.Hide();
    super.Show();
  }

  private next(view: ResearchLevelUpUIComponent) {
    const type = this.typeList[this.index++];
    if (type) this.showInfo(view, type);
    else this.Hide();
  }

  showInfo(view: ResearchLevelUpUIComponent, type: string) {
    const { level } = camp.facility(type);
    const old = this.isShowTittle ? level - 1 : level;
    const row = tables().research.Get(`${type}_${old}`);
    if (!row) return;
    view.m_Icon.url = ResPath.GetCamp(`${type}_${old + 1}`);
    view.m_height.page = isTower(type, old + 1) ? "tower" : "low";
    view.m_nameText.text = facilityName(row);
    view.m_oldLevel.text = `Lv.${old}`;
    view.m_nowLevel.text = `Lv.${old + 1}`;
    view.m_infoText.text = levelUpText(row);
    view.m_t0.play();
    if (this.isShowTittle) playSound("QuestComplete");
  }
}
