/**
 * Loads one skeleton: its JSON file, the picture of the same name beside it, and optionally a picture that several
 * skeletons share.
 */
import type { Texture } from "pixi.js";
import { engine } from "../../engine/Engine";
import type { FileRequest } from "../../engine/load/Loader";
import type { SkeletonFile } from "../../engine/skeleton/format";
import { SkeletonTemplate } from "../../engine/skeleton/SkeletonTemplate";

let loaderCount = 0;

export class SpineTemplateLoader {
  packName = "";
  /** Path of the JSON file, such as "3DRes/Spine/Items/Items.json". */
  path = "";
  /** True from the start of the loading until the skeleton is loaded, has failed, or was destroyed. */
  isLoading = false;
  isLoaded = false;
  spineTemplet: SkeletonTemplate | null = null;
  /** Called once when the skeleton can't be loaded. */
  onErro: ((error: Error) => void) | null = null;
  /** The network is down. The loading continues when it is back. */
  private isRetrying = false;
  /**
   * Every loader has a group of its own, since the next scene may load the same skeleton while this one is released.
   */
  private readonly group = `skeleton ${++loaderCount}`;

  /** Whether others should wait for the skeleton. Without a network they shouldn't. */
  get isAwaited() {
    return this.isLoading && !this.isRetrying;
  }

  Init(name: string, path: string) {
    this.packName = name;
    this.path = path;
  }

  StartLoad() {
    this.isLoading = true;
    this.load([{ url: this.path, kind: "json" }, { url: this.pictureUrl }], () => {
      const { picture } = (this.isLoading && this.skeletonFile?.shared) || {};
      if (picture) this.load([{ url: picture }], () => this.parseComplete(picture));
      else this.parseComplete();
    });
  }
  private load(files: FileRequest[], onDone: () => void) {
    engine.loader.load(files, {
      group: this.group,
      onError: (error) => this.fail(error),
      onRetry: () => {
        this.isRetrying = true;
      },
      onDone: () => (this.isLoading ? onDone() : engine.loader.release(this.group)),
    });
  }

  Destory() {
    this.isLoading = false;
    this.isLoaded = false;
    this.spineTemplet = null;
    engine.loader.release(this.group);
  }

  private get pictureUrl() {
    return this.path.replace(/json$/, "png");
  }
  private get skeletonFile() {
    return engine.loader.json(this.path) as SkeletonFile | null;
  }

  private parseComplete(shared = "") {
    if (!this.isLoading) return; // the loading has failed, or the loader was destroyed meanwhile
    try {
      const [page, other] = [this.pictureUrl, shared].map((url) => engine.loader.texture(url));
      this.spineTemplet = new SkeletonTemplate(
        this.packName,
        this.skeletonFile as SkeletonFile,
        page as Texture,
        other,
      );
      this.isLoading = false;
      this.isLoaded = true;
    } catch (error) {
      this.fail(error as Error);
    }
  }

  private fail(error: Error) {
    if (!this.isLoading) return;
    this.Destory(); // releases the files, so that the next loader requests them anew
    this.onErro?.(error);
  }
}
