/** Host adapter for our own app on Android. */
import type { HostGlobals } from "../../core/config/HostGlobals";
import type { AndroidListener } from "../bridge/types";
import { AppPlatform, parseAnswer } from "./AppPlatform";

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
  // The shell calls these three; the game has no use for them.
  onInterstitialAdLoaded() {}
  onInterstitialAdLoadFail() {}
  CloseInterstitialAd() {}

  ConfirmRedemptionSuccess(_code: string, message: string) {
    this.onRedeemed({ items: parseAnswer(message).items });
  }
  ConfirmRedemptionError(code: string, message: string) {
    this.onRedeemed({ refusal: `[${code}]${message}` });
  }
}
