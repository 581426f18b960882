/** Loads one skeleton: its file, the picture of the same name beside it, and another one that it may share. */
import type { Texture } from "pixi.js";
import { engine } from "../../engine/Engine";
import type { FileRequest } from "../../engine/load/Loader";
import type { SkeletonFile } from "../../engine/skeleton/format";
import { SkeletonTemplate } from "../../engine/skeleton/SkeletonTemplate";

let loaders = 0;

export class SpineTemplateLoader {
  packName = "";
  /** "3DRes/Spine/Items/Items.json". */
  path = "";
  /** Off again when the skeleton is there, has failed, or isn't wanted any more. */
  isLoading = false;
  isLoaded = false;
  spineTemplet: SkeletonTemplate | null = null;
  /** Hears once why there will be no skeleton. */
  onErro: ((error: Error) => void) | null = null;
  /** The network is gone: it comes when that is back. */
  private isLate = false;
  /** Its own: the next scene may load the same skeleton while this one is let go. */
  private readonly group = `skeleton ${++loaders}`;

  /** It will be there in a moment, so others wait for it. */
  get isAwaited() {
    return this.isLoading && !this.isLate;
  }

  Init(name: string, path: string) {
    this.packName = name;
    this.path = path;
  }

  StartLoad() {
    this.isLoading = true;
    this.load([{ url: this.path, kind: "json" }, { url: this.picture }], () => {
      const { picture } = (this.isLoading && this.file?.shared) || {};
      if (picture) this.load([{ url: picture }], () => this.parseComplete(picture));
      else this.parseComplete();
    });
  }
  private load(files: FileRequest[], onDone: () => void) {
    engine.loader.load(files, {
      group: this.group,
      onError: (error) => this.fail(error),
      onRetry: () => {
        this.isLate = true;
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

  private get picture() {
    return this.path.replace(/json$/, "png");
  }
  private get file() {
    return engine.loader.json(this.path) as SkeletonFile | null;
  }

  private parseComplete(shared = "") {
    if (!this.isLoading) return; // it has failed, or was destroyed meanwhile
    try {
      const [page, other] = [this.picture, shared].map((url) => engine.loader.texture(url));
      this.spineTemplet = new SkeletonTemplate(
        this.packName,
        this.file as SkeletonFile,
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
    this.Destory(); // whoever asks again gets new files
    this.onErro?.(error);
  }
}
