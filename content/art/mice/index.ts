/** Pictures of the game "catching mice", as files of `CDN/MiniGame/Mouse/`. */
import { HeroData } from "../../tables/HeroData";
import type { GamePictures } from "../gamePictures";
import { itemAt } from "../items";
import { hero } from "../people";
import { at, join } from "../shapes";
import { runner } from "./runner";
import { END, found, guard, store } from "./store";

/** Y of the shelf's lower edge. */
export const SHELF = 340;
const MOUSE: GamePictures[string]["box"] = [-104, -132, 216, 142];

const invitation = join(
  at(-60, -560, 1, 0, store),
  at(300, 172, 0.92, 0, found),
  itemAt("canned-food", 248, 158, 56, { rim: 4, turn: -10 }),
  at(276, 262, 1.06, 0, runner("wide", "caught")),
  itemAt("honey-pot", 66, 200, 50, { rim: 4, turn: -10 }),
  at(90, 296, 0.86, 0, runner("close")),
  itemAt("spiral-shell", 544, 176, 50, { rim: 4, turn: 10 }),
  at(520, 274, [-0.86, 0.86], 0, runner("wide")),
);

export const mousePictures: GamePictures = {
  "Shelf.jpg": { picture: store, box: [0, 0, 720, SHELF] },
  "Bg.jpg": { picture: store, box: [0, SHELF, 720, END - SHELF] },
  Run_1: { picture: runner("wide"), box: MOUSE },
  Run_2: { picture: runner("close"), box: MOUSE },
  Caught: { picture: runner("wide", "caught"), box: MOUSE },
  Found: { picture: found, box: [-200, -200, 400, 400] },
  Head: { picture: hero("Mouse"), box: [-52, -92, 112, 102], scale: 2 },
  ...Object.fromEntries(
    HeroData.map(({ ID }) => [
      `Guard_${ID}`,
      { picture: guard(ID), box: [-150, -380, 380, 400], scale: 1.2 },
    ]),
  ),
  "CDN/Common/MiniGame_Mouse.jpg": { picture: invitation, box: [0, 0, 600, 320] },
};
