/** Puts hats on people who live on a screen; in scenes the SpineSkinSystem does it. */
import { ResPath } from "../../core/res/ResPath";
import type { SkinRow } from "../../data/tables/rows";
import { ImageNode } from "../../engine/node/ImageNode";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { waysOf } from "../../world/systems/SpineSkinSystem";

/** Of the pictures of hats. */
const MIDDLE = [330, 278] as const;

/** The hair makes room for it. Null takes off what he wears. */
export function putOn(body: Skeleton, hat: SkinRow | null) {
  const seat = body.seat("Hat");
  if (!seat) return null;
  for (const old of seat.removeChildren()) old.destroy();
  body.showSkin(hat ? "Hat" : "default");
  if (!hat) return null;
  const node = seat.addChild(new ImageNode("hat"));
  const [[, , , , scale]] = waysOf(hat.ID);
  node.pivot.set(...MIDDLE);
  node.scale.set(scale);
  node.load(ResPath.GetSkin(hat.Res));
  return node;
}
