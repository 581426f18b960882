/**
 * A device whose date and loading times follow the game's clock instead of the real one, so that a seed always gives the
 * same play.
 */
import type { Device, Speaker } from "../../../src/engine/device/Device";
import { engine } from "../../../src/engine/Engine";

const START_DATE = Date.UTC(2026, 4, 1, 1);
const MAX_LOADING_MS = 600;
/** Loading time of a file; always the same for one url. */
const loadingMs = (url: string) =>
  [...url].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % MAX_LOADING_MS, 0);

/** Waits until all tasks that are due have run; works in Node.js and in browsers. */
const runPendingTasks = () =>
  new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });

export class VirtualTimeDevice implements Device {
  /** ms that have passed while the game was closed or starting. */
  awayMs = 0;
  readonly storage = this.device.storage;
  readonly requests = this.device.requests;
  readonly screen = this.device.screen;
  readonly fontNames = this.device.fontNames;
  readonly speaker: Speaker;
  /** Work of the real device that isn't done yet. */
  private readonly pendingWork = new Set<Promise<unknown>>();
  /** Files that arrive when their loading time has passed. */
  private arriving: { url: string; due: number; arrive: () => void }[] = [];

  constructor(private readonly device: Device) {
    const { speaker } = device;
    this.speaker = {
      load: (url) => this.track(speaker.load(url)),
      play: (url, options) => speaker.play(url, options),
      setVolume: (play, volume) => speaker.setVolume(play, volume),
      stop: (play) => speaker.stop(play),
    };
  }

  /** ms since the player opened the game for the first time. */
  get age() {
    return this.awayMs + (engine?.clock.real ?? 0);
  }
  now = () => START_DATE + this.age;

  async readFile(url: string) {
    const due = this.now() + loadingMs(url);
    try {
      return await this.track(this.device.readFile(url));
    } finally {
      await new Promise<void>((arrive) => this.arriving.push({ url, due, arrive }));
    }
  }
  decodePicture(url: string, bytes: Uint8Array) {
    return this.track(this.device.decodePicture(url, bytes));
  }
  inflate = (bytes: Uint8Array, size: number) => this.track(this.device.inflate(bytes, size));
  addFont(family: string, bytes: Uint8Array) {
    return this.track(this.device.addFont(family, bytes));
  }

  /** Lets time pass until the game has started: before that there is no engine to move the clock. */
  async until(opened: Promise<unknown>) {
    let isOpen = false;
    const open = () => {
      isOpen = true;
    };
    opened.then(open, open);
    while (!isOpen) {
      this.awayMs += 100;
      await this.settle();
    }
    await opened;
  }

  /** Must be called when the game is closed: files that it has requested never arrive, so that nothing of it goes on. */
  async close() {
    await this.settle();
    this.arriving = [];
  }

  /** Waits until all files that are due have arrived. */
  async settle() {
    for (let isQuiet = false; !isQuiet; ) {
      await runPendingTasks();
      if (this.pendingWork.size > 0) {
        await Promise.allSettled(this.pendingWork);
        continue;
      }
      const now = this.now();
      const due = this.arriving.filter((file) => file.due <= now).sort((a, b) => (a.url < b.url ? -1 : 1));
      this.arriving = this.arriving.filter((file) => file.due > now);
      for (const { arrive } of due) arrive();
      isQuiet = due.length === 0;
    }
  }

  /** Remembers the work until it is done, so that `settle` waits for it. */
  private track<T>(work: Promise<T>) {
    this.pendingWork.add(work);
    const done = () => this.pendingWork.delete(work);
    work.then(done, done);
    return work;
  }
}
