/**
 * All that the engine asks of the machine it runs on. There is one for browsers, one for Node.js without a display
 * (tests, simulations), and one will serve all mini-game hosts. Nothing else touches window, document or the network.
 */
import type { TextureSource } from "pixi.js";

export interface Device {
  /** ms since 1970, by the device's own clock. */
  now(): number;
  /** The whole file. Rejects with a sentence that names the url when it can't be had. */
  readFile(url: string): Promise<Uint8Array>;
  /** A picture file made ready to be drawn; `mime` is such as "image/png". */
  decodePicture(bytes: Uint8Array, mime: string): Promise<TextureSource>;
  /** Makes a font file usable under a family name, before the first text is drawn with it. */
  addFont(family: string, bytes: Uint8Array): Promise<void>;
  readonly storage: KeyStore;
  readonly requests: Requests;
  readonly speaker: Speaker;
  /** Null where nothing is drawn. */
  readonly screen: Screen | null;
}

/** Texts that outlive the game. A key never written reads as "". */
export interface KeyStore {
  get(key: string): string;
  /** Throws when the device refuses, for example because it is full. */
  set(key: string, value: string): void;
  remove(key: string): void;
  clear(): void;
}

export interface Request {
  url: string;
  method: "GET" | "POST";
  body?: string | Uint8Array;
  headers?: Record<string, string>;
}
export interface Requests {
  /** The reply's text, whatever its status is; rejects when there is none. */
  send(request: Request): Promise<{ status: number; text: string }>;
}

/** Plays sound files. Everything is silent until the first touch and while the page is hidden. */
export interface Speaker {
  /** `loops` 0 plays without end. Gives a number to stop this one play. */
  play(url: string, options: { loops: number; volume: number; onEnd?: () => void }): number;
  setVolume(play: number, volume: number): void;
  stop(play: number): void;
}

/** What is drawn on, and where touches come from. */
export interface Screen {
  readonly canvas: HTMLCanvasElement;
  /** Of the window, in its own pixels, and how many dots one of them has. */
  size(): { width: number; height: number; density: number };
  /** Asks for one call before the next frame is shown; `time` is in ms. */
  nextFrame(run: (time: number) => void): void;
  /** Tells of touches, keys, resizing and hiding from now on. */
  listen(listener: ScreenListener): void;
}
export interface ScreenListener {
  press(id: number, x: number, y: number, button: "primary" | "secondary"): void;
  move(id: number, x: number, y: number): void;
  release(id: number, x: number, y: number, button: "primary" | "secondary"): void;
  cancel(id: number): void;
  key(event: "down" | "up", code: string): void;
  resize(): void;
  visible(visible: boolean): void;
}
