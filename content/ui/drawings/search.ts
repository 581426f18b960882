/** Pictures of the searching games: a stopwatch, the bag, red pen marks, and a blackboard. */
import { box, cel, circle, down, ellipse, line, rect } from "../../art/shapes";
import { word } from "../../art/text";
import { drawing, item } from "../drawing";

const stopwatch =
  rect(35, 2, 18, 14, 4, "#fff3d6", 4.5) +
  circle(44, 58, 41, "#fff3d6", 5) +
  circle(44, 58, 31, "#fffdf4", 4);

/** A hastily drawn circle. */
const loop = "M70 8C30 2 6 18 6 62C6 104 30 116 62 114C98 114 116 100 114 58C112 20 84 4 46 14";

export const search = {
  stopwatch: drawing(stopwatch, [88, 104]),
  /** Remaining time as a disc, shown in part like on a clock. */
  stopwatchTime: drawing(circle(27, 27, 27, "#ffffff"), [54, 54]),
  stopwatchHand: drawing(line("M6 4V24", 5), [12, 28]),
  searchBag: item("backpack", 130, { rim: 5 }),

  /** 方老师's red ring around a difference that was found. */
  redRing: drawing(line(loop, 13, "#fff") + line(loop, 7, "#e5322a"), [120, 120], [56, 56, 56, 56]),
  redCross: drawing(
    line("M18 18L72 72M72 16L18 74", 17, "#fff") + line("M18 18L72 72M72 16L18 74", 10, "#e5322a"),
    [90, 90],
  ),
  blackboard: drawing(rect(0, 0, 32, 256, 0, down("#3f7d68", "#2f6656 60%", "#28594d")), [32, 256]),
  /** Ledge of the blackboard, with two pieces of chalk. */
  ledge: drawing(
    cel(box(-10, 4, 740, 24), "#c98a4e", "#8f5a2c", { dx: 0, dy: -8 }) +
      rect(556, 0, 40, 9, 4, "#fffaf0", 3) +
      rect(606, 1, 26, 9, 4, "#fffaf0", 3),
    [720, 34],
  ),
  desk: drawing(rect(0, 0, 32, 128, 0, down("#e9b981", "#d69a5f")), [32, 128]),
  boardPin: drawing(
    ellipse(18, 24, 13, 7, "#00000040") +
      circle(15, 15, 12, "#e5483c", 4.5) +
      circle(11, 11, 3.5, "#ffffffaa"),
    [34, 34],
  ),
  chalkTitle: drawing(word("找不同", 72, 32, 46, "#e6f2dc", { turn: -3, bold: 0.01 }), [144, 64]),
  chalkRule: drawing(
    word("点错一处", 62, 20, 28, "#e6f2dc", { turn: 2, bold: 0.01 }) +
      word("扣十秒", 62, 54, 28, "#e6f2dc", { turn: 2, bold: 0.01 }),
    [124, 76],
  ),
};
