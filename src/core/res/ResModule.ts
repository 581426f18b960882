/** Loads all that the game shows and reads, and gives it out by url. */
import { engine } from "../../engine/Engine";
import { ModuleBase } from "../modules/ModuleBase";
import { ModuleCenter } from "../modules/ModuleCenter";
import type { LoadHandlers, ResLoadList } from "./ResLoadList";
import type { SpineTemplateLoader } from "./SpineTemplateLoader";

export class ResModule extends ModuleBase {
  override ModuleName = "资源模块";
  /** All skeletons that were asked for, in that order. */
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
  /** For what is loaded on the way, while the game runs. */
  SynLoad<Target extends object>(list: ResLoadList, target: Target, ...handlers: LoadHandlers<Target>) {
    this.StartLoad(list, target, ...handlers);
  }

  GetLoader() {
    return engine.loader;
  }
  /** Nothing ever blocks our loader. */
  ResetLoader() {}

  // What was loaded; null for all else.
  GetTex2d(url: string) {
    return engine.loader.texture(url);
  }
  GetAtlasRes(url: string) {
    return engine.loader.texture(url);
  }
  /** Where the speaker has it. */
  GetSound(url: string) {
    return engine.loader.sound(url);
  }
  GetBufferRes(url: string) {
    return engine.loader.bytes(url);
  }
  /** The same object each time. */
  GetJson(url: string) {
    return engine.loader.json(url);
  }
  /** Scenes and models are files of ours: trees of nodes in JSON. */
  Get3DRes(url: string) {
    return engine.loader.json(url);
  }
  GetCachedRes(url: string) {
    return engine.loader.texture(url) ?? engine.loader.bytes(url);
  }
  /** A new object for whoever wants to change it. */
  CreatePrefabCopy(url: string): unknown {
    return JSON.parse(JSON.stringify(engine.loader.json(url)));
  }

  /** The list doesn't wait for skeletons that are there, or that another list has asked for. */
  AddAndStartLoadSpine({ spines }: ResLoadList) {
    for (let i = spines.length - 1; i >= 0; i--) {
      const spine = spines[i];
      if (this.HasSpine(spine)) {
        spines.splice(i, 1);
        continue;
      }
      // One of that name that has failed makes room: perhaps the network is back.
      this.spinesLoaders = this.spinesLoaders.filter(({ packName }) => packName !== spine.packName);
      this.spinesLoaders.push(spine);
      spine.StartLoad();
    }
  }

  /** Is one of that name there, or on its way? */
  HasSpine({ packName }: SpineTemplateLoader) {
    const spine = this.GetSpine(packName);
    return spine !== null && (spine.isLoading || spine.isLoaded);
  }

  /** Also while it is loading, and after it has failed. */
  GetSpine(packName: string) {
    return this.spinesLoaders.find((spine) => spine.packName === packName) ?? null;
  }

  /** Somebody would be missing if all were seen now. */
  get isSpineComing() {
    return this.spinesLoaders.some((one) => one.isAwaited && !engine.loader.source.isRemote(one.path));
  }

  ClearSpines() {
    for (const spine of this.spinesLoaders) spine.Destory();
    this.spinesLoaders = [];
  }
}
