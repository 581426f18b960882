/** What things stand on. Places are those of the visible edge; shadows come on top of them. */
import type { Look } from "../../../src/toolkit/format";
import { INK } from "../../art/shapes";
import { type At, box, label, part, picture, text } from "../author";
import { PANEL_SHADOW } from "../drawings/surfaces";
import type { PictureName } from "../pictures";
import { once } from "./once";
import type { Area } from "./places";
import { plain, white } from "./words";

const over =
  (name: PictureName, shadow = 0) =>
  ([x, y, w, h]: Area, look: Look = {}) =>
    picture(name, [x, y, w, h + shadow], look);

/** Paper in a wooden frame: the ground of a screen or a dialog. */
export const panel = over("panel", PANEL_SHADOW);
/** The same for small things. */
export const card = over("card", PANEL_SHADOW);
/** A wooden frame to lie over a picture, which ends 5 px inside of it. */
export const frame = over("frame");
export const sheet = over("sheet", 8);
/** White paper with the dark edge; with a tip it is a speech bubble. */
export const plate = over("plate", 6);
/** The tip of a bubble whose lower edge is at y; turn it by 180 degrees for an upper edge. */
export const tip = (x: number, y: number, look: Look = {}) => picture("tip", [x - 22, y - 5], look);
/** A darker field on paper. */
export const field = over("field");
export const badField = over("badField");
/** One row of a list. */
export const row = over("row");
/** Under white numbers. */
export const pill = over("pill");
/** A line of dots across a panel, 6 px high. */
export const dots = over("dots");

/** A flat dark capsule under words on a button. */
export const strip = (at: Area) => box(INK, at, { round: at[3] / 2 });

/** Everything behind a dialog becomes dark. Make the dialog `solid`, so that it takes no touches either. */
export const dim = (alpha = 0.62) =>
  box("#1a0d26", [0, 0, 720, 1280], { alpha }).keep("left", "right", "top", "bottom");

// ---------- words on something ----------

interface Sign {
  ground: PictureName;
  height: number;
  letters: Look;
  /** Where the words are: room at both sides, and how far the middle is above the one of the picture. */
  side: number;
  lift: number;
}
const signs = {
  /** Its place is 38 px above the panel on whose edge it hangs. */
  titleRibbon: { ground: "titleRibbon", height: 92, letters: white(44), side: 52, lift: 8 },
  ribbon: { ground: "ribbon", height: 68, letters: white(38), side: 26, lift: 1 },
  /** Light wood with a nail at each end. */
  board: { ground: "board", height: 76, letters: white(42), side: 36, lift: 2 },
  /** Dark wood. */
  sign: { ground: "sign", height: 64, letters: { ...plain(34, "#fff0cf") }, side: 14, lift: 0 },
  /** Names something on the edge of its frame. */
  label: { ground: "label", height: 38, letters: plain(25), side: 10, lift: 0 },
  steelLabel: { ground: "steelLabel", height: 38, letters: plain(25, "#2f4350"), side: 10, lift: 0 },
} satisfies Record<string, Sign>;

/** Code changes the words with `title`. */
const signed =
  (kind: keyof typeof signs) =>
  (words: string, [x, y, w = 200, h = signs[kind].height]: At) => {
    const { ground, letters, side, lift } = signs[kind];
    return part(
      once(`${kind}${w}x${h}`, (name) =>
        label(name, [w, h], {
          m_bg: picture(ground, [0, 0, w, h]),
          m_title: text("", [side, -lift, w - 2 * side, h], letters),
        }),
      ),
      [x, y],
      { text: words },
    );
  };
export const titleRibbon = signed("titleRibbon");
export const ribbon = signed("ribbon");
export const board = signed("board");
export const sign = signed("sign");
export const paperLabel = signed("label");
export const steelLabel = signed("steelLabel");

/** Two ropes at these x, from so far above. */
export const ropesDown = ([left, right]: [left: number, right: number], above = 80) => ({
  m_left: box("#3a2416", [left, -above, 12, above + 80]),
  m_leftRope: box("#f0cf97", [left + 3, -above, 6, above + 80]),
  m_right: box("#3a2416", [right, -above, 12, above + 80]),
  m_rightRope: box("#f0cf97", [right + 3, -above, 6, above + 80]),
});
/** Dark wood on two ropes from above the screen, perhaps with a smaller line below the words. */
export const hangingSign = (words: string, [x, y, w = 296]: At, below = "") => {
  const height = below ? 104 : 84;
  return part(
    once(`HangingSign${w}${below && "Two"}`, (name) =>
      label(name, [w, height], {
        ...ropesDown([w * 0.2, w * 0.8 - 12]),
        m_bg: picture("sign", [0, 0, w, height]),
        m_title: text("", [20, below ? 6 : 0, w - 40, below ? 56 : height], white(44)),
        ...(below && { m_below: text(below, [20, 60, w - 40, 34], plain(28, "#ffd75a")) }),
      }),
    ),
    [x, y],
    { text: words },
  );
};

/** A small ribbon of any colour, such as that of a quality. */
export const tagRibbon = (words: string, colour: string, [x, y, w = 128]: At) =>
  part(
    once(`TagRibbon${w}${colour.slice(1)}`, (name) =>
      label(name, [w, 54], {
        m_bg: picture("whiteRibbon", [0, 0, w, 54], { colour }),
        m_title: text("", [20, -1, w - 40, 54], white(28)),
      }),
    ),
    [x, y],
    { text: words },
  );
