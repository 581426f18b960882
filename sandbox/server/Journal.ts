/** All that the game reports, line by line and just as it came, for tests and for the page that shows it. */
import { appendFileSync } from "node:fs";
import { readText } from "./Kept";

export interface Line {
  time: string;
  /** What kind of report it is: "event", "video", or the topic of the log store. */
  topic: string;
  /** The player's name in this sandbox, if the server knows who it was. */
  who: string;
  data: unknown;
}

export class Journal {
  constructor(private readonly file: string) {}

  write(topic: string, who: string, data: unknown) {
    appendFileSync(this.file, `${JSON.stringify({ time: new Date().toISOString(), topic, who, data })}\n`);
  }

  /** The last so many, the newest first. */
  last(count: number): Line[] {
    const lines = readText(this.file).split("\n").filter(Boolean);
    return lines
      .slice(-count)
      .reverse()
      .map((line) => JSON.parse(line));
  }
}
