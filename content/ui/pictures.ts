/** All pictures of the screens, by name. */
import { type Drawing, drawing } from "./drawing";
import { buttons } from "./drawings/buttons";
import { grids } from "./drawings/grids";
import { marks } from "./drawings/marks";
import { surfaces } from "./drawings/surfaces";
import { things } from "./drawings/things";

const all = {
  /** One white dot, for whatever is coloured by code. */
  dot: drawing('<path d="M0 0h4v4h-4z" fill="#fff"/>', [4, 4]),
  ...surfaces,
  ...buttons,
  ...marks,
  ...grids,
  ...things,
};

export type PictureName = keyof typeof all;
export const pictures: Record<string, Drawing> = all;
