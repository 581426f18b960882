/** Our own app on iOS, whose videos don't silence the game by themselves. */
import type { HostGlobals } from "../../core/config/HostGlobals";
import type { IosListener } from "../bridge/types";
import { AppPlatform, readAnswer } from "./AppPlatform";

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
  /** The shell doesn't always say before that there is one. */
  VideoPlaying_velmor() {
    this.LoadVideoSuccess();
  }
  /** Who offers it shows that there is none. */
  override LoadVideoError() {
    super.LoadVideoError();
    if (this.button) this.button.greyed = true;
    this.button = null;
  }
  /** The system begins nothing anew; it is ended, and the player opens it. */
  override RestartGame() {
    this.app.JsCallNative_ExitAPP?.();
  }

  /** A code, "|" and what it brought, or why it didn't: {"error_code": 3, "message": "…"}. */
  confirmRedemptionResult(answer: string) {
    const { error_code, message = "", items } = readAnswer(answer.slice(Math.max(0, answer.indexOf("{"))));
    const refusal = error_code === undefined ? undefined : `[${error_code}]${message}`;
    // What has such a code anywhere was refused, whatever it lists besides.
    this.onRedeemed({ items: answer.includes("error_code") ? [] : items, refusal });
  }
}
