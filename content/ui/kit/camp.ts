/**
 * Shared UI parts of the camp's screens: name signs with a level, the button that pays to skip a waiting time, an
 * hourglass.
 */
import { type At, button, component, part, picture, text } from "../author";
import { buttonFace, buttonStates, onFace } from "./buttons";
import { cachedComponent } from "./componentCache";
import type { Point } from "./places";
import { plain, textColours, white } from "./words";

const onTag = (size: number) => plain(size, "#4a2508");
/** Wooden name sign with a yellow tag for the level. Code sets both: `m_name`, `m_level`. */
export const levelSign = (name: string, level: string, [x, y, w = 300]: At, size = 42) =>
  part(
    cachedComponent(`LevelSign${w}${name}`, (source) =>
      component(source, [w, 72], {
        m_bg: picture("headSign", [0, 0, w, 78]),
        m_tag: picture("levelTag", [w - 104, 0, 104, 70]),
        m_name: text(name, [16, 2, w - 126, 62], white(size)),
        m_level: text(level, [w - 88, 2, 80, 62], onTag(32)),
      }),
    ),
    [x, y],
  );
/** Name sign of a store; its tag also says that the number is the current level. */
export const storeSign = (name: string, [x, y, w = 306]: At) =>
  part(
    cachedComponent(`StoreSign${name}`, (source) =>
      component(source, [w, 72], {
        m_bg: picture("headSign", [0, 0, w, 78]),
        m_tag: picture("levelTag", [w - 124, 0, 124, 70]),
        m_name: text(name, [12, 2, w - 134, 62], white(38)),
        m_now: text("当前等级", [w - 106, 5, 96, 28], onTag(23)),
        m_level: text("", [w - 106, 29, 96, 36], onTag(30)),
      }),
    ),
    [x, y],
  );

/** Button that skips a waiting time for diamonds. Code sets the price: `m_price`. */
export const finishButton = (words: string, [x, y, w = 188, h = 112]: At) =>
  part(
    cachedComponent(`FinishButton${w}x${h}${words}`, (name) =>
      button(name, [w, h], {
        m_button: buttonStates(),
        m_bg: buttonFace("paper", [0, 0, w, h]),
        m_words: onFace(text(words, [10, 10, w - 20, 42], plain(34, textColours.title)), h),
        m_gem: onFace(picture("diamond", [16, 52, 40, 40]), h),
        m_price: onFace(
          text("", [58, 52, w - 72, 40], { ...plain(30, textColours.title), align: "left" }),
          h,
        ),
      }),
    ),
    [x, y],
  );

/** Hourglass in front of a time that code writes. */
export const hourglass = ([x, y]: Point) => picture("hourglass", [x, y, 34, 34]);
