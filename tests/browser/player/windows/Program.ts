/** A program that a window needs, and that ends with it. */
import { type ChildProcess, spawn } from "node:child_process";
import { setTimeout as sleep } from "node:timers/promises";
import { Trouble } from "../../../../tools/run/basics.mjs";
import { onPath } from "../../../../tools/run/chromium";
import type { Size } from "./GameWindow";

/** ms */
const PATIENCE = 60_000;

export class Program {
  private readonly child: ChildProcess;
  private said = "";

  /** The first that is there of those names; `debians` are the packages that bring it. */
  constructor(names: string[], debians: string, args: string[], env: Record<string, string> = {}) {
    const file = onPath(names);
    if (!file)
      throw new Trouble(
        `${names[0]} is missing: install it (on Debian, as root: apt-get update && apt-get install ${debians}).`,
      );
    this.child = spawn(file, args, {
      detached: true, // it leads a group, which ends as one
      stdio: ["ignore", "pipe", "pipe"],
      env: { ...process.env, ...env },
    });
    for (const stream of [this.child.stdout, this.child.stderr])
      stream?.on("data", (text) => {
        this.said = (this.said + text).slice(-10_000);
      });
    process.on("exit", this.end);
  }

  /** Waits until it has said so. */
  async says(words: RegExp) {
    for (const end = Date.now() + PATIENCE; Date.now() < end; ) {
      const found = words.exec(this.said);
      if (found) return found[0];
      await sleep(50);
    }
    throw new Error(`${this.child.spawnfile} doesn't start:\n${this.said}`);
  }

  end = () => {
    process.off("exit", this.end);
    try {
      if (this.child.pid) process.kill(-this.child.pid, "SIGKILL");
    } catch {} // it has ended by itself
  };
}

/** A display that nobody sees, and its name: without one neither Firefox nor WebKit draws by WebGL. */
export async function openDisplay({ width, height }: Size, debians: string) {
  const args = ["-displayfd", "1", "-screen", "0", `${width}x${height}x24`, "-nolisten", "tcp"];
  const display = new Program(["Xvfb"], debians, args);
  return { DISPLAY: `:${(await display.says(/^\d+(?=\n)/m)).trim()}`, end: display.end };
}
