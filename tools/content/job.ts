/** One step of the content build: what it reads, and how it makes files for the game from that. */
export interface Job {
  /** Shown while it runs, such as "people: Dandan". */
  name: string;
  /**
   * Files and folders that the result depends on, code included; a source file stands for all that it imports. While they
   * stay the same, the cached result is used.
   */
  reads: string[];
  /**
   * Makes the files, by the path under which the game loads them: "res/BaseUI.zip". Throws a ContentError for a fault in the
   * content.
   */
  make(): Promise<Record<string, Uint8Array | string>>;
}

/** A fault in the authored content, with its place and the way out. */
export class ContentError extends Error {
  constructor(
    readonly file: string,
    readonly place: string,
    problem: string,
  ) {
    super(`${file}: ${place}: ${problem}`);
  }
}
