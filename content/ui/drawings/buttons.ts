/** Pictures of buttons: up and pressed, in five colours and three sizes. */
import {
  arrow,
  type ButtonColour,
  back,
  button,
  buttonColours,
  close,
  mainButton,
  pageButton,
  rotate,
  roundButton,
} from "../../art/buttons";
import { at, rect, stroke } from "../../art/shapes";
import { type Drawing, drawing } from "../drawing";

/**
 * Sizes by the button's height: small up to 84 px, big from 112 px on. `sink`: px by which the face goes down when
 * pressed.
 */
export const buttonSizes = {
  small: { round: 24, lip: 8, sink: 5 },
  normal: { round: 30, lip: 11, sink: 7 },
  big: { round: 38, lip: 15, sink: 9 },
};
export type ButtonSize = keyof typeof buttonSizes;
/** Height of the shadow under buttons, in px; it lies below the given area. */
export const BUTTON_SHADOW = 8;

type Press = "" | "Down";
type FaceName = `${ButtonColour}_${ButtonSize}${Press}`;

function face(colour: ButtonColour, size: ButtonSize, press: Press): Drawing {
  const { round, lip, sink } = buttonSizes[size];
  const [w, h] = [2 * round + 14, 2 * round + lip + 16];
  return drawing(
    button(0, 0, w, h, colour, { round, lip, sunk: press ? sink : 0 }),
    [w, h + BUTTON_SHADOW],
    [round + 4, round + 8, round + 4, round + lip + BUTTON_SHADOW],
  );
}
const faces = Object.fromEntries(
  (Object.keys(buttonColours) as ButtonColour[]).flatMap((colour) =>
    (Object.keys(buttonSizes) as ButtonSize[]).flatMap((size) =>
      (["", "Down"] as const).map((press) => [`${colour}_${size}${press}`, face(colour, size, press)]),
    ),
  ),
) as Record<FaceName, Drawing>;

/** Face of a disabled button: flat, without a lip. */
const flat = rect(2.5, 2.5, 63, 63, 26, "#d8cab0", 0, stroke(5, "#8d7757"));

const main = (sunk: number) => drawing(mainButton(14, 13, 112, 118, sunk), [140, 154], [64, 58, 64, 72]);

export const buttons = {
  ...faces,
  flat: drawing(flat, [68, 68], [30, 30, 30, 30]),
  /** The main button of a screen; its cream ring is 14 px wider than the face. */
  main: main(0),
  mainDown: main(10),
  round: drawing(roundButton(112, 112, 104), [224, 232]),
  roundDown: drawing(roundButton(112, 112, 104, 9), [224, 232]),
  page: drawing(pageButton(38, 38, 1), [76, 82]),
  pageDown: drawing(pageButton(38, 38, 1, 4), [76, 82]),

  // Signs on buttons
  arrow: drawing(arrow(32, 28, 0), [64, 56]),
  close: drawing(at(20, 20, 1, 0, close), [40, 40]),
  back: drawing(at(28, 29, 1.15, 0, back), [60, 52]),
  rotate: drawing(at(30, 30, 1, 0, rotate), [60, 60]),
};
