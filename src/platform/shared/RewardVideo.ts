/** Rewarded videos of a mini-game host: preloading, playback and reward. Every failure is shown to the player. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { lateImports } from "../../core/lateImports";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import type { HostVideo } from "../HostServices";
import { VideoRequest } from "./VideoRequest";

/** ms that a host needs to load the next video after the player left one early. */
const RELOAD_MS = 2000;
/** ms by which a video is delayed when it is requested within that time. */
const RELOAD_DELAY_MS = 1500;
/** ms after which a video is assumed to cover the game, on hosts that don't report its start. */
const ASSUMED_START_MS = 500;

export type VideoEvent = "loading" | "unavailable" | "requested" | "started" | "watched" | "skipped";
/** `count`: on Douyin, how many videos were watched to their end, since players may add another one and leave that. */
type Result = { isEnded?: boolean; count?: number } | undefined;

export class RewardVideo {
  /** Whether the host had no video at its last answer. */
  isMissing = true;
  private readonly ad: HostVideo | null = null;
  private readonly request = new VideoRequest(
    () => this.startPlayback(),
    () => this.reportUnavailable("没有回音"),
  );
  /** The next video is loaded. Each can be shown only once. */
  private isLoaded = false;
  /** Settles the promise of `waitForEvent`, on hosts that report only by events. */
  private pending: { done(): void; fail(error: unknown): void } | null = null;
  private skippedAt = Number.NEGATIVE_INFINITY;

  /** Without an ad unit there are no videos. */
  constructor(
    host: MiniGameHost,
    adUnitId: string,
    private readonly onEvent: (event: VideoEvent, place: string, error?: unknown) => void = () => {},
    /** Old hosts pass no result for a video that was watched to its end. */
    isWatched = (result: Result) => !result || result.isEnded === true || Boolean(result.count),
  ) {
    if (!adUnitId || !host.createRewardedVideoAd) return;
    this.ad = host.createRewardedVideoAd({ adUnitId });
    this.isMissing = false;
    this.ad.onLoad(() => {
      GameLog.Log("激励视频 广告加载成功");
      this.isMissing = false;
      this.isLoaded = true;
      this.pending?.done();
    });
    this.ad.onError((error) => {
      this.isMissing = true;
      this.isLoaded = false;
      this.fail(error);
      this.pending?.fail(error);
    });
    this.ad.onClose((result) => this.close(isWatched(result)));
    this.preload();
  }

  show(onWatched: () => void, place: string) {
    this.request.start(onWatched, place);
  }

  /** Loads the next video before it is requested. */
  preload() {
    this.load().catch(() => {}); // a failure is reported when a video is requested
  }
  private async load() {
    if (!this.ad) throw new Error("没有配置激励视频");
    this.onEvent("loading", this.request.place);
    await (this.ad.load() ?? this.waitForEvent());
  }
  private waitForEvent() {
    return new Promise<void>((done, fail) => {
      this.pending = { done, fail };
    });
  }

  private startPlayback() {
    const { clock } = engine;
    this.onEvent("requested", this.request.place);
    clock.once(clock.real - this.skippedAt < RELOAD_MS ? RELOAD_DELAY_MS : 0, this, this.tryPlay);
  }
  private tryPlay() {
    this.play(2).catch((error) => this.request.isWaiting && this.fail(error));
  }
  private async play(attempts: number): Promise<void> {
    if (!this.isLoaded) await this.load();
    if (!this.request.isWaiting) {
      this.request.onClosed(); // the request has timed out: the loaded video is kept for the next one
      return;
    }
    this.isLoaded = false;
    try {
      await (this.ad?.show() ?? this.assumeStart());
    } catch (error) {
      if (attempts > 1) return this.play(attempts - 1);
      throw error;
    }
    if (this.request.onStarted()) this.onEvent("started", this.request.place);
  }
  private assumeStart() {
    engine.clock.once(ASSUMED_START_MS, this, this.onAssumedStart);
    return this.waitForEvent();
  }
  private onAssumedStart() {
    this.pending?.done();
  }

  /** Pays even after an error, which may have been about the next video. */
  private close(isWatched: boolean) {
    const reward = this.request.takeReward();
    if (!reward) return; // some hosts fire the event twice
    this.preload();
    // Guarded, so that a failing report doesn't cost the player his reward.
    engine.clock.guard(() => this.onEvent(isWatched ? "watched" : "skipped", this.request.place));
    if (isWatched) engine.clock.guard(reward);
    else {
      this.skippedAt = engine.clock.real;
      GameLog.Log("激励视频 广告播放未完成", this.request.place);
      lateImports.GameHelper.ShowTip("没看完，奖励还在原处等你。");
    }
  }

  private fail(error: unknown) {
    this.reportUnavailable(error);
    this.request.onFailed();
  }
  private reportUnavailable(error: unknown) {
    GameLog.Log("激励视频 广告播放失败", this.request.place, error);
    this.onEvent("unavailable", this.request.place, error);
  }
}
