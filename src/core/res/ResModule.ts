/** Loads the game's resources, and gives access to them by url. */
import { engine } from "../../engine/Engine";
import { ModuleBase } from "../modules/ModuleBase";
import { ModuleCenter } from "../modules/ModuleCenter";
import type { LoadHandlers, ResLoadList } from "./ResLoadList";
import type { SpineTemplateLoader } from "./SpineTemplateLoader";

export class ResModule extends ModuleBase {
  override ModuleName = "资源模块";
  /** Loaders of all requested skeletons, in the order of the requests. */
  spinesLoaders: SpineTemplateLoader[] = [];

  override Init() {
    ModuleCenter.ResModule = this;
    this.InitOver();
  }

  StartLoad<Target extends object>(
    list: ResLoadList,
    target: Target | null = null,
    ...handlers: LoadHandlers<Target>
  ) {
    this.AddAndStartLoadSpine(list);
    list.StartLoad(target, ...handlers);
  }
  /** Loads resources while the game runs; the same as `StartLoad`. */
  SynLoad<Target extends object>(list: ResLoadList, target: Target, ...handlers: LoadHandlers<Target>) {
    this.StartLoad(list, target, ...handlers);
  }

  GetLoader() {
    return engine.loader;
  }
  /** Does nothing: our loader never gets stuck. */
  ResetLoader() {}

  // The following functions return a loaded resource, or null when it isn't loaded.
  GetTex2d(url: string) {
    return engine.loader.texture(url);
  }
  GetAtlasRes(url: string) {
    return engine.loader.texture(url);
  }
  /** The loaded sound, as the device's speaker knows it. */
  GetSound(url: string) {
    return engine.loader.sound(url);
  }
  GetBufferRes(url: string) {
    return engine.loader.bytes(url);
  }
  /** Parsed content of a JSON file. All callers get the same object. */
  GetJson(url: string) {
    return engine.loader.json(url);
  }
  /** A scene or model. Their files are trees of nodes in JSON. */
  Get3DRes(url: string) {
    return engine.loader.json(url);
  }
  GetCachedRes(url: string) {
    return engine.loader.texture(url) ?? engine.loader.bytes(url);
  }
  /** A copy of a JSON file's content that the caller may change. */
  CreatePrefabCopy(url: string): unknown {
    return JSON.parse(JSON.stringify(engine.loader.json(url)));
  }

  /**
   * Starts to load the skeletons of a list. Removes those from the list that are loaded already, or that another list
   * is loading, so that this list doesn't wait for them.
   */
  AddAndStartLoadSpine({ spines }: ResLoadList) {
    for (let i = spines.length - 1; i >= 0; i--) {
      const spine = spines[i];
      if (this.HasSpine(spine)) {
        spines.splice(i, 1);
        continue;
      }
      // A failed loader of the same skeleton is replaced: the network may work again.
      this.spinesLoaders = this.spinesLoaders.filter(({ packName }) => packName !== spine.packName);
      this.spinesLoaders.push(spine);
      spine.StartLoad();
    }
  }

  /** Whether a skeleton is loaded or being loaded. */
  HasSpine({ packName }: SpineTemplateLoader) {
    const spine = this.GetSpine(packName);
    return spine !== null && (spine.isLoading || spine.isLoaded);
  }

  /** Loader of a skeleton, also while it is loading, and after it has failed. */
  GetSpine(packName: string) {
    return this.spinesLoaders.find((spine) => spine.packName === packName) ?? null;
  }

  /**
   * Whether a skeleton of the game's own files is still loading, so that a person or thing would be missing on the
   * screen.
   */
  get hasPendingSpines() {
    return this.spinesLoaders.some((spine) => spine.isAwaited && !engine.loader.source.isRemote(spine.path));
  }

  ClearSpines() {
    for (const spine of this.spinesLoaders) spine.Destory();
    this.spinesLoaders = [];
  }
}
