/** Host adapter for our own app on iOS. Its videos don't mute the game by themselves. */
import type { HostGlobals } from "../../core/config/HostGlobals";
import type { IosListener } from "../bridge/types";
import { AppPlatform, parseAnswer } from "./AppPlatform";

export class IosPlatform extends AppPlatform implements IosListener {
  private button: { greyed: boolean } | null = null;

  constructor(app: HostGlobals) {
    super(app, true);
    app.IosPlatform = this;
  }

  override WatchVideo(onWatched: () => void, place: string, button: { greyed: boolean } | null = null) {
    this.button = button;
    super.WatchVideo(onWatched, place);
  }
  /** Called when a video begins; the shell sometimes omits `LoadVideoSuccess`. */
  VideoPlaying_velmor() {
    this.LoadVideoSuccess();
  }
  /** Also greys out the button that offered the video. */
  override LoadVideoError() {
    super.LoadVideoError();
    if (this.button) this.button.greyed = true;
    this.button = null;
  }
  /** Closes the app, because iOS can't restart it; the player opens it again. */
  override RestartGame() {
    this.app.JsCallNative_ExitAPP?.();
  }

  /**
   * Handles the answer to a gift code: the code, "|", then JSON with the items, or with an error such as {"error_code":
   * 3, "message": "…"}.
   */
  confirmRedemptionResult(answer: string) {
    const { error_code, message = "", items } = parseAnswer(answer.slice(Math.max(0, answer.indexOf("{"))));
    const refusal = error_code === undefined ? undefined : `[${error_code}]${message}`;
    // An "error_code" anywhere in the answer means refusal, even if items are listed.
    this.onRedeemed({ items: answer.includes("error_code") ? [] : items, refusal });
  }
}
