/** What the screens of the ship share: its steel walls, what it pays with, and the plates of the museum. */
import { box, component, label, loader, type Members, part, picture, text } from "../author";
import { once } from "../kit/once";
import type { Point } from "../kit/places";
import { heading, plain } from "../kit/words";

/** Where one steel plate meets the next. */
const across = [250, 470, 700, 930, 1150];
const down = [90, 630];
const seam = (at: [x: number, y: number, width: number, height: number], i: number): Members => ({
  [`m_seam${i}`]: box("#163048", at, { alpha: 0.4 }),
});
/** As high as the highest screen. */
export const hull = (wall: "steelWall" | "shopWall") =>
  part(
    once(wall, (name) =>
      component(name, [720, 1640], {
        m_wall: picture(wall, [0, 0, 720, 1640]),
        ...Object.assign(
          {},
          ...across.map((y, i) => seam([0, y + 177, 720, 6], i)),
          ...down.map((x, i) => seam([x - 3, 0, 6, 1640], across.length + i)),
        ),
      }),
    ),
    [0, -180],
  );

/** Parts, with which everything on board is paid. Code sets `title`. */
export const partsCounter = ([x, y]: Point) =>
  part(
    once("PartsCounter", (name) =>
      label(name, [244, 72], {
        m_bg: picture("pill", [16, 9, 226, 54]),
        m_icon: picture("cogwheel", [0, 3]),
        m_name: text("零件", [72, 9, 62, 54], { ...plain(26, "#ffe6b8"), font: "Text" }),
        m_title: text("", [134, 9, 94, 54], { ...plain(32, "#ffffff"), align: "right" }),
      }),
    ),
    [x, y],
  );

/** A plate from the days when the ship was an exhibit. */
export const museumPlate = (words: string, [x, y]: Point, turn = 0, size = 1) =>
  part(
    once("MuseumPlate", (name) =>
      label(name, [188, 104], {
        m_bg: picture("brassPlate", [0, 0]),
        m_kind: text("展品", [20, 12, 148, 32], { ...plain(27, "#6b3a14"), font: "Text" }),
        m_title: heading("", [14, 43, 160, 44], 37, { colour: "#5a3417" }),
      }),
    ),
    [x, y],
    { text: words, turn, scaleX: size, scaleY: size },
  );

/** Somebody of the crew, who looks in from below. */
export const lookingIn = ([x, y]: Point) =>
  loader([x, y, 270, 204], { fit: "stretch", touchable: false }).keep("bottom");
