/** Taps and drags whatever lies open, by seeded chance; what was often tried before is tried less. */
import { engine } from "../../../src/engine/Engine";
import type { Reader } from "./Reader";
import { type Target, targets } from "./sight";

/** ms of a frame. */
export const FRAME = 1000 / 30;
/** Of all taps, those that come twice. */
const TWICE = 0.15;
/**
 * More tries than these count no more, or who turns pages back as often as on would never reach the last one. So often a
 * reader tries what he has read of, until something changes: an answer takes its time.
 */
const MANY = 8;
/** After so many taps for nothing it looks for the way out of whatever it has opened, and for the way to a run. */
const LOST = 300;
const way = /close|关上|返回|^(btn_go|btn_rankGO|btn_dailyChallengeGo|SpaceBtn|SaveBtn)\b/i;

/** A button stays the same one while a number on it changes. */
const kindOf = ({ name }: Target) => name.replace(/\d+/g, "");

export class Finger {
  taps = 0;
  /** What it did last, for whoever looks for a fault. */
  readonly past: string[] = [];
  /** What it leaves alone. */
  avoids: (target: Target) => boolean = () => false;
  /** Knows where to touch; without one all is left to chance. */
  reader: Reader | null = null;
  private tried = new Map<string, number>();
  private sinceNews = 0;

  /** Something has changed for good: everything is worth a new try. */
  forget() {
    this.tried.clear();
    this.sinceNews = 0;
  }

  act() {
    const open = targets().filter((target) => !this.avoids(target));
    const wishes = this.reader?.wishes(open) ?? [];
    const wish = wishes.find((target) => this.timesTried(target) < MANY);
    const target = wish ?? this.choose(open);
    if (!target) return;
    this.tried.set(kindOf(target), Math.min(MANY, this.timesTried(target) + 1));
    this.taps++;
    this.sinceNews++;
    this.past.push(target.name);
    if (this.past.length > 40) this.past.shift();
    if (wish) this.tap(wish);
    else if (target.isTaken) this.drag(target, open[Math.floor(Math.random() * open.length)]);
    else for (let left = Math.random() < TWICE ? 2 : 1; left > 0; left--) this.tap(target);
  }

  private timesTried(target: Target) {
    return this.tried.get(kindOf(target)) ?? 0;
  }
  private choose(open: Target[]) {
    const weights = open.map((target) =>
      this.sinceNews > LOST && way.test(target.name) ? 1 : 1 / (1 + this.timesTried(target)) ** 2,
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
      engine.tick(FRAME);
    }
    engine.touch.release(1, to.x, to.y);
  }
}
