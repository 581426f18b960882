/** Fields that `RenderSprite2DComponent` and `RenderSpine2DComponent` share: how the 2D node follows its entity. */
import { flag, number, vector3, vectors3 } from "./schema";

export const render2DFields = {
  isSpLoad: flag(),
  /** Scale of the node; 26 shows it in its original size. */
  baseScale: number(1),
  baseZorder: number(),
  render: flag(true),
  updateTransfrom: flag(true),
  updateRotation: flag(true),
  updateScale: flag(true),
  useLerp: flag(),
  lerpPos: vectors3(),
  localPos: vector3(),
  addYByPosZ: flag(),
};
