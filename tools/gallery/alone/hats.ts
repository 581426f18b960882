/** Puts hats on heads: the hair makes room for them, and they go with the head. */
import { HAT } from "../../../content/art/hats";
import { ResPath } from "../../../src/core/res/ResPath";
import { ImageNode } from "../../../src/engine/node/ImageNode";
import type { Skeleton } from "../../../src/engine/skeleton/Skeleton";
import { hatsOf } from "../catalogue";

/** By the name of the hat, or by its number among his own; "" takes it off. */
export function wearHat(head: Skeleton, name: string) {
  const own = hatsOf(head.template.name);
  const hat = own.find(({ ID }) => ID === name) ?? own[Number(name || Number.NaN)];
  const seat = head.socket("Hat");
  for (const old of seat?.children.slice() ?? []) old.destroy();
  head.showSkin(...(hat ? ["Hat"] : []));
  if (!hat) return;
  const [[, , , , size]] = JSON.parse(hat.Args);
  const node = new ImageNode();
  node.pivot.set(HAT.width / 2, HAT.height / 2);
  node.scale.set(size);
  node.load(ResPath.GetSkin(hat.Res));
  seat?.addChild(node);
}
