/** What stands between the player and a reward: a video, or a friend to whom the game is shown. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { TodayCondition } from "../../rules/conditions/TodayCondition";
import { RunHelper } from "../../rules/RunHelper";
import { type Component, Label } from "../../toolkit/widgets";
import { topBar } from "./topBar";

/** 0 watches a video, 1 shares. */
type Mode = 0 | 1;

/** By place: what was asked for last. It is paid once, however often it was asked for, and whatever is closed by then. */
const waiting = new Map<string, () => void>();

/** Where there are no videos, each offer pays at once; without an end to it no price would mean anything. */
const isFree = () =>
  MyGameConfig.IsFreeVideo || MyGameConfig.IsInWebTest || !ModuleCenter.PlatformModule.platform;
const countOf = (place: string) => `Free_${place}`;
const isSpent = (place: string) =>
  isFree() && Number(TodayCondition.GetToday(countOf(place))) >= settings.offers.freeADay;

export const rewardGate = {
  IsVideoFree: isFree,

  /** `onDone` is only called when the video was seen to its end, or the game was shared. */
  WatchVideoOrShare(
    mode: Mode,
    onDone: () => void,
    place: string = VideoAdPlace.External_VideoCurrencyGift,
    button: { greyed: boolean } | null = null,
  ) {
    if (isSpent(place)) {
      topBar.ShowTip("今天送完了，明天还有。");
      return;
    }
    if (isFree()) {
      GameLog.Log("不用看视频", place);
      RunHelper.Fun_Today("Video+1");
      RunHelper.Fun_Today(`${countOf(place)}+1`);
      onDone();
      return;
    }
    GameLog.Log("要奖励", place);
    waiting.set(place, onDone);
    const pay = () => {
      const due = waiting.get(place);
      waiting.delete(place);
      if (!due) return;
      RunHelper.Fun_Today("Video+1");
      due();
    };
    const { PlatformModule } = ModuleCenter;
    if (mode === 1 && PlatformModule.PlatformSettingData()?.UseShare) PlatformModule.ShareBase(pay);
    else PlatformModule.WatchVideo(pay, place, button);
  },

  /** The film is only on buttons that start a video. `isGift`: this one doesn't, whatever the host has. */
  SetVideoCost(button: { readonly m_costs: { page: string } }, isGift = false) {
    button.m_costs.page = isGift || isFree() ? "nothing" : "video";
  },

  /** TT has a picture of its own for it. A button whose offer is used up for today says so. */
  SetVideoBtnPage(button: Component | null, place = "") {
    button?.controller("Platform")?.select(MyGameConfig.Platform === "TT" ? "TT" : "other");
    if (!button || !isSpent(place)) return;
    button.greyed = true;
    if (button instanceof Label) button.title = "明天还有";
  },
};
