/** Continues a picture above its upper edge by a mirror image of it. */
import type { Sprite } from "pixi.js";

export function mirrorAbove({ texture, tint, alpha, position, scale }: Sprite, mirror: Sprite) {
  Object.assign(mirror, { texture, tint, alpha, position });
  mirror.scale.set(scale.x, -scale.y);
}
