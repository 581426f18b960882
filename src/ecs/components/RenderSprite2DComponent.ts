/** Shows an entity as a picture or a frame animation. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { FrameAnimation } from "../../engine/node/FrameAnimation";
import type { ImageNode } from "../../engine/node/ImageNode";
import { render2DFields } from "./render2DFields";
import { component, flag, number, text, vector2 } from "./schema";

export class RenderSprite2DComponent extends component("RenderSprite2DComponent", 4, {
  /** Name of the pool that the node is taken from. */
  spName: text(),
  /** Folder of the picture, ending with a slash, and its file name. */
  packName: text(),
  defaultSprite: text(),
  /** Id of the animation in the table of 2D animations. */
  clipName: text(),
  isAnimation: flag(),
  loop: flag(),
  /** Point of the picture that is placed at the entity's position. */
  anchor: vector2(),
  offset: vector2(),
  rootPos: vector2(),
  rootRotaion: number(),
  /** Path of a picture that replaces the current one. */
  reloadByPath: text(),
  ...render2DFields,
}) {
  sp: ImageNode | null = null;

  Play(animationId: string, loop: boolean) {
    const clip = ModuleCenter.DataModule.GetLocal().ani2D.GetByKey(animationId);
    if (!clip || !(this.sp instanceof FrameAnimation)) return;
    this.sp.interval = clip.frameTime * 1000;
    this.sp.loadFrames(clip.frameList, clip.ID);
    this.sp.play(0, loop, clip.ID);
  }

  GetSp() {
    return this.sp;
  }
}
