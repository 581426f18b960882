/** A gift for a video: money once, hats three times. */
import { play } from "../../core/audio/play";
import { AwardType } from "../../core/vocabulary/awards";
import { GiftType } from "../../core/vocabulary/offers";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { RunHelper } from "../../rules/RunHelper";
import { VideoGiftUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { GetMaxRecvTimes, GetRecvTimes, GIFTS_TAKEN } from "../home/videoGifts";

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
/** Each is the player's before the next one is drawn: so no two hats are the same. */
const give = ({ awards }: Gift) =>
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
    play("Pop");
  }

  /** Once it is shown. */
  Init(gift: GiftType) {
    this.nowGiftType = gift;
    this.Refresh();
  }

  Refresh() {
    const { view, nowGiftType: gift } = this;
    if (!view) return;
    const [taken, most] = [GetRecvTimes(gift), GetMaxRecvTimes(gift)];
    view.m_Type.page = gift;
    view.m_text_limit.text = `限购(${taken}/${most})`;
    view.m_GetBtn.enabled = taken < most;
    GameHelper.SetVideoBtnPage(view.m_GetBtn, gifts[gift].place);
  }

  /** The gift that the video was watched for: by now the window may be closed, or show the other one. */
  private Reward(gift: GiftType) {
    if (GetRecvTimes(gift) >= GetMaxRecvTimes(gift)) return;
    RunHelper.StatGlobal(`${GIFTS_TAKEN}${gift}+1`);
    GameHelper.ShowAwards(give(gifts[gift]), VideoGiftUI.UIName);
    this.Refresh();
    if (gift === this.nowGiftType && GetRecvTimes(gift) >= GetMaxRecvTimes(gift)) this.Hide();
  }
}
