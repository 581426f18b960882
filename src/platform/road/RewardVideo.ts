/**
 * The rewarded videos of a mini-game host, whichever it is. One that was watched to its end pays, and pays once; whatever
 * goes wrong is told to the player, and the game goes on.
 */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import type { HostVideo } from "../HostServices";
import { hush, soundAgain } from "./hush";

/** ms after which a host that says nothing has none. */
const PATIENCE = 8000;
/** ms for which a host fetches the next one after one was left early, and ms to give it then. */
const [FETCHING, PAUSE] = [2000, 1500];

export type VideoNews = "loading" | "missing" | "asked" | "shown" | "watched" | "left";

export class RewardVideo {
  /** The host has none, as far as it has said. */
  isMissing = true;
  private readonly ad: HostVideo | null = null;
  private state: "idle" | "asked" | "shown" = "idle";
  private onWatched: (() => void) | null = null;
  private place = "";
  /** The host is being asked: once is enough, whoever wants it. */
  private isStarting = false;
  private leftAt = Number.NEGATIVE_INFINITY;

  /** Without a unit there are no videos. */
  constructor(
    host: MiniGameHost,
    adUnitId: string,
    private readonly tell: (news: VideoNews, place: string, error?: unknown) => void = () => {},
  ) {
    if (!adUnitId || !host.createRewardedVideoAd) return;
    this.ad = host.createRewardedVideoAd({ adUnitId });
    this.isMissing = false;
    this.ad.onLoad(() => {
      this.isMissing = false;
    });
    this.ad.onError((error) => {
      this.isMissing = true;
      this.fail(error);
    });
    this.ad.onClose((result) => this.close(!result || result.isEnded === true));
    this.fetch();
  }

  /** Whoever asks again before it begins takes the place of the first. */
  show(onWatched: () => void, place: string) {
    if (this.state === "shown") return;
    Object.assign(this, { onWatched, place, state: "asked" });
    late.GameHelper.ShowShortWait();
    this.tell("asked", place);
    const { clock } = engine;
    clock.cancel(this, this.begin);
    clock.once(clock.real - this.leftAt < FETCHING ? PAUSE : 0, this, this.begin);
    clock.once(PATIENCE, this, this.giveUp);
  }

  /** The next one, so that it is there when it is asked for. */
  fetch() {
    this.load().catch(() => {}); // whoever asks for it hears of it then
  }
  private load() {
    if (!this.ad) return Promise.reject(new Error("没有配置激励视频"));
    this.tell("loading", this.place);
    return this.ad.load();
  }

  private begin() {
    const { ad } = this;
    if (this.isStarting) return;
    this.isStarting = true;
    const start = async () => {
      if (!ad) throw new Error("没有配置激励视频");
      // A video can be shown once, and the next one may not be there yet.
      await ad.show().catch(() => this.load().then(() => ad.show()));
      if (!this.onWatched) return; // some hosts say it when it is over already
      this.state = "shown";
      engine.clock.cancel(this, this.giveUp);
      late.GameHelper.HideShortWait();
      hush();
      this.tell("shown", this.place);
    };
    start()
      .catch((error) => this.fail(error))
      .finally(() => {
        this.isStarting = false;
      });
  }

  /** Also after an error: it may have been about the next one. */
  private close(isWatched: boolean) {
    const { onWatched } = this;
    if (!onWatched) return; // some hosts say it twice
    this.onWatched = null;
    this.end();
    this.fetch();
    this.tell(isWatched ? "watched" : "left", this.place);
    if (isWatched) engine.clock.guard(onWatched);
    else {
      this.leftAt = engine.clock.real;
      late.GameHelper.ShowTip("没看完，奖励还在原处等你。");
    }
  }

  private giveUp() {
    this.isStarting = false;
    this.fail("没有回音");
  }
  private fail(error: unknown) {
    GameLog.Log("视频没有放成", this.place, error);
    this.tell("missing", this.place, error);
    if (this.state === "idle") return; // the host has looked for the next one by itself
    this.end();
    late.GameHelper.ShowTip("这会儿没有片子可放，过会儿再来。");
  }

  private end() {
    if (this.state === "shown") soundAgain();
    this.state = "idle";
    engine.clock.cancel(this, this.giveUp);
    late.GameHelper.HideShortWait();
  }
}
