/** What the screens of the camp share: the sign with a level, a button that ends waiting for diamonds, a time. */
import { type At, button, component, part, picture, text } from "../author";
import { buttonFace, onFace, press } from "./buttons";
import { once } from "./once";
import type { Point } from "./places";
import { ink, plain, white } from "./words";

/** A name on wood, and a yellow tag with the level. Code sets both: `m_name`, `m_level`. */
export const levelSign = (name: string, level: string, [x, y, w = 300]: At, size = 42) =>
  part(
    once(`LevelSign${w}${name}`, (source) =>
      component(source, [w, 72], {
        m_bg: picture("headSign", [0, 0, w, 78]),
        m_tag: picture("levelTag", [w - 104, 0, 104, 70]),
        m_name: text(name, [16, 2, w - 126, 62], white(size)),
        m_level: text(level, [w - 88, 2, 80, 62], plain(32, "#4a2508")),
      }),
    ),
    [x, y],
  );

/** Ends waiting for diamonds; its price is the member `m_price`. */
export const finishButton = (words: string, [x, y, w = 188, h = 112]: At) =>
  part(
    once(`FinishButton${w}x${h}${words}`, (name) =>
      button(name, [w, h], {
        m_button: press(),
        m_bg: buttonFace("paper", [0, 0, w, h]),
        m_words: onFace(text(words, [10, 10, w - 20, 42], plain(34, ink.title)), h),
        m_gem: onFace(picture("diamond", [16, 52, 40, 40]), h),
        m_price: onFace(text("", [58, 52, w - 72, 40], { ...plain(30, ink.title), align: "left" }), h),
      }),
    ),
    [x, y],
  );

/** An hourglass before a time that code writes. */
export const hourglass = ([x, y]: Point) => picture("hourglass", [x, y, 34, 34]);
