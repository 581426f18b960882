/** Offers diamonds or coins for a video, when the player has too few. */
import { ResPath } from "../../core/res/ResPath";
import { AwardItem } from "../../core/vocabulary/awards";
import { CurrencyType } from "../../core/vocabulary/offers";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { tables } from "../../rules/data";
import { CurrencyGetUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

const offers = {
  Diamond: {
    name: "钻石",
    place: VideoAdPlace.External_VideoAddDiamond,
    count: () => tables().gameRule.GetDiamond_VideoAdd(),
  },
  Coin: {
    name: "金币",
    place: VideoAdPlace.External_VideoAddCoin,
    count: () => tables().gameRule.GetCoinRule(),
  },
};

export class CurrencyGetUI extends Screen<CurrencyGetUIComponent> {
  static override UIName = "CurrencyGetUI";
  protected readonly Binding = CurrencyGetUIComponent;
  currencyType: CurrencyType = CurrencyType.Diamond;
  currencyCount = 500;

  /** To be called before the screen is shown. */
  SetCurrencyKind(kind: CurrencyType) {
    this.currencyType = kind;
  }

  protected override wire(view: CurrencyGetUIComponent) {
    view.m_GetBtn.onClick(() => {
      const { currencyType: kind, currencyCount: count } = this;
      const award = new AwardItem(kind, kind, count);
      GameHelper.WatchVideoOrShare(0, () => this.reward(award), offers[kind].place, view.m_GetBtn);
    });
    for (const button of [view.m_Bg, view.m_closeBtn]) button.onClick(() => this.Hide());
  }
  protected override fill(view: CurrencyGetUIComponent) {
    this.Refresh(view);
  }

  Refresh(view: CurrencyGetUIComponent) {
    const { currencyType } = this;
    const { name, count, place } = offers[currencyType];
    GameHelper.SetVideoBtnPage(view.m_GetBtn, place);
    this.currencyCount = count();
    view.m_c_type.page = currencyType;
    view.m_CurrencyIcon.url = ResPath.GetToolkit_Icon(currencyType);
    view.m_Label.text = `${name}+${this.currencyCount}`;
  }

  /** Returns the award that the video was started for. By now this window may be closed, or offer the other currency. */
  private reward(award: AwardItem) {
    if (award.type === this.currencyType) this.Hide();
    GameHelper.GetAwardShow([award], true, CurrencyGetUI.UIName);
  }
}
