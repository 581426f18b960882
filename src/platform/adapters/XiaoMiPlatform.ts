/** Host adapter for Xiaomi, which gives the account id itself, and has rewarded videos. */
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import { setOpenId } from "../shared/login";
import { RewardVideo, type VideoEvent } from "../shared/RewardVideo";
import { MiniGamePlatform } from "./MiniGamePlatform";

/** ms until the host is asked again for a video after it had none. */
const VIDEO_RETRY_DELAY_MS = 5000;

export class XiaoMiPlatform extends MiniGamePlatform {
  override Init() {
    super.Init();
    const onEvent = (event: VideoEvent) => {
      if (event === "unavailable") engine.clock.once(VIDEO_RETRY_DELAY_MS, video, video.preload);
    };
    // The host passes no result when the player left the video early.
    const video = new RewardVideo(
      this.host,
      settings.ads.MI_video,
      onEvent,
      (result) => !!result && result.isEnded !== false,
    );
    this.video = video;
  }

  override Login() {
    const fail = (reason: unknown) => GameLog.Log("登录没有成功，先玩着", reason);
    this.host.login?.({
      success: (answer) => (answer?.appAccountId ? setOpenId(String(answer.appAccountId)) : fail("没有账号")),
      fail,
    });
  }
}
