/** Puts hats on people who live on a screen, or sit on the raft; in other scenes the SpineSkinSystem does it. */
import { ResPath } from "../../core/res/ResPath";
import type { SkinRow } from "../../data/tables/rows";
import { ImageNode } from "../../engine/node/ImageNode";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { wayOf } from "../systems/SpineSkinSystem";

/** Of the pictures of hats. */
const MIDDLE = [330, 278] as const;

/** In the way that goes with what he does; the hair makes room for it. Null takes off what he wears. */
export function putOn(body: Skeleton, hat: SkinRow | null) {
  const way = hat && wayOf(hat.ID, body.clipName);
  if (hat && way) {
    const [, , , degrees, scale] = way;
    const node = crown(body, ResPath.GetSkin(hat.Res), scale);
    if (node) node.angle = -degrees;
    return node;
  }
  takeOff(body);
  body.showSkin("default");
  return null;
}

/** `scale`: of the picture, whose middle lies on the crown of the head. */
export function crown(body: Skeleton, picture: string, scale: number) {
  const node = takeOff(body)?.addChild(new ImageNode("hat"));
  if (!node) return null;
  body.showSkin("Hat");
  node.pivot.set(...MIDDLE);
  node.scale.set(scale);
  node.load(picture);
  return node;
}

function takeOff(body: Skeleton) {
  const seat = body.socket("Hat");
  for (const old of seat?.removeChildren() ?? []) old.destroy();
  return seat;
}
