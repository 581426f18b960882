/** A device on which time is the game's own, also for files and for the date: a seed gives the same play again. */
import type { Device, Speaker } from "../../../src/engine/device/Device";
import { engine } from "../../../src/engine/Engine";

const START = Date.UTC(2026, 4, 1, 1);
/** ms that a file takes at most, as on a phone. */
const SLOWEST = 600;

/** Always the same for one file. */
const slowness = (url: string) =>
  [...url].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % SLOWEST, 0);

/** Lets everything happen that can happen by now; the same for Node.js and for browsers. */
const breathe = () =>
  new Promise<void>((goOn) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      goOn();
    };
    port2.postMessage(null);
  });

export class TimedDevice implements Device {
  /** ms that the player has spent away from the game. */
  away = 0;
  readonly storage = this.device.storage;
  readonly requests = this.device.requests;
  readonly screen = this.device.screen;
  readonly speaker: Speaker;
  /** What the machine is still busy with, and files that have yet to arrive. */
  private readonly busy = new Set<Promise<unknown>>();
  private arriving: { url: string; due: number; arrive: () => void }[] = [];

  constructor(private readonly device: Device) {
    const { speaker } = device;
    this.speaker = {
      load: (url) => this.wait(speaker.load(url)),
      play: (url, options) => speaker.play(url, options),
      setVolume: (play, volume) => speaker.setVolume(play, volume),
      stop: (play) => speaker.stop(play),
    };
  }

  /** ms since the player opened the game first. */
  get age() {
    return this.away + (engine?.clock.real ?? 0);
  }
  now = () => START + this.age;

  async readFile(url: string) {
    const due = this.now() + slowness(url);
    try {
      return await this.wait(this.device.readFile(url));
    } finally {
      await new Promise<void>((arrive) => this.arriving.push({ url, due, arrive }));
    }
  }
  decodePicture(url: string, bytes: Uint8Array) {
    return this.wait(this.device.decodePicture(url, bytes));
  }
  inflate = (bytes: Uint8Array, size: number) => this.wait(this.device.inflate(bytes, size));
  addFont(family: string, bytes: Uint8Array) {
    return this.wait(this.device.addFont(family, bytes));
  }

  /** Files take their time before there is a clock, too. */
  async until(opened: Promise<unknown>) {
    let isOpen = false;
    const open = () => {
      isOpen = true;
    };
    opened.then(open, open);
    while (!isOpen) {
      this.away += 100;
      await this.settle();
    }
    await opened;
  }

  /** The game that has asked for them is closed: its files never come, so nothing of it goes on. */
  async close() {
    await this.settle();
    this.arriving = [];
  }

  /** Until everything that is due has come. */
  async settle() {
    for (let isQuiet = false; !isQuiet; ) {
      await breathe();
      if (this.busy.size > 0) {
        await Promise.allSettled(this.busy);
        continue;
      }
      const now = this.now();
      const due = this.arriving.filter((file) => file.due <= now).sort((a, b) => (a.url < b.url ? -1 : 1));
      this.arriving = this.arriving.filter((file) => file.due > now);
      for (const { arrive } of due) arrive();
      isQuiet = due.length === 0;
    }
  }

  private wait<T>(work: Promise<T>) {
    this.busy.add(work);
    const done = () => this.busy.delete(work);
    work.then(done, done);
    return work;
  }
}
