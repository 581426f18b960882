/** Rewards for watching a video or sharing the game. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { TodayCondition } from "../../rules/conditions/TodayCondition";
import { player } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { isVideoOwed, recordVideo, takeOwedVideo } from "../../rules/run/dayRollback";
import type { Button, Controller } from "../../toolkit/widgets";
import { topBar } from "./topBar";

/** 0 for watching a video, 1 for sharing. */
type Mode = 0 | 1;
type VideoButton = Button & { readonly m_Platform: Controller<"other" | "TT" | "free"> };

/**
 * Reward that was requested last, by ad place. It is given once, even if it was requested several times, or the screen
 * was closed meanwhile.
 */
const pendingRewards = new Map<string, () => void>();

/**
 * Whether rewards are given without a video, because the host has none. They are limited per day, since otherwise
 * prices would be meaningless.
 */
const isFree = () =>
  MyGameConfig.IsFreeVideo || MyGameConfig.IsInWebTest || !ModuleCenter.PlatformModule.platform;
/** Name of the counter for today's free rewards of an ad place. */
const freeCountKey = (place: string) => `Free_${place}`;
/** Whether today's free rewards of an ad place are used up. */
const isUsedUp = (place: string) =>
  isFree() && Number(TodayCondition.GetToday(freeCountKey(place))) >= settings.offers.freeADay;

export const rewardGate = {
  IsVideoFree: isFree,
  IsRewardLeft: (place: string) => isVideoOwed(place) || !isUsedUp(place),

  /** Gives a reward: `onDone` is called after the video was watched to the end, or the game was shared. */
  WatchVideoOrShare(
    mode: Mode,
    onDone: () => void,
    place: string = VideoAdPlace.External_VideoCurrencyGift,
    button: VideoButton | null = null,
  ) {
    const giveReward = () => {
      recordVideo(place);
      onDone();
      player().Save(true); // after a video, phones may be low on memory and close the game without notice
    };
    if (takeOwedVideo(place)) return giveReward();
    if (isUsedUp(place)) {
      topBar.ShowTip("今天送完了，明天还有。");
      return;
    }
    if (isFree()) {
      GameLog.Log("不用看视频", place);
      RunHelper.Fun_Today("Video+1");
      RunHelper.Fun_Today(`${freeCountKey(place)}+1`);
      giveReward();
      if (button && !button.disposed && isUsedUp(place)) rewardGate.SetVideoBtnPage(button, place);
      return;
    }
    GameLog.Log("要奖励", place);
    pendingRewards.set(place, giveReward);
    const givePendingReward = () => {
      const reward = pendingRewards.get(place);
      pendingRewards.delete(place);
      if (!reward) return;
      RunHelper.Fun_Today("Video+1");
      reward();
    };
    const { PlatformModule } = ModuleCenter;
    if (mode === 1 && PlatformModule.PlatformSettingData()?.UseShare)
      PlatformModule.ShareBase(givePendingReward);
    else PlatformModule.WatchVideo(givePendingReward, place, button);
  },

  /**
   * Sets the look of a button that offers a reward for a video: with the video icon, which differs on TT; without it
   * when the reward is free or `isGift`; greyed out when today's rewards are used up.
   */
  SetVideoBtnPage(button: VideoButton, place = "", isGift = false) {
    const isFreeReward = isGift || isVideoOwed(place) || isFree();
    button.m_Platform.page = isFreeReward
      ? "free"
      : MyGameConfig.Platform === PlatformType.TT
        ? "TT"
        : "other";
    button.greyed = !isGift && !rewardGate.IsRewardLeft(place);
    if (button.greyed) button.title = "明天还有";
    else if (isFreeReward) button.title = button.title.replace("看视频，", "").replace("看视频", "免费");
  },
};
