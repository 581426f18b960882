/** Shared UI parts: item counters and progress bars. */
import { type At, label, part, picture, progress, text } from "../author";
import type { PictureName } from "../pictures";
import { cachedComponent } from "./componentCache";
import { pill } from "./panels";
import { plain } from "./words";

/** Counter: an item's picture and its amount in a dark capsule, 54 px high. Code sets `icon` and `title`. */
export const counter = (thing: PictureName, words: string, [x, y, w = 176]: At) =>
  part(
    cachedComponent(`Counter${w}`, (name) =>
      label(name, [w, 64], {
        m_bg: pill([14, 5, w - 14, 54]),
        m_icon: picture("coin", [0, 0, 64, 64]),
        m_title: text("", [66, 5, w - 84, 54], { ...plain(28, "#fff7e0"), font: "Text" }),
      }),
    ),
    [x, y],
    { text: words, icon: thing },
  );

/** Progress bar. Code sets `value` and `max`. */
export const bar = (colour: "green" | "orange" | "red" | "blue" | "yellow", [x, y, w = 300, h = 36]: At) =>
  part(
    cachedComponent(`${colour}Progress${w}x${h}`, (name) =>
      progress(name, [w, h], {
        m_ground: picture("barGround", [0, 0, w, h]),
        m_bar: picture(`${colour}Bar`, [5, 5, w - 10, h - 10]),
      }),
    ),
    [x, y],
  );
