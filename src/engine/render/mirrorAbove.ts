/** Continues a picture above its upper edge, or below its lower one, by a mirror image of it. */
import type { Sprite } from "pixi.js";

export function mirrorAbove({ texture, tint, alpha, position, scale }: Sprite, mirror: Sprite) {
  Object.assign(mirror, { texture, tint, alpha, position });
  mirror.scale.set(scale.x, -scale.y);
}
export function mirrorBelow(picture: Sprite, mirror: Sprite) {
  mirrorAbove(picture, mirror);
  mirror.y += 2 * picture.height;
}
