/** Pictures that several mini-games share: a clock, and the controls for the thumb. */
import { at, circle, disc, down, line, path, rect } from "../../art/shapes";
import { drawing, item } from "../drawing";

const watch = (paper: string, [light, deep]: string[]) =>
  drawing(
    [
      rect(12, 41, 224, 66, 33, "#2b140547"),
      rect(12, 35, 224, 66, 33, down(light, deep), 5),
      circle(46, 68, 44, paper, 5),
      circle(46, 68, 32, "#fffdf4", 4),
      rect(37, 10, 18, 14, 4, paper, 4.5),
    ].join(""),
    [240, 118],
  );
const arrows = "M-8 -12L6 0L-8 12M-30 -12L-16 0L-30 12M-52 -12L-38 0L-52 12";

export const games = {
  watch: watch("#fff3d6", ["#4a3122", "#2b1a10"]),
  /** Clock for the last ten seconds. */
  lateWatch: watch("#ffe14d", ["#ff7a52", "#d93a22"]),
  /** Remaining time as a disc: shown in part, and tinted by code. */
  hour: drawing(path(disc(27, 27, 27), "#fff"), [54, 54]),
  groove: drawing(
    [
      rect(4, 10, 640, 68, 34, "#2b140547"),
      rect(4, 4, 640, 68, 34, down("#bb7d45", "#74441f"), 6),
      rect(22, 20, 604, 36, 18, "#43270f"),
      ...[-1, 1].map((side) => at(324 + side * 272, 38, [side, 1], 0, line(arrows, 7, "#d9a566"))),
    ].join(""),
    [648, 82],
  ),
  grip: drawing(
    [
      circle(74, 82, 70, "#2b140559"),
      circle(74, 72, 68, "#b05d12", 6),
      circle(74, 68, 60, down("#ffd566", "#f5952b")),
      circle(74, 68, 50, "#fff6df"),
    ].join(""),
    [148, 154],
  ),
  oldKey: item("old-key", 62),
};
