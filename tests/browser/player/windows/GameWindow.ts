/** A browser's window as a player needs it, whichever engine draws it. */

/** In px of the page. */
export type Place = [x: number, y: number];

export interface GameWindow {
  open(address: string): Promise<unknown>;
  /** Calls it there, with one thing that can be written as JSON, and brings back what comes of it. */
  evaluate<Answer, Given = undefined>(
    run: (given: Given) => Answer | Promise<Answer>,
    given?: Given,
  ): Promise<Answer>;
  tap(at: Place): Promise<unknown>;
  /** Lets time pass at three places on the way. */
  drag(from: Place, to: Place, pass: () => Promise<unknown>): Promise<unknown>;
  screenshot(path: string): Promise<unknown>;
  /** Makes the processor so many times as slow, where that can be done. */
  slowDown?(times: number): Promise<unknown>;
  close(): Promise<unknown>;
}

export interface Size {
  width: number;
  height: number;
}

/** Three places on the way from one to the other. */
export const along = ([x, y]: Place, to: Place) =>
  [0.3, 0.7, 1].map((way): Place => [x + (to[0] - x) * way, y + (to[1] - y) * way]);
