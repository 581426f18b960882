/** A picture, or one that changes, drawn where the entity is seen. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { FrameAnimation } from "../../engine/node/FrameAnimation";
import type { ImageNode } from "../../engine/node/ImageNode";
import { drawn } from "./drawn";
import { component, flag, number, text, vector2 } from "./schema";

export class RenderSprite2DComponent extends component("RenderSprite2DComponent", 4, {
  /** The pool that the node is from. */
  spName: text(),
  /** The picture's folder, with a slash at its end, and its name. */
  packName: text(),
  defaultSprite: text(),
  /** A row of the table of animations. */
  clipName: text(),
  isAnimation: flag(),
  loop: flag(),
  /** The point of the picture that is put on the place. */
  anchor: vector2(),
  offset: vector2(),
  rootPos: vector2(),
  rootRotaion: number(),
  /** A picture to show instead from now on. */
  reloadByPath: text(),
  ...drawn,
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
