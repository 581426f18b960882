/** Taps and drags targets on the screen at random; targets that were tried often are tried less. */
import { engine } from "../../../src/engine/Engine";
import type { ScreenBot } from "./ScreenBot";
import { findTouchTargets, type Target } from "./stageView";

export const FRAME_MS = 1000 / 30;
/** Share of taps that are repeated at once, as a double tap. */
const DOUBLE_TAP_SHARE = 0.15;
/**
 * Limit for counting the tries of a target: otherwise pages would be turned back as often as on, and the last one never be
 * reached. Also the number of times that the bot taps its choice until the game's progress changes, since the game may not
 * react at once.
 */
const MAX_COUNTED_TRIES = 8;
/** Number of taps without progress after which targets that lead out of a screen or into a run are preferred. */
const LOST_AFTER_TAPS = 300;
const exitNames = /close|关上|返回|^(btn_go|btn_rankGO|btn_dailyChallengeGo|SpaceBtn|SaveBtn)\b/i;

/** Name under which tries are counted: without numbers, which may change on the same button. */
const kindOf = ({ name }: Target) => name.replace(/\d+/g, "");

export class Tapper {
  taps = 0;
  /** Names of the last targets, for error messages. */
  readonly past: string[] = [];
  /** Targets that are never touched. */
  avoids: (target: Target) => boolean = () => false;
  /** Chooses targets; without it all of them are random. */
  screenBot: ScreenBot | null = null;
  private tryCounts = new Map<string, number>();
  private tapsWithoutProgress = 0;

  /** Must be called when the game has made progress: all targets are worth a new try. */
  resetTries() {
    this.tryCounts.clear();
    this.tapsWithoutProgress = 0;
  }

  act() {
    const open = findTouchTargets().filter((target) => !this.avoids(target));
    const botTargets = this.screenBot?.findTargets(open) ?? [];
    const botTarget = botTargets.find((target) => this.timesTried(target) < MAX_COUNTED_TRIES);
    const target = botTarget ?? this.chooseRandomly(open);
    if (!target) return;
    this.tryCounts.set(kindOf(target), Math.min(MAX_COUNTED_TRIES, this.timesTried(target) + 1));
    this.taps++;
    this.tapsWithoutProgress++;
    this.past.push(target.name);
    if (this.past.length > 40) this.past.shift();
    if (botTarget) this.tap(botTarget);
    else if (target.isDraggable) this.drag(target, open[Math.floor(Math.random() * open.length)]);
    else for (let left = Math.random() < DOUBLE_TAP_SHARE ? 2 : 1; left > 0; left--) this.tap(target);
  }

  private timesTried(target: Target) {
    return this.tryCounts.get(kindOf(target)) ?? 0;
  }
  private chooseRandomly(open: Target[]) {
    const weights = open.map((target) =>
      this.tapsWithoutProgress > LOST_AFTER_TAPS && exitNames.test(target.name)
        ? 1
        : 1 / (1 + this.timesTried(target)) ** 2,
    );
    let left = Math.random() * weights.reduce((sum, weight) => sum + weight, 0);
    return open.find((_, i) => {
      left -= weights[i];
      return left <= 0;
    });
  }

  private tap({ x, y }: Target) {
    engine.touch.press(1, x, y);
    engine.touch.release(1, x, y);
  }
  private drag(from: Target, to: Target) {
    const steps = 4;
    engine.touch.press(1, from.x, from.y);
    for (let i = 1; i <= steps; i++) {
      engine.touch.move(1, from.x + ((to.x - from.x) * i) / steps, from.y + ((to.y - from.y) * i) / steps);
      engine.tick(FRAME_MS);
    }
    engine.touch.release(1, to.x, to.y);
  }
}
