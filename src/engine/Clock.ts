/** The one clock: whoever wants to be called later, or every frame, asks it. Tests turn it by hand. */

type Callback<T> = (this: T) => void;

interface Timer {
  target: unknown;
  run: Callback<unknown>;
  /** Clock time (ms) or frame number at which it is due. */
  due: number;
  /** ms or frames between two calls; 0 calls once. */
  every: number;
}

/** Timers of one kind, in the order in which they were asked for. */
class Timers {
  private list: Timer[] = [];
  constructor(private readonly guard: (run: () => void) => void) {}

  /** Asking again for the same target and function starts that timer anew. */
  add(target: unknown, run: Callback<unknown>, due: number, every: number) {
    this.cancel(target, run);
    this.list.push({ target, run, due, every });
  }

  cancel(target: unknown, run?: unknown) {
    this.list = this.list.filter(
      (timer) => timer.target !== target || (run !== undefined && timer.run !== run),
    );
  }

  /** Calls all that is due; timers added on the way wait for the next frame, cancelled ones stay silent. */
  pass(now: number) {
    for (const timer of this.list) {
      if (timer.due > now || !this.list.includes(timer)) continue;
      // After a long pause a repeating timer is called once, not for each beat that it missed.
      if (timer.every) timer.due += timer.every * (Math.floor((now - timer.due) / timer.every) + 1);
      else this.cancel(timer.target, timer.run);
      this.guard(() => timer.run.call(timer.target));
    }
  }

  get size() {
    return this.list.length;
  }
}

export class Clock {
  /** Timers run this many times as fast. */
  scale = 1;
  /** Scaled ms since the start. */
  now = 0;
  /** ms since the start, whatever the scale is. */
  real = 0;
  /** Scaled ms of the last frame. */
  delta = 0;
  frame = 0;
  /** Takes what a callback threw; the other callbacks and the next frame go on. */
  onError: (error: unknown) => void = (error) => console.error(error);

  private readonly timed = new Timers((run) => this.guard(run));
  private readonly framed = new Timers((run) => this.guard(run));
  private readonly afterAll = new Timers((run) => this.guard(run));

  once<T>(ms: number, target: T, run: Callback<T>) {
    this.timed.add(target, run as Callback<unknown>, this.now + ms, 0);
  }

  repeat<T>(ms: number, target: T, run: Callback<T>) {
    this.timed.add(target, run as Callback<unknown>, this.now + ms, Math.max(1, ms));
  }

  everyFrame<T>(target: T, run: Callback<T>) {
    this.framed.add(target, run as Callback<unknown>, this.frame + 1, 1);
  }

  afterFrames<T>(frames: number, target: T, run: Callback<T>) {
    this.framed.add(target, run as Callback<unknown>, this.frame + frames, 0);
  }

  /** Every frame, after all scripts have had their update. */
  late<T>(target: T, run: Callback<T>) {
    this.afterAll.add(target, run as Callback<unknown>, this.frame + 1, 1);
  }

  /** Ends one timer of the target, or all of them. */
  cancel<T>(target: T, run?: Callback<T>) {
    for (const timers of [this.timed, this.framed, this.afterAll]) timers.cancel(target, run);
  }

  /** Moves time on by real ms and calls what is due; `scripts` run between the timers and the late ones. */
  tick(ms: number, scripts?: () => void) {
    this.delta = ms * this.scale;
    this.now += this.delta;
    this.real += ms;
    this.frame++;
    this.timed.pass(this.now);
    this.framed.pass(this.frame);
    scripts?.();
    this.afterAll.pass(this.frame);
  }

  guard(run: () => void) {
    try {
      run();
    } catch (error) {
      this.onError(error);
    }
  }

  get timers() {
    return this.timed.size + this.framed.size + this.afterAll.size;
  }
}
