/** Callbacks for the native shell of our own app. It calls them by name at any time, even before an adapter exists. */
import { GameLog } from "../../core/log/GameLog";
import { DataHubModule } from "../report/DataHubModule";
import type { BridgeState, Os } from "./types";

const reportLoadError = (
  event: "AD_Video_LoadFail" | "AD_Banner_LoadFail" | "AD_Interstitial_LoadFail",
  error: unknown,
) => DataHubModule.Instance.Report(event, "default", JSON.stringify(error) ?? "");

export function shellCallbacks(os: Os, globals: Partial<BridgeState>) {
  const adapter = () => (os === "Android" ? globals.AndroidPlatform : globals.IosPlatform);
  return {
    nativeCallJs_isReady(answer: string) {
      if (answer !== "false") return adapter()?.LoadVideoSuccess();
      GameLog.Log("暂无视频，请稍后再试");
      adapter()?.LoadVideoError();
    },
    nativeCallJs_VideoPlaying: () => globals.IosPlatform?.VideoPlaying_velmor(),
    nativeCallJs_VideoComplete: () => adapter()?.OnCloseWatchVideo(),
    nativeCallJs_VideoClose: () => adapter()?.LoadVideoStop(),
    nativeCallJs_VideoCancel() {
      GameLog.Log("视频终止");
      adapter()?.LoadVideoStop();
    },
    nativeCallJs_VideoError: () => adapter()?.PlayVideoError(),
    onVideoLoadErr: (error: unknown) => reportLoadError("AD_Video_LoadFail", error),
    onBannerLoadErr: (error: unknown) => reportLoadError("AD_Banner_LoadFail", error),
    onInterstitialAdLoadErr: (error: unknown) => reportLoadError("AD_Interstitial_LoadFail", error),
    // The shell calls these two; the game has no use for them.
    nativeCallJs_onAdLoadError() {},
    androidCallNatice_onVideoPlaying() {},

    nativeCallJs_OnShow: () => adapter()?.OnShow(),
    nativeCallJs_OnHide: () => adapter()?.OnHide(),
    nativeCallJs_RestartAPPTip() {
      globals.RestartAPPTip = true;
    },

    setOpenId(openId: string) {
      GameLog.Log("setOpenId");
      globals.OpenId = openId;
    },
    nativeCallJs_VerifySensitiveWords: (verdict: number) => adapter()?.VerifySensitiveWords(verdict),
    nativeCallJs_RealNameAuth: (code: number) => adapter()?.RealNameAuth?.(code),

    /** Android's answer is a code, "|" and a message in JSON, which may contain "|" itself. */
    nativeCallJs_confirmRedemptionCode(answer: string) {
      if (os === "iOS") return globals.IosPlatform?.confirmRedemptionResult(answer);
      const [code] = answer.split("|", 1);
      const message = answer.slice(code.length + 1);
      if (code === "0") globals.AndroidPlatform?.ConfirmRedemptionSuccess(code, message);
      else globals.AndroidPlatform?.ConfirmRedemptionError(code, message);
    },

    /** Gets everything that the shell has stored for the game on iOS. */
    iosCallJs_initStorage: (dump: string) => globals.InitModuleIns?.initKvMap(dump),
  };
}
