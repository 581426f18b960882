/** What stands between the player and a reward: a video, or a friend to whom the game is shown. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { RunHelper } from "../../rules/RunHelper";

/** 0 watches a video, 1 shares. */
type Mode = 0 | 1;

export const rewardGate = {
  /** `onDone` is only called when the video was seen to its end, or the game was shared. */
  WatchVideoOrShare(
    mode: Mode,
    onDone: () => void,
    place: string = VideoAdPlace.External_VideoCurrencyGift,
    button: { greyed: boolean } | null = null,
  ) {
    RunHelper.Fun_Today("Video+1");
    if (MyGameConfig.IsFreeVideo || MyGameConfig.IsInWebTest) {
      GameLog.Log("不用看视频", place);
      onDone();
      return;
    }
    GameLog.Log("要奖励", place);
    const { PlatformModule } = ModuleCenter;
    if (mode === 1 && PlatformModule.PlatformSettingData()?.UseShare) PlatformModule.ShareBase(onDone);
    else PlatformModule.WatchVideo(onDone, place, button);
  },
};
