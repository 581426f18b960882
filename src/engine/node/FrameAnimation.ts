/** A picture that changes: lists of frames by name, played at one pace. */
import { Texture } from "pixi.js";
import { engine } from "../Engine";
import { ImageNode } from "./ImageNode";
import { Script } from "./Script";

class Player extends Script {
  override onUpdate(ms: number) {
    (this.owner as FrameAnimation).advance(ms);
  }
}

export class FrameAnimation extends ImageNode {
  /** ms that a frame is shown. */
  interval = 50;
  playing = false;
  /** Called after the last frame of an animation that doesn't loop. */
  onEnd: (() => void) | null = null;

  private readonly lists = new Map<string, string[]>();
  private frames: string[] = [];
  private frame = 0;
  private shownFor = 0;
  private looping = false;

  constructor(name = "") {
    super(name);
    this.addScript(Player);
  }

  /** Frames that are missing show nothing in their turn. */
  loadFrames(urls: string[], name: string, onDone?: () => void) {
    this.lists.set(name, urls);
    const come = () => {
      if (this.destroyed) return;
      this.show();
      onDone?.();
    };
    engine.loader.bring(urls, come);
  }

  /** Of all its frames that have come, whatever is shown now. */
  textures() {
    return [...this.lists.values()].flat().flatMap((url) => engine.loader.texture(url) ?? []);
  }

  play(from: number, loop: boolean, name: string) {
    this.frames = this.lists.get(name) ?? [];
    this.frame = Math.min(from, Math.max(0, this.frames.length - 1));
    this.shownFor = 0;
    this.looping = loop;
    this.playing = this.frames.length > 0;
    this.show();
  }

  stop() {
    this.playing = false;
  }

  /** A long frame skips pictures, so that the pace stays. */
  advance(ms: number) {
    if (!this.playing) return;
    this.shownFor += ms;
    const steps = Math.floor(this.shownFor / this.interval);
    if (!steps) return;
    this.shownFor -= steps * this.interval;
    this.frame += steps;
    const over = this.frame >= this.frames.length;
    this.frame = this.looping
      ? this.frame % this.frames.length
      : Math.min(this.frame, this.frames.length - 1);
    this.show();
    if (over && !this.looping) {
      this.playing = false;
      this.onEnd?.();
    }
  }

  private show() {
    if (this.frames.length) this.texture = engine.loader.texture(this.frames[this.frame]) ?? Texture.EMPTY;
  }
}
