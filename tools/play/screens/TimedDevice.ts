/** A device whose files come between two frames, and whose date is that of the game's clock: a seed gives the same play again. */
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { engine } from "../../../src/engine/Engine";

const START = Date.UTC(2026, 4, 1, 1);

export class TimedDevice extends HeadlessDevice {
  /** ms that the player has spent away from the game. */
  away = 0;
  private reading = 0;

  override now = () => START + this.away + (engine?.clock.real ?? 0);

  override readFile(url: string) {
    return this.counted(super.readFile(url));
  }
  override decodePicture(url: string, bytes: Uint8Array) {
    return this.counted(super.decodePicture(url, bytes));
  }

  /** Until nothing is on its way. */
  async settle() {
    do await new Promise(setImmediate);
    while (this.reading > 0);
  }

  private async counted<T>(file: Promise<T>) {
    this.reading++;
    try {
      return await file;
    } finally {
      this.reading--;
    }
  }
}
