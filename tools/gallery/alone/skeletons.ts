/** Brings skeletons to life. */
import type { Texture } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { Skeleton } from "../../../src/engine/skeleton/Skeleton";
import { SkeletonTemplate } from "../../../src/engine/skeleton/SkeletonTemplate";
import { skeletonFile, skeletons } from "../catalogue";
import { load } from "./stage";

export async function born(name: string) {
  const picture = skeletons.get(name)?.replace(/json$/, "png");
  if (!picture) throw new Error(`There is no skeleton ${name}`);
  const file = await skeletonFile(name);
  const pictures = [picture, ...(file.shared ? [file.shared.picture] : [])];
  await load(...pictures);
  const [page, shared] = pictures.map((url) => engine.loader.texture(url));
  return new Skeleton(new SkeletonTemplate(name, file, page as Texture, shared));
}

/** Scenery knows where it lies in its picture: the first joint leads back to the picture's corner. */
export const placeOf = ({ template }: Skeleton) => {
  const [{ name, x, y }] = template.joints;
  return name === "picture" ? { x: -x, y: -y } : { x: 0, y: 0 };
};
