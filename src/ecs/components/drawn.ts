/** What pictures and skeletons have in common: how they follow the entity that is drawn with them. */
import { flag, number, vector3, vectors3 } from "./schema";

export const drawn = {
  isSpLoad: flag(),
  /** 26 shows it in its own size. */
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
