/** List of the pictures for the gift code, activity and ranking screens. */
import type { GamePictures } from "../gamePictures";
import { bottlePost } from "./bottle";
import { pumpPictures } from "./pump";
import { queuePictures } from "./queue";

export const servicePictures: GamePictures = { ...queuePictures, ...bottlePost, ...pumpPictures };
