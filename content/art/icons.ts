/** Icons that tables and code refer to by name, except those of items and survivors. */
import { icons as answers } from "../events/icons";
import { CELL, closedCell, well } from "./grid";
import { itemAt } from "./items";
import { film, plus, television } from "./marks";
import { traitSigns } from "./reflections";
import { at } from "./shapes";

const SIZE = 80;
const itemIcon = (picture: string) => itemAt(picture, SIZE / 2, SIZE / 2, SIZE - 8, { rim: 4 });
const gem = (x: number, y: number, size: number) => itemAt("gem-stone", x, y, size, { rim: 3 });

/** Each icon fits into 80 x 80. */
export const icons: Record<string, string> = {
  Coin: itemIcon("coin"),
  Diamond: itemIcon("gem-stone"),
  Diamonds: gem(24, 48, 38) + gem(56, 48, 38) + gem(40, 28, 42),
  /** Energy, which starts a run. */
  tili: itemIcon("battery"),
  WareSlot: at(0, 0, SIZE / CELL, 0, [well(0, 0, "wood"), closedCell.wood, plus(64, 26, 20)]),
  Activation: itemIcon("glowing-star"),
  DailyChallengePack: itemIcon("wrapped-gift"),
  /** Marks that a video has to be watched first. */
  AD: film(40, 40, 72),
  AD_TT: television(40, 40, 72),
  Yes: itemIcon("check-mark-button"),
  ...Object.fromEntries(
    Object.entries(traitSigns).map(([id, picture]) => [`Trait_${id}`, itemIcon(picture)]),
  ),
  /** Placeholder where no survivor is left to choose. */
  EmptyPlace: itemIcon("beach-with-umbrella"),
  ...Object.fromEntries(Object.entries(answers).map(([name, picture]) => [name, itemIcon(picture)])),
};
