/** Our own app on Android. */
import type { HostGlobals } from "../../core/config/HostGlobals";
import { late } from "../../core/late";
import type { AndroidListener } from "../bridge/types";
import { AppPlatform } from "./AppPlatform";

export class AndroidPlatform extends AppPlatform implements AndroidListener {
  constructor(app: HostGlobals) {
    super(app);
    app.AndroidPlatform = this;
  }

  override RestartGame() {
    this.app.nativeCallJs_RestartAPP?.();
  }
  override ShowFullScreenVideoAd() {
    this.app.jsCallNative_ShowFullScreenVideoAd?.();
  }
  // Nobody needs to know these, but the shell calls them.
  onInterstitialAdLoaded() {}
  onInterstitialAdLoadFail() {}
  CloseInterstitialAd() {}

  ConfirmRedemptionSuccess(_code: string, message: string) {
    this.giveGifts(message);
  }
  ConfirmRedemptionError(code: string, message: string) {
    late.GameHelper.ShowTip(`[${code}]${message}`);
  }
}
