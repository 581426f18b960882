/** Pictures of the shell game (mini-game), as files of `CDN/MiniGame/Bottle/`. */
import { crab } from "../crab";
import type { GamePictures } from "../gamePictures";
import { itemAt } from "../items";
import { glow, shadow, twinkle } from "../light";
import { ROOM } from "../scenery";
import { at, join } from "../shapes";
import { glove, note, nut, rim } from "./shells";
import { magician, sleeve, stage, table } from "./stage";

const { left, top, width, height } = ROOM;
const HIM: GamePictures[string]["box"] = [190, 300, 340, 550];

/** Picture for the card with the rules: the coin under one shell, and the place where it was before. */
const invitation = join(
  at(-60, -520, 1, 0, stage, table),
  [130, 300, 470].map((x) => shadow(x, 296, 74, 0.3, 14)),
  glow(300, 262, 130, "#fff0a0", 0.95),
  itemAt("coin", 300, 262, 84, { rim: 5 }),
  twinkle(352, 232, 17),
  twinkle(246, 286, 12),
  at(130, 290, 0.86, 0, nut),
  at(300, 196, 0.86, -9, nut),
  at(322, 100, 0.86, -9, glove),
  at(470, 290, 0.86, 0, nut),
);

export const bottlePictures: GamePictures = {
  "Bg.jpg": { picture: stage, box: [left, top, width, height] },
  Table: { picture: table, box: [0, 820, 720, 660], scale: 1 },
  Him_hope: { picture: magician("oops"), box: HIM, scale: 1.3 },
  /** The magician closes his eyes while the shells are mixed. */
  Him_mix: { picture: magician("asleep"), box: HIM, scale: 1.3 },
  Him_won: { picture: magician("laugh"), box: HIM, scale: 1.3 },
  Him_lost: { picture: magician("worry"), box: HIM, scale: 1.3 },
  Sleeve: { picture: sleeve, box: [-30, -30, 240, 60] },
  Nut: { picture: nut, box: [-100, -130, 200, 160] },
  Rim: { picture: rim, box: [-110, -140, 220, 170] },
  Glove: { picture: glove, box: [-50, -40, 100, 80] },
  Note: { picture: note, box: [-80, -36, 160, 72] },
  Crab: { picture: crab(0, 0, 1), box: [-90, -70, 180, 130] },
  "CDN/Common/MiniGame_Bottle.jpg": { picture: invitation, box: [0, 0, 600, 320] },
};
