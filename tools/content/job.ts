/** One piece of the content build: what it reads, and how it turns that into files that the game loads. */
export interface Job {
  /** Shown while it runs, such as "people: Dandan". */
  name: string;
  /**
   * Files and folders that the result depends on, code included; a source file stands for all that it imports. While
   * they stay the same, the last result is used.
   */
  reads: string[];
  /** The files, by the path that the game loads: "res/BaseUI.zip". Throws a ContentError for a fault in the content. */
  make(): Promise<Record<string, Uint8Array | string>>;
}

/** A fault in what was authored, told with its place and the way out. */
export class ContentError extends Error {
  constructor(
    readonly file: string,
    readonly place: string,
    problem: string,
  ) {
    super(`${file}: ${place}: ${problem}`);
  }
}
