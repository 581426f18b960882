/** Pictures of the screens that speak with others. */
import type { GamePictures } from "../gamePictures";
import { bottlePost } from "./bottle";
import { pumpPictures } from "./pump";
import { queuePictures } from "./queue";

export const servicePictures: GamePictures = { ...queuePictures, ...bottlePost, ...pumpPictures };
