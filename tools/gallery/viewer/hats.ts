/** Puts hats on people's skeletons, with the skin whose hair makes room for a hat. */
import { HAT } from "../../../content/art/hats";
import { ResPath } from "../../../src/core/res/ResPath";
import { ImageNode } from "../../../src/engine/node/ImageNode";
import type { Skeleton } from "../../../src/engine/skeleton/Skeleton";
import { hatsOf } from "../catalogue";

/** `name`: the id of a hat, or its index among the person's own hats; "" takes the hat off. */
export function wearHat(body: Skeleton, name: string) {
  const own = hatsOf(body.template.name);
  const hat = own.find(({ ID }) => ID === name) ?? own[Number(name || Number.NaN)];
  const socket = body.socket("Hat");
  for (const old of socket?.children.slice() ?? []) old.destroy();
  body.showSkin(...(hat ? ["Hat"] : []));
  if (!hat) return;
  const [[, , , , size]] = JSON.parse(hat.Args);
  const node = new ImageNode();
  node.pivot.set(HAT.width / 2, HAT.height / 2);
  node.scale.set(size);
  node.load(ResPath.GetSkin(hat.Res));
  socket?.addChild(node);
}
