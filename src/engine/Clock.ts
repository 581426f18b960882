/** The game's only clock: timers and callbacks for every frame. The frame loop advances it, or a test. */

type Callback<T> = (this: T) => void;

interface Timer {
  target: unknown;
  run: Callback<unknown>;
  /** Clock time (ms) or frame number of the next call. */
  due: number;
  /** ms or frames between two calls; 0 calls once. */
  interval: number;
}

/** Timers that count the same thing, ms or frames; called in the order in which they were added. */
class Timers {
  private list: Timer[] = [];
  constructor(private readonly guard: (run: () => void) => void) {}

  /** Replaces a timer with the same target and function. */
  add(target: unknown, run: Callback<unknown>, due: number, interval: number) {
    this.cancel(target, run);
    this.list.push({ target, run, due, interval });
  }

  cancel(target: unknown, run?: unknown) {
    this.list = this.list.filter(
      (timer) => timer.target !== target || (run !== undefined && timer.run !== run),
    );
  }

  /** Calls all timers that are due. Timers that a callback adds wait for the next frame; those that it cancels aren't called. */
  runDue(now: number) {
    for (const timer of this.list) {
      if (timer.due > now || !this.list.includes(timer)) continue;
      // After a long pause a repeating timer is called once, not once for each interval that it missed.
      if (timer.interval) timer.due += timer.interval * (Math.floor((now - timer.due) / timer.interval) + 1);
      else this.cancel(timer.target, timer.run);
      this.guard(() => timer.run.call(timer.target));
    }
  }

  get size() {
    return this.list.length;
  }
}

export class Clock {
  /** Time scale: 2 lets timers and scripts run twice as fast. */
  scale = 1;
  /** Scaled ms since the start. */
  now = 0;
  /** Unscaled ms since the start. */
  real = 0;
  /** Scaled ms between the last two frames. */
  delta = 0;
  /** Number of frames since the start. */
  frame = 0;
  /** Reports an error that a callback threw. The other callbacks are called all the same. */
  onError: (error: unknown) => void = (error) => console.error(error);

  private readonly msTimers = new Timers((run) => this.guard(run));
  private readonly frameTimers = new Timers((run) => this.guard(run));
  private readonly lateTimers = new Timers((run) => this.guard(run));

  once<T>(ms: number, target: T, run: Callback<T>) {
    this.msTimers.add(target, run as Callback<unknown>, this.now + ms, 0);
  }

  repeat<T>(ms: number, target: T, run: Callback<T>) {
    this.msTimers.add(target, run as Callback<unknown>, this.now + ms, Math.max(1, ms));
  }

  everyFrame<T>(target: T, run: Callback<T>) {
    this.frameTimers.add(target, run as Callback<unknown>, this.frame + 1, 1);
  }

  afterFrames<T>(frames: number, target: T, run: Callback<T>) {
    this.frameTimers.add(target, run as Callback<unknown>, this.frame + frames, 0);
  }

  /** Calls `run` every frame, after the updates of all scripts. */
  everyFrameLate<T>(target: T, run: Callback<T>) {
    this.lateTimers.add(target, run as Callback<unknown>, this.frame + 1, 1);
  }

  /** Cancels one timer of the target, or all of them. */
  cancel<T>(target: T, run?: Callback<T>) {
    for (const timers of [this.msTimers, this.frameTimers, this.lateTimers]) timers.cancel(target, run);
  }

  /** Advances time by unscaled ms and calls all timers that are due; `scripts` is called before the late ones. */
  tick(ms: number, scripts?: () => void) {
    this.delta = ms * this.scale;
    this.now += this.delta;
    this.real += ms;
    this.frame++;
    this.msTimers.runDue(this.now);
    this.frameTimers.runDue(this.frame);
    scripts?.();
    this.lateTimers.runDue(this.frame);
  }

  /** Calls `run`, and reports what it throws. */
  guard(run: () => void) {
    try {
      run();
    } catch (error) {
      this.onError(error);
    }
  }

  get timerCount() {
    return this.msTimers.size + this.frameTimers.size + this.lateTimers.size;
  }
}
