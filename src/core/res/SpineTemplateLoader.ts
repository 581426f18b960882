/** Loads one skeleton: its file, and the picture of the same name beside it. */
import type { Texture } from "pixi.js";
import { engine } from "../../engine/Engine";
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
  /** Its own: the next scene may load the same skeleton while this one is let go. */
  private readonly group = `skeleton ${++loaders}`;

  Init(name: string, path: string) {
    this.packName = name;
    this.path = path;
  }

  StartLoad() {
    this.isLoading = true;
    engine.loader.load([{ url: this.path, kind: "json" }, { url: this.picture }], {
      group: this.group,
      onError: (error) => this.fail(error),
      onDone: () => this.parseComplete(),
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

  private parseComplete() {
    if (!this.isLoading) return; // it has failed, or was destroyed meanwhile
    const { loader } = engine;
    try {
      const [file, page] = [loader.json(this.path), loader.texture(this.picture)];
      this.spineTemplet = new SkeletonTemplate(this.packName, file as SkeletonFile, page as Texture);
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
