/** What the shell of our own app tells the game. It calls these by name, at any time, so the listener may be missing. */
import { GameLog } from "../../core/log/GameLog";
import { DataHubModule } from "../report/DataHubModule";
import type { BridgeState, Os } from "./types";

const tell = (
  event: "AD_Video_LoadFail" | "AD_Banner_LoadFail" | "AD_Interstitial_LoadFail",
  error: unknown,
) => DataHubModule.Instance.Report(event, "default", JSON.stringify(error) ?? "");

export function shellNotices(os: Os, globals: Partial<BridgeState>) {
  const app = () => (os === "Android" ? globals.AndroidPlatform : globals.IosPlatform);
  return {
    nativeCallJs_isReady(answer: string) {
      if (answer !== "false") return app()?.LoadVideoSuccess();
      GameLog.Log("暂无视频，请稍后再试");
      app()?.LoadVideoError();
    },
    nativeCallJs_VideoPlaying: () => globals.IosPlatform?.VideoPlaying_velmor(),
    nativeCallJs_VideoComplete: () => app()?.OnCloseWatchVideo(),
    nativeCallJs_VideoClose: () => app()?.LoadVideoStop(),
    nativeCallJs_VideoCancel() {
      GameLog.Log("视频终止");
      app()?.LoadVideoStop();
    },
    nativeCallJs_VideoError: () => app()?.PlayVideoError(),
    onVideoLoadErr: (error: unknown) => tell("AD_Video_LoadFail", error),
    onBannerLoadErr: (error: unknown) => tell("AD_Banner_LoadFail", error),
    onInterstitialAdLoadErr: (error: unknown) => tell("AD_Interstitial_LoadFail", error),
    // Nobody needs to know these two, but the shell calls them.
    nativeCallJs_onAdLoadError() {},
    androidCallNatice_onVideoPlaying() {},

    nativeCallJs_OnShow: () => app()?.OnShow(),
    nativeCallJs_OnHide: () => app()?.OnHide(),
    nativeCallJs_RestartAPPTip() {
      globals.RestartAPPTip = true;
    },

    setOpenId(openId: string) {
      GameLog.Log("setOpenId");
      globals.OpenId = openId;
    },
    nativeCallJs_VerifySensitiveWords: (verdict: number) => app()?.VerifySensitiveWords(verdict),
    nativeCallJs_RealNameAuth: (code: number) => app()?.RealNameAuth?.(code),

    /** Android's answer is a code, "|" and a message in JSON, which may have more of these signs. */
    nativeCallJs_confirmRedemptionCode(answer: string) {
      if (os === "iOS") return globals.IosPlatform?.confirmRedemptionResult(answer);
      const [code] = answer.split("|", 1);
      const message = answer.slice(code.length + 1);
      if (code === "0") globals.AndroidPlatform?.ConfirmRedemptionSuccess(code, message);
      else globals.AndroidPlatform?.ConfirmRedemptionError(code, message);
    },

    /** All that iOS has kept for the game. */
    iosCallJs_initStorage: (dump: string) => globals.InitModuleIns?.initKvMap(dump),
  };
}
