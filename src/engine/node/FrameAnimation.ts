/** A node that plays frame animations: named lists of pictures, shown one after another. */
import { Texture } from "pixi.js";
import { engine } from "../Engine";
import { ImageNode } from "./ImageNode";
import { Script } from "./Script";

/** Advances the animation every frame while it is active on the stage. */
class AdvanceScript extends Script {
  override onUpdate(ms: number) {
    (this.owner as FrameAnimation).advance(ms);
  }
}

export class FrameAnimation extends ImageNode {
  /** ms for which each picture is shown. */
  interval = 50;
  playing = false;
  /** Called after the last frame of an animation that doesn't loop. */
  onEnd: (() => void) | null = null;

  /** Urls of the pictures, by the animation's name. */
  private readonly animations = new Map<string, string[]>();
  private frames: string[] = [];
  private frame = 0;
  private shownMs = 0;
  private isLooping = false;

  constructor(name = "") {
    super(name);
    this.addScript(AdvanceScript);
  }

  /** Loads the pictures of an animation. For a picture that is missing nothing is shown. */
  loadFrames(urls: string[], name: string, onDone?: () => void) {
    this.animations.set(name, urls);
    const onLoaded = () => {
      if (this.destroyed) return;
      this.show();
      onDone?.();
    };
    engine.loader.loadPictures(urls, onLoaded);
  }

  /** The textures of all animations that are loaded, whether shown now or not. */
  loadedTextures() {
    return [...this.animations.values()].flat().flatMap((url) => engine.loader.texture(url) ?? []);
  }

  play(from: number, loop: boolean, name: string) {
    this.frames = this.animations.get(name) ?? [];
    this.frame = Math.min(from, Math.max(0, this.frames.length - 1));
    this.shownMs = 0;
    this.isLooping = loop;
    this.playing = this.frames.length > 0;
    this.show();
  }

  stop() {
    this.playing = false;
  }

  /** Skips pictures after a long frame, so that the speed stays the same. */
  advance(ms: number) {
    if (!this.playing) return;
    this.shownMs += ms;
    const steps = Math.floor(this.shownMs / this.interval);
    if (!steps) return;
    this.shownMs -= steps * this.interval;
    this.frame += steps;
    const isOver = this.frame >= this.frames.length;
    this.frame = this.isLooping
      ? this.frame % this.frames.length
      : Math.min(this.frame, this.frames.length - 1);
    this.show();
    if (isOver && !this.isLooping) {
      this.playing = false;
      this.onEnd?.();
    }
  }

  private show() {
    if (this.frames.length) this.texture = engine.loader.texture(this.frames[this.frame]) ?? Texture.EMPTY;
  }
}
