/** A card for each facility that has got better; or, as a preview, for what the next level will bring. */
import { play } from "../../core/audio/play";
import { ResPath } from "../../core/res/ResPath";
import { camp } from "../../rules/camp/Camp";
import { tables } from "../../rules/data";
import { ResearchLevelUpUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { facilityName, gives, isTower } from "./look";

export class ResearchLevelUpUI extends Screen<ResearchLevelUpUIComponent> {
  static override UIName = "ResearchLevelUpUI";
  protected readonly Binding = ResearchLevelUpUIComponent;

  typeList: readonly string[] = [];
  /** Of the next one. */
  index = 0;
  /** They have got better already. */
  isShowTittle = true;

  setNowResearch(types: readonly string[]) {
    this.typeList = types;
  }
  SetLevelUpMode(isOver: boolean) {
    this.isShowTittle = isOver;
  }

  /** They have got better, maybe while others are still being shown. */
  celebrate(types: readonly string[]) {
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
  /** Anew, with what it was given. */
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
    view.m_infoText.text = gives(row);
    view.m_t0.play();
    if (this.isShowTittle) play("QuestComplete");
  }
}
