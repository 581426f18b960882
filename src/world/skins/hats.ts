/** Puts hats on skeletons of people on screens and on the raft; in all other scenes the `SpineSkinSystem` does it. */
import { ResPath } from "../../core/res/ResPath";
import type { SkinRow } from "../../data/tables/rows";
import { ImageNode } from "../../engine/node/ImageNode";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { hatFitOf } from "../systems/SpineSkinSystem";
import { HAT_CENTRE } from "./RoleSkinHelper";

/**
 * Puts on a hat, placed for the clip that the body plays, and a skin whose hair makes room for it. With null the present
 * hat is taken off.
 */
export function putOnHat(body: Skeleton, hat: SkinRow | null) {
  const fit = hat && hatFitOf(hat.ID, body.clipName);
  if (hat && fit) {
    const [, , , degrees, scale] = fit;
    const node = attachHat(body, ResPath.GetSkin(hat.Res), scale);
    if (node) node.angle = -degrees;
    return node;
  }
  removeHat(body);
  body.showSkin("default");
  return null;
}

/** Attaches a picture, scaled, with its centre on the crown of the head. */
export function attachHat(body: Skeleton, picture: string, scale: number) {
  const node = removeHat(body)?.addChild(new ImageNode("hat"));
  if (!node) return null;
  body.showSkin("Hat");
  node.pivot.set(...HAT_CENTRE);
  node.scale.set(scale);
  node.load(picture);
  return node;
}

function removeHat(body: Skeleton) {
  const socket = body.socket("Hat");
  for (const hat of socket?.removeChildren() ?? []) hat.destroy();
  return socket;
}
