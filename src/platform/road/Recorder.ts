/** Films a run, and lets the player show the film to others. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import type { HostRecorder } from "../HostServices";

/** Seconds. */
const LONGEST = 300;
const TOPIC = "今天也没船";

export class Recorder {
  /** Of the last film. */
  private path = "";
  private readonly recorder: HostRecorder | null;

  constructor(private readonly host: MiniGameHost) {
    this.recorder = host.getGameRecorderManager?.() ?? null;
    this.recorder?.onStop(({ videoPath }) => {
      this.path = videoPath;
    });
    this.recorder?.onError((error) => GameLog.Log("录屏出错", error));
  }

  start() {
    this.path = "";
    this.recorder?.start({ duration: LONGEST });
  }
  stop() {
    this.recorder?.stop();
  }

  share(onShared: (() => void) | null, onFail: (() => void) | null) {
    const toast = (title: string) => this.host.showToast?.({ title, icon: "none", duration: 2000 });
    if (!this.path) {
      toast("没有录屏,不能分享");
      return onFail?.();
    }
    this.host.shareAppMessage?.({
      channel: "video",
      extra: { videoPath: this.path, videoTopics: [TOPIC] },
      success: () => onShared?.(),
      fail: (error) => {
        toast("分享录屏失败");
        const isCancelled = (error as { errMsg?: string })?.errMsg === "shareAppMessage:cancel";
        engine.clock.once(isCancelled ? 1000 : 0, this, () => onFail?.());
      },
    });
  }
}
