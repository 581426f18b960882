/**
 * The player's current request for a rewarded video, on every host. While the game waits for the video, an overlay blocks
 * all touches, so no second request can be made. A host that doesn't answer is given up after a timeout, and the player
 * may then ask for other rewards. A video that was watched to its end pays once, however late the host reports it.
 */
import { lateImports } from "../../core/lateImports";
import { engine } from "../../engine/Engine";
import { muteGame, unmuteGame } from "./muteGame";

const WAITING_TEXT = "片子在路上，坐着等就好。";
/** ms that the player waits for a host that doesn't answer. */
export const RESPONSE_TIMEOUT_MS = 8000;
/** ms in which an unanswered request may still bring its video. Until then the host isn't asked for a second one. */
const LATE_VIDEO_MS = 30_000;
/** Minimum length of a video in ms. A touch before that can't come from a player who is back in the game. */
const MIN_VIDEO_MS = 2000;
const NEVER = Number.NEGATIVE_INFINITY;

export class VideoRequest {
  /** Place in the game that asked for the video. */
  place = "";
  private state: "idle" | "waiting" | "playing" = "idle";
  private onWatched: (() => void) | null = null;
  /** When the host was asked for the video that it hasn't answered yet; `NEVER` if nothing is unanswered. */
  private unansweredSince = NEVER;
  private startedAt = NEVER;

  constructor(
    /** Asks the host to load and show a video. */
    private readonly requestVideo: () => void,
    private readonly onTimeout: () => void = () => {},
    /** Off for hosts that mute the game by themselves. */
    private readonly mutesGame = true,
  ) {}

  get isWaiting() {
    return this.state === "waiting";
  }

  /** Starts a request, unless one is waiting or its video has just begun. */
  start(onWatched: () => void, place: string) {
    const { clock } = engine;
    if (this.isWaiting || (this.state === "playing" && clock.real - this.startedAt < MIN_VIDEO_MS)) return;
    // A video covers the game, so a player who can ask for another one has closed the last, whatever the host says.
    this.reset();
    Object.assign(this, { onWatched, place, state: "waiting" });
    // The overlay is removed long before its own time limit.
    lateImports.GameHelper.ShowShortWait(WAITING_TEXT, (2 * RESPONSE_TIMEOUT_MS) / 1000, true);
    clock.once(RESPONSE_TIMEOUT_MS, this, this.giveUp);
    if (clock.real - this.unansweredSince < LATE_VIDEO_MS) return;
    this.unansweredSince = clock.real;
    this.requestVideo();
  }

  /** The video covers the game now. Returns false if it is over already, because some hosts report its start that late. */
  onStarted() {
    this.unansweredSince = NEVER;
    if (!this.onWatched) return false;
    if (this.state === "playing") return true;
    this.reset();
    Object.assign(this, { state: "playing", startedAt: engine.clock.real });
    if (this.mutesGame) muteGame();
    engine.clock.everyFrame(this, this.checkTouch);
    return true;
  }
  /** No touch passes through a video: a player who touches the game is back in it, even if the host didn't report that. */
  private checkTouch() {
    if (engine.touch.lastTouchTime >= this.startedAt + MIN_VIDEO_MS) this.reset();
  }

  /** The video was closed, or there is none. A reward can still follow. Returns false if nothing was requested. */
  onClosed() {
    this.unansweredSince = NEVER;
    return this.reset();
  }
  /** Ends the request, and returns the reward's callback; null if it was taken before, so that it pays once. */
  takeReward() {
    this.onClosed();
    const { onWatched } = this;
    this.onWatched = null;
    return onWatched;
  }
  /** The host has no video, or it broke off. */
  onFailed() {
    if (this.onClosed()) this.showUnavailable();
  }

  private giveUp() {
    this.onTimeout();
    this.reset();
    this.showUnavailable();
  }
  private showUnavailable() {
    lateImports.GameHelper.ShowTip("这会儿没有片子可放，过会儿再来。");
  }

  /** Removes the overlay, and unmutes the game. Returns false if the state was idle already. */
  private reset() {
    const { state } = this;
    this.state = "idle";
    if (state === "idle") return false;
    engine.clock.cancel(this);
    lateImports.GameHelper.HideShortWait();
    if (state === "playing" && this.mutesGame) unmuteGame();
    return true;
  }
}
