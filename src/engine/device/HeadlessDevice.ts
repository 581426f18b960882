/** A device without a display, for tests and simulated runs: it reads files from a folder, and has the rest in memory. */
import "./headless";
import { readFile } from "node:fs/promises";
import { resolve } from "node:path";
import { inflateRawSync } from "node:zlib";
import type { Device, PlayOptions, Request, Requests, Speaker } from "./Device";
import { MemoryStore } from "./MemoryStore";

/** Files that were read, shared by all devices of the process, so that thousands of simulated runs read each file once. */
const filesRead = new Map<string, Promise<Uint8Array>>();

/** The clock starts here in every process: runs can be repeated on any day, and no midnight disturbs them. */
const START = new Date(2026, 11, 16, 12).getTime();

export class HeadlessDevice implements Device {
  readonly storage = new TestStore();
  readonly requests = new TestRequests();
  readonly speaker = new TestSpeaker();
  readonly screen = null;
  /** Tests that depend on the date replace this clock. */
  now = () => START + Math.floor(performance.now());

  /** Files that are being read now. */
  private readonly reading = new Set<Promise<unknown>>();

  constructor(private readonly folder = "build/content") {}

  readFile(url: string) {
    const path = resolve(this.folder, url);
    const file = filesRead.get(path) ?? readFile(path);
    filesRead.set(path, file);
    this.reading.add(file);
    const end = () => this.reading.delete(file);
    file.then(end, end);
    return file.catch(() => {
      filesRead.delete(path);
      throw new Error(`${url} isn't in ${this.folder}`);
    });
  }

  /**
   * Waits until all requested files are there. Call it between frames: game time runs much faster than real time, and on a busy
   * machine a file would come minutes late.
   */
  async settle() {
    do {
      await Promise.allSettled(this.reading);
      await new Promise(setImmediate); // what was read may lead to further files
    } while (this.reading.size > 0);
  }

  async decodePicture(url: string): Promise<never> {
    throw new Error(`Nobody can see ${url} here`);
  }

  inflate = async (bytes: Uint8Array) => new Uint8Array(inflateRawSync(bytes));

  async addFont() {}
}

class TestStore extends MemoryStore {
  /** Set by tests: the store is full, and refuses to write. */
  full = false;

  override set(key: string, value: string) {
    if (this.full) throw new Error(`The device has no room for ${key}`);
    super.set(key, value);
  }
}

class TestRequests implements Requests {
  /** Set by tests: the server's answers, by the beginning of the url. Requests to other urls fail. */
  readonly answers: Record<string, (request: Request) => unknown> = {};

  async send(request: Request) {
    const url = Object.keys(this.answers).find((start) => request.url.startsWith(start));
    if (url === undefined) throw new Error(`${request.url} doesn't answer`);
    return { status: 200, text: JSON.stringify(await this.answers[url](request)) };
  }
}

class TestSpeaker implements Speaker {
  /** Urls of all sounds that were played, in order. */
  readonly heard: string[] = [];
  /** Sounds that are playing now. All but endless ones end as soon as the current task is done. */
  readonly playing = new Map<number, { url: string; volume: number }>();

  async load() {}

  play(url: string, { loops, volume, onEnd }: PlayOptions) {
    const play = this.heard.push(url);
    this.playing.set(play, { url, volume });
    if (loops !== 0) queueMicrotask(() => this.playing.delete(play) && onEnd?.());
    return play;
  }
  setVolume(play: number, volume: number) {
    const sound = this.playing.get(play);
    if (sound) sound.volume = volume;
  }
  stop(play: number) {
    this.playing.delete(play);
  }
}
