/** Pictures of the ranking: medals, and suitcase stickers of the hotel. */
import { at, cel, circle, disc, path, star } from "../../art/shapes";
import { title } from "../../art/text";
import { drawing } from "../drawing";

const medal = (place: 1 | 2 | 3, light: string, deep: string) =>
  drawing(
    cel(disc(32, 32, 28), light, deep, { dx: -4, edge: 5.5 }) +
      title(String(place), 32, 32, 34, { font: "Text", edge: 8 }),
    [64, 64],
  );
const sticker = (d: string, light: string, deep: string) =>
  drawing(
    at(124, 129, 1, 0, path(d, "#14082a66")) +
      at(120, 120, 1, 0, cel(d, light, deep, { dx: -6, dy: -8, edge: 6 })),
    [244, 244],
  );

export const queue = {
  medal1: medal(1, "#ffe27a", "#e89a1c"),
  medal2: medal(2, "#eef5f9", "#98adbd"),
  medal3: medal(3, "#f8c494", "#b96f3a"),
  daySticker: sticker(star(0, 4, 112, 96, 14, 0.1), "#ffdf7a", "#f0b03a"),
  scoreSticker: sticker(disc(0, 4, 100, 98), "#ffd0b4", "#f09a7a"),
  /** Tick beside the guest that the player has chosen. */
  chosen: drawing(
    circle(20, 20, 17, "#67b930", 4) +
      path("M11 20l6 7l12 -14", "none", 'stroke="#fff" stroke-width="5.5" stroke-linecap="round"'),
    [40, 40],
  ),
};
