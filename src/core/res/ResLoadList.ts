/** A list of files and skeletons that are loaded together. Fill it, and pass it to `ResModule.StartLoad`. */
import { engine } from "../../engine/Engine";
import type { FileKind } from "../../engine/load/kinds";
import type { FileRequest } from "../../engine/load/Loader";
import { GameLog } from "../log/GameLog";
import { SpineTemplateLoader } from "./SpineTemplateLoader";

/** Handlers of a list's progress. They are called with the target as `this`. */
export type LoadHandlers<Target> = [
  onComplete?: ((this: Target) => void) | null,
  /** Called with the loaded share, rising to 1. */
  onResLoad?: ((this: Target, progress: number) => void) | null,
  /**
   * Called for each file or skeleton that is missing or broken. The others are still loaded, and `onComplete` is
   * called.
   */
  onResErro?: ((this: Target, error: Error) => void) | null,
  /** Group that the files belong to; see `Batch` in the engine's loader. */
  group?: string,
];

export class ResLoadList {
  readonly resList: FileRequest[] = [];
  readonly spines: SpineTemplateLoader[] = [];
  /** Loaded share of the files, not counting the skeletons. */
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
  /** Adds a table, which is loaded as bytes. */
  AddDataFile(url: string) {
    this.AddTyped(url, "bytes");
  }
  AddZip(url: string) {
    this.AddTyped(url, "zip");
  }
  /** Adds a file whose kind follows from the url's ending. */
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

  /**
   * Starts loading the files; `ResModule` has started the skeletons before. Without a target only `onResErro` is
   * called.
   */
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

  /** Called once a frame: reports the progress, and completes the list when the skeletons are loaded, too. */
  private loop() {
    const { clock } = engine;
    const [fileCount, spineCount] = [this.resList.length, this.spines.length];
    const loadedSpines = this.spines.filter(({ isAwaited }) => !isAwaited).length;
    const isComplete = this.resLoaded && loadedSpines === spineCount;
    if (!isComplete) clock.afterFrames(1, this, this.loop);
    clock.guard(() =>
      this.onResLoad?.((this.progress * fileCount + loadedSpines) / (fileCount + spineCount)),
    );
    if (isComplete) this.onComplete?.();
  }
}
