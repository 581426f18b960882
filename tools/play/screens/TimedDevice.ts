/** A device on which time is the game's own, also for files and for the date: a seed gives the same play again. */
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine } from "../../../src/engine/Engine";

const START = Date.UTC(2026, 4, 1, 1);
/** ms that a file takes at most, as on a phone. */
const SLOWEST = 600;

/** Always the same for one file. */
const slowness = (url: string) =>
  [...url].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % SLOWEST, 0);

export class TimedDevice extends HeadlessDevice {
  /** ms that the player has spent away from the game. */
  away = 0;
  /** Files that the disk is still busy with, and those that have yet to arrive. */
  private reading = 0;
  private arriving: { url: string; due: number; arrive: () => void }[] = [];

  override now = () => START + this.away + (engine?.clock.real ?? 0);

  override async readFile(url: string) {
    const due = this.now() + slowness(url);
    try {
      return await this.busy(super.readFile(url));
    } finally {
      await new Promise<void>((arrive) => this.arriving.push({ url, due, arrive }));
    }
  }
  override decodePicture(url: string, bytes: Uint8Array) {
    return this.busy(super.decodePicture(url, bytes));
  }

  /** Until everything that is due has come. */
  async settle() {
    for (let isQuiet = false; !isQuiet; ) {
      await new Promise(setImmediate);
      if (this.reading > 0) continue;
      const now = this.now();
      const due = this.arriving.filter((file) => file.due <= now).sort((a, b) => (a.url < b.url ? -1 : 1));
      this.arriving = this.arriving.filter((file) => file.due > now);
      for (const { arrive } of due) arrive();
      isQuiet = due.length === 0;
    }
  }

  private async busy<T>(work: Promise<T>) {
    this.reading++;
    try {
      return await work;
    } finally {
      this.reading--;
    }
  }
}
