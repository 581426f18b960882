/** Files and skeletons that are loaded together: fill one, and hand it to the ResModule. */
import { engine } from "../../engine/Engine";
import type { FileKind } from "../../engine/load/kinds";
import type { FileRequest } from "../../engine/load/Loader";
import { GameLog } from "../log/GameLog";
import { SpineTemplateLoader } from "./SpineTemplateLoader";

/** They are called on the target. */
export type LoadHandlers<Target> = [
  onComplete?: ((this: Target) => void) | null,
  /** The share that is there, rising to 1. */
  onResLoad?: ((this: Target, progress: number) => void) | null,
  /** For each file or skeleton that is missing or broken. The others still come, and the list is completed. */
  onResErro?: ((this: Target, error: Error) => void) | null,
  /** What the files belong to; see the engine's loader. */
  group?: string,
];

export class ResLoadList {
  readonly resList: FileRequest[] = [];
  readonly spines: SpineTemplateLoader[] = [];
  /** Of the files, without the skeletons. */
  progress = 0;
  resLoaded = false;
  onComplete: (() => void) | null = null;
  onResLoad: ((progress: number) => void) | null = null;
  onResErro: ((error: Error) => void) | null = null;

  AddImage(url: string) {
    this.AddTyped(url, "picture");
  }
  AddTEXTURE2D(url: string) {
    this.AddTyped(url, "picture");
  }
  AddSound(url: string) {
    this.AddTyped(url, "sound");
  }
  AddJson(url: string) {
    this.AddTyped(url, "json");
  }
  AddBUFFER(url: string) {
    this.AddTyped(url, "bytes");
  }
  /** A table, which is read as bytes. */
  AddDataFile(url: string) {
    this.AddTyped(url, "bytes");
  }
  AddZip(url: string) {
    this.AddTyped(url, "zip");
  }
  /** The url's ending tells what it is. */
  AddUrl(url: string) {
    this.resList.push({ url });
  }
  AddTyped(url: string, kind: FileKind) {
    this.resList.push({ url, kind });
  }

  AddSpine(name: string, path: string) {
    const spine = new SpineTemplateLoader();
    spine.Init(name, path);
    spine.onErro = (error) => this.OnErro_In(error);
    this.spines.push(spine);
  }

  /** Its skeletons are on their way already. Without a target nobody hears of anything but errors. */
  StartLoad<Target extends object>(
    target: Target | null,
    ...[onComplete, onResLoad, onResErro, group]: LoadHandlers<Target>
  ) {
    if (target) {
      this.onComplete = onComplete?.bind(target) ?? null;
      this.onResLoad = onResLoad?.bind(target) ?? null;
    }
    this.onResErro = onResErro?.bind(target as Target) ?? null;
    engine.loader.load(this.resList, {
      group,
      onProgress: (share) => this.OnResLoad_In(share),
      onError: (error) => this.OnErro_In(error),
      onDone: () => this.OnResDone_In(),
    });
    if (this.spines.length) engine.clock.afterFrames(1, this, this.loop);
  }

  private OnResLoad_In(share: number) {
    this.progress = share;
    if (!this.spines.length) this.onResLoad?.(share);
  }

  private OnResDone_In() {
    this.resLoaded = true;
    if (!this.spines.length) this.onComplete?.();
  }

  private OnErro_In(error: Error) {
    if (this.onResErro) this.onResErro(error);
    else GameLog.Warn(error.message);
  }

  /** Looks once a frame whether the skeletons are done with, too. */
  private loop() {
    const { clock } = engine;
    const [files, skeletons] = [this.resList.length, this.spines.length];
    const ready = this.spines.filter(({ isAwaited }) => !isAwaited).length;
    const isComplete = this.resLoaded && ready === skeletons;
    if (!isComplete) clock.afterFrames(1, this, this.loop);
    clock.guard(() => this.onResLoad?.((this.progress * files + ready) / (files + skeletons)));
    if (isComplete) this.onComplete?.();
  }
}
