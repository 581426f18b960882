/** Interface of a browser window that a test controls; each browser has a class of its own for it. */

/** A position in px of the page. */
export type Place = [x: number, y: number];

export interface GameWindow {
  open(address: string): Promise<unknown>;
  /** Calls a function in the page and returns its result. Argument and result must be serialisable as JSON. */
  evaluate<Answer, Given = undefined>(
    run: (given: Given) => Answer | Promise<Answer>,
    given?: Given,
  ): Promise<Answer>;
  tap(at: Place): Promise<unknown>;
  /** Drags a finger, and calls `pass` at three places on the way, to let game time pass. */
  drag(from: Place, to: Place, pass: () => Promise<unknown>): Promise<unknown>;
  screenshot(path: string): Promise<unknown>;
  /** Slows down the processor by this factor; only some browsers can do it. */
  slowDown?(times: number): Promise<unknown>;
  close(): Promise<unknown>;
}

export interface Size {
  width: number;
  height: number;
}

/** The three places of a drag. */
export const dragPath = ([x, y]: Place, to: Place) =>
  [0.3, 0.7, 1].map((progress): Place => [x + (to[0] - x) * progress, y + (to[1] - y) * progress]);
