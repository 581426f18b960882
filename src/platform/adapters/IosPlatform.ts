/** Our own app on iOS, whose videos don't silence the game by themselves. */
import type { HostGlobals } from "../../core/config/HostGlobals";
import { late } from "../../core/late";
import type { IosListener } from "../bridge/types";
import { hush, soundAgain } from "../road/hush";
import { AppPlatform } from "./AppPlatform";

export class IosPlatform extends AppPlatform implements IosListener {
  private button: { greyed: boolean } | null = null;
  private isHushed = false;

  constructor(app: HostGlobals) {
    super(app);
    app.IosPlatform = this;
  }

  override WatchVideo(onWatched: () => void, place: string, button: { greyed: boolean } | null = null) {
    this.button = button;
    super.WatchVideo(onWatched, place);
  }
  override LoadVideoSuccess() {
    this.isHushed = true;
    hush();
  }
  VideoPlaying_velmor() {}
  override LoadVideoStop() {
    super.LoadVideoStop();
    this.sound();
  }
  override OnCloseWatchVideo() {
    this.sound(); // the shell doesn't always say that it is closed, too
    super.OnCloseWatchVideo();
  }
  /** Who offers it shows that there is none. */
  override LoadVideoError() {
    super.LoadVideoError();
    if (this.button) this.button.greyed = true;
    this.button = null;
    this.sound();
  }
  /** The system begins nothing anew; it is ended, and the player opens it. */
  override RestartGame() {
    this.app.JsCallNative_ExitAPP?.();
  }
  private sound() {
    if (this.isHushed) soundAgain();
    this.isHushed = false;
  }

  /** A code, "|" and what it brought, or why it didn't: {"error_code": 3, "message": "…"}. */
  confirmRedemptionResult(answer: string) {
    const message = answer.slice(Math.max(0, answer.indexOf("{")));
    const [, code] = /"error_code"\s*:\s*"?(\w+)/.exec(message) ?? [];
    const [, why = ""] = /"message"\s*:\s*"([^"]*)/.exec(message) ?? [];
    if (code) late.GameHelper.ShowTip(`[${code}]${why}`);
    else this.giveGifts(message);
  }
}
