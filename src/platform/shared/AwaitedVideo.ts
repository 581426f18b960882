/**
 * The one video that the player has asked for, on every host. While it is awaited a sign lies over the game and takes all
 * touches, so nothing else can be asked for. A host that says nothing is given up after a while, and no silence of it
 * closes the next offer. A video that was watched to its end pays once, however late the host says so.
 */
import { late } from "../../core/late";
import { engine } from "../../engine/Engine";
import { hush, soundAgain } from "./hush";

const WORDS = "片子在路上，坐着等就好。";
/** ms after which nobody waits any more for a host that says nothing. */
export const PATIENCE = 8000;
/** ms for which its video may still come: until then it isn't asked for a second one. */
const LATE = 30_000;
/** ms that every video takes: a tap before isn't one of somebody who has come back from it. */
const SHORTEST = 2000;
const NEVER = Number.NEGATIVE_INFINITY;

export class AwaitedVideo {
  /** Where in the game it was asked for. */
  place = "";
  private state: "idle" | "awaited" | "shown" = "idle";
  private onWatched: (() => void) | null = null;
  /** The host hasn't said yet what becomes of the one that it was asked for then. */
  private searchedAt = NEVER;
  private begunAt = NEVER;

  constructor(
    /** Lets the host look for a video, and show it. */
    private readonly search: () => void,
    private readonly onSilence: () => void = () => {},
    /** Some hosts silence the game by themselves. */
    private readonly isHushing = true,
  ) {}

  get isAwaited() {
    return this.state === "awaited";
  }

  ask(onWatched: () => void, place: string) {
    const { clock } = engine;
    if (this.isAwaited || (this.state === "shown" && clock.real - this.begunAt < SHORTEST)) return;
    // A video covers the game: whoever asks for another one has seen the last of it, whatever the host says.
    this.uncover();
    Object.assign(this, { onWatched, place, state: "awaited" });
    late.GameHelper.ShowShortWait(WORDS, (2 * PATIENCE) / 1000, true); // it is taken away long before
    clock.once(PATIENCE, this, this.giveUp);
    if (clock.real - this.searchedAt < LATE) return;
    this.searchedAt = clock.real;
    this.search();
  }

  /** It lies over the game now. False when it is over already, as some hosts say it that late. */
  begin() {
    this.searchedAt = NEVER;
    if (!this.onWatched) return false;
    if (this.state === "shown") return true;
    this.uncover();
    Object.assign(this, { state: "shown", begunAt: engine.clock.real });
    if (this.isHushing) hush();
    engine.clock.everyFrame(this, this.look);
    return true;
  }
  /** No finger gets through a video: whoever touches the game is back in it, whatever the host says. */
  private look() {
    if (engine.touch.lastTouch >= this.begunAt + SHORTEST) this.uncover();
  }

  /** It is closed, or there is none. Whoever waits for his reward still does. False when nobody asked. */
  end() {
    this.searchedAt = NEVER;
    return this.uncover();
  }
  /** The same, when it is known how it ended: gives what is due for one that was watched, and gives it once. */
  settle() {
    this.end();
    const { onWatched } = this;
    this.onWatched = null;
    return onWatched;
  }
  /** The host has none, or it broke off. */
  fail() {
    if (this.end()) this.excuse();
  }

  private giveUp() {
    this.onSilence();
    this.uncover();
    this.excuse();
  }
  private excuse() {
    late.GameHelper.ShowTip("这会儿没有片子可放，过会儿再来。");
  }

  private uncover() {
    const { state } = this;
    this.state = "idle";
    if (state === "idle") return false;
    engine.clock.cancel(this);
    late.GameHelper.HideShortWait();
    if (state === "shown" && this.isHushing) soundAgain();
    return true;
  }
}
