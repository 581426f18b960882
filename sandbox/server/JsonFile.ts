/** A value that is stored in a JSON file, and written at each change. */
import { readFileSync, renameSync, writeFileSync } from "node:fs";

export class JsonFile<T> {
  value: T;

  constructor(
    private readonly file: string,
    initial: T,
  ) {
    const text = readText(file);
    this.value = text ? JSON.parse(text) : initial;
  }

  update(change: (value: T) => void) {
    change(this.value);
    const newFile = `${this.file}.new`;
    writeFileSync(newFile, `${JSON.stringify(this.value, null, 1)}\n`);
    renameSync(newFile, this.file); // replaces the file in one step, so it is complete even if the server is killed
  }
}

/** Content of a text file; "" if it doesn't exist. */
export function readText(file: string) {
  try {
    return readFileSync(file, "utf8");
  } catch {
    return "";
  }
}
