/** A value that outlives the server: one JSON file, written anew with each change. */
import { readFileSync, renameSync, writeFileSync } from "node:fs";

export class Kept<T> {
  value: T;

  constructor(
    private readonly file: string,
    start: T,
  ) {
    const text = readText(file);
    this.value = text ? JSON.parse(text) : start;
  }

  change(how: (value: T) => void) {
    how(this.value);
    const next = `${this.file}.new`;
    writeFileSync(next, `${JSON.stringify(this.value, null, 1)}\n`);
    renameSync(next, this.file); // so it is whole, whenever the server ends
  }
}

/** "" when there is none yet. */
export function readText(file: string) {
  try {
    return readFileSync(file, "utf8");
  } catch {
    return "";
  }
}
