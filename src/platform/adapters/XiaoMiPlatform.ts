/** Xiaomi: says itself who plays, and has videos. */
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import { setOpenId } from "../road/login";
import { RewardVideo } from "../road/RewardVideo";
import { MiniGamePlatform } from "./MiniGamePlatform";

export class XiaoMiPlatform extends MiniGamePlatform {
  override Init() {
    super.Init();
    this.video = new RewardVideo(this.host, settings.ads.MI_video);
  }

  override Login() {
    const fail = (reason: unknown) => GameLog.Log("登录没有成功，先玩着", reason);
    this.host.login?.({
      success: (answer) => (answer?.appAccountId ? setOpenId(String(answer.appAccountId)) : fail("没有账号")),
      fail,
    });
  }
}
