/** Loads and creates skeletons. */
import type { Texture } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { Skeleton } from "../../../src/engine/skeleton/Skeleton";
import { SkeletonTemplate } from "../../../src/engine/skeleton/SkeletonTemplate";
import { skeletonFile, skeletons } from "../catalogue";
import { load } from "./stage";

export async function createSkeleton(name: string) {
  const picture = skeletons.get(name)?.replace(/json$/, "png");
  if (!picture) throw new Error(`There is no skeleton ${name}`);
  const file = await skeletonFile(name);
  const pictures = [picture, ...(file.shared ? [file.shared.picture] : [])];
  await load(...pictures);
  const [page, shared] = pictures.map((url) => engine.loader.texture(url));
  return new Skeleton(new SkeletonTemplate(name, file, page as Texture, shared));
}

/** Place of a scenery's skeleton in the picture that it belongs to: its first joint is called "picture", and marks the corner. */
export const sceneryOffset = ({ template }: Skeleton) => {
  const [{ name, x, y }] = template.joints;
  return name === "picture" ? { x: -x, y: -y } : { x: 0, y: 0 };
};
