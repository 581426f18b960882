/** Log file of everything that the game reports, unchanged, for tests and the status page. */
import { appendFileSync } from "node:fs";
import { readText } from "./JsonFile";

export interface JournalEntry {
  time: string;
  /** Type of the report: "event", "video", or the topic in the log store. */
  topic: string;
  /** Name of the player's account; "" if unknown. */
  who: string;
  data: unknown;
}

export class Journal {
  constructor(private readonly file: string) {}

  write(topic: string, accountName: string, data: unknown) {
    appendFileSync(
      this.file,
      `${JSON.stringify({ time: new Date().toISOString(), topic, who: accountName, data })}\n`,
    );
  }

  /** The last `count` entries, the newest first. */
  last(count: number): JournalEntry[] {
    const lines = readText(this.file).split("\n").filter(Boolean);
    return lines
      .slice(-count)
      .reverse()
      .map((line) => JSON.parse(line));
  }
}
