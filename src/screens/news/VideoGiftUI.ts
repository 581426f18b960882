/** Offers gifts for watching a video: diamonds and coins once, hats three times. */
import { playSound } from "../../core/audio/playSound";
import { AwardType } from "../../core/vocabulary/awards";
import { GiftType } from "../../core/vocabulary/offers";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { RunHelper } from "../../rules/RunHelper";
import { VideoGiftUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { GetMaxRecvTimes, GetRecvTimes, GIFT_COUNT_KEY } from "../home/videoGifts";

const { Diamond, Coin, Skin } = AwardType;
type Gift = { place: VideoAdPlace; awards: [type: AwardType, count: number][] };
const gifts: Record<GiftType, Gift> = {
  CurrencyGift: {
    place: VideoAdPlace.External_VideoCurrencyGift,
    awards: [
      [Diamond, 888],
      [Coin, 8888],
    ],
  },
  SkinGift: {
    place: VideoAdPlace.External_VideoSkinGift,
    awards: new Array(5).fill([Skin, 1]),
  },
};
/** Adds each award to the save before the next one is drawn, so that no two hats are the same. */
const giveAwards = ({ awards }: Gift) =>
  awards.map(([type, count]) => {
    const award = GameHelper.PackageAwardData(type, type, count);
    GameHelper.AddAward([award]);
    return award;
  });

export class VideoGiftUI extends Screen<VideoGiftUIComponent> {
  static override UIName = "VideoGiftUI";
  static readonly GetMaxRecvTimes = GetMaxRecvTimes;
  static readonly GetRecvTimes = GetRecvTimes;
  protected readonly Binding = VideoGiftUIComponent;
  nowGiftType: GiftType = GiftType.CurrencyGift;

  protected override wire(view: VideoGiftUIComponent) {
    view.m_closeBtn.onClick(() => this.Hide());
    view.m_GetBtn.onClick(() => {
      const gift = this.nowGiftType;
      GameHelper.WatchVideoOrShare(0, () => this.Reward(gift), gifts[gift].place, view.m_GetBtn);
    });
  }
  override Show() {
    super.Show();
    playSound("Pop");
  }

  /** To be called after the screen was shown. */
  Init(gift: GiftType) {
    this.nowGiftType = gift;
    this.Refresh();
  }

  Refresh() {
    const { view, nowGiftType: gift } = this;
    if (!view) return;
    const [taken, limit] = [GetRecvTimes(gift), GetMaxRecvTimes(gift)];
    view.m_Type.page = gift;
    view.m_text_limit.text = `限购(${taken}/${limit})`;
    view.m_GetBtn.enabled = taken < limit;
    GameHelper.SetVideoBtnPage(view.m_GetBtn, gifts[gift].place);
  }

  /** Returns the gift that the video was started for. By now this window may be closed, or show the other gift. */
  private Reward(gift: GiftType) {
    if (GetRecvTimes(gift) >= GetMaxRecvTimes(gift)) return;
    RunHelper.StatGlobal(`${GIFT_COUNT_KEY}${gift}+1`);
    GameHelper.ShowAwards(giveAwards(gifts[gift]), VideoGiftUI.UIName);
    this.Refresh();
    if (gift === this.nowGiftType && GetRecvTimes(gift) >= GetMaxRecvTimes(gift)) this.Hide();
  }
}
