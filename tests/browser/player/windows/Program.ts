/** Starts programs that a browser window needs, and ends them with this process. */
import { type ChildProcess, spawn } from "node:child_process";
import { setTimeout as sleep } from "node:timers/promises";
import { UserError } from "../../../../tools/run/basics.mjs";
import { findOnPath } from "../../../../tools/run/chromium";
import type { Size } from "./GameWindow";

const START_TIMEOUT_MS = 60_000;

export class Program {
  private readonly child: ChildProcess;
  /** The last output of the program. */
  private output = "";

  /** Starts the first of the programs that is installed; `debianPackages` contain it, for the error message. */
  constructor(names: string[], debianPackages: string, args: string[], env: Record<string, string> = {}) {
    const file = findOnPath(names);
    if (!file)
      throw new UserError(
        `${names[0]} is missing: install it (on Debian, as root: apt-get update && apt-get install ${debianPackages}).`,
      );
    this.child = spawn(file, args, {
      detached: true, // a process group of its own, so that its children end with it
      stdio: ["ignore", "pipe", "pipe"],
      env: { ...process.env, ...env },
    });
    for (const stream of [this.child.stdout, this.child.stderr])
      stream?.on("data", (text) => {
        this.output = (this.output + text).slice(-10_000);
      });
    process.on("exit", this.end);
  }

  /** Waits for such an output, and returns the match. */
  async waitForOutput(words: RegExp) {
    for (const end = Date.now() + START_TIMEOUT_MS; Date.now() < end; ) {
      const found = words.exec(this.output);
      if (found) return found[0];
      await sleep(50);
    }
    throw new Error(`${this.child.spawnfile} doesn't start:\n${this.output}`);
  }

  end = () => {
    process.off("exit", this.end);
    try {
      if (this.child.pid) process.kill(-this.child.pid, "SIGKILL");
    } catch {} // it has already ended
  };
}

/** Starts a virtual display, and returns its name: without one neither Firefox nor WebKit draws by WebGL. */
export async function openDisplay({ width, height }: Size, debianPackages: string) {
  const args = ["-displayfd", "1", "-screen", "0", `${width}x${height}x24`, "-nolisten", "tcp"];
  const display = new Program(["Xvfb"], debianPackages, args);
  return { DISPLAY: `:${(await display.waitForOutput(/^\d+(?=\n)/m)).trim()}`, end: display.end };
}
