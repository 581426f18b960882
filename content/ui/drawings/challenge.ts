/** Pictures of the daily challenge: a card that hangs on a door knob, and the knob. */
import { agent } from "../../art/challenge/door";
import { at, box, cel, circle, disc, down, ellipse, line, path, rect } from "../../art/shapes";
import { drawing } from "../drawing";

/** Size of the card. The middle of its hole is at 232, 92. */
const [WIDTH, HEIGHT] = [464, 420];
/** Y at which the card's round lower corners end. */
const CARD_BOTTOM = 414;
const arch = `M6 180Q6 6 232 6T458 180V${CARD_BOTTOM - 44}q0 40 -40 40H46q-40 0 -40 -40z`;
const hole = disc(232, 92, 54);

export const challenge = {
  hanger: drawing(
    path(arch + hole, "#e0503a", 'fill-rule="evenodd"') +
      line(arch, 7) +
      circle(232, 92, 54, "none", 6) +
      line("M160 82A73 73 0 0 1 272 32", 6, "#ff9a7a"),
    [WIDTH, HEIGHT],
    [60, 200, 60, 60],
  ),
  hangerPaper: drawing(rect(3, 3, 106, 106, 32, down("#fff5dc", "#f5dfb2"), 5), [112, 112], [42, 42, 42, 42]),
  /** Background for the prize, on the card's paper. */
  prizeWell: drawing(
    rect(0, 0, 60, 76, 18, "#c69c63") + rect(0, 3.5, 60, 72.5, 17, down("#e9cf9f", "#f3dfb6")),
    [60, 76],
    [24, 24, 24, 24],
  ),
  doorKnob: drawing(
    circle(42, 54, 38, "#0d3a3c66") +
      cel(disc(42, 42, 36), "#ffd869", "#d98e22", { dx: -6, dy: -8, edge: 6 }) +
      at(31, 28, 1, 0, ellipse(0, 0, 11, 7, "#fffbe0")),
    [84, 96],
  ),
  entranceAgent: drawing(agent, [222, 276]),
  bigStamp: drawing(
    line(box(5, 5, 270, 106, 20), 8, "#b5341a") + line(box(17, 17, 246, 82, 12), 3.5, "#b5341a"),
    [280, 116],
  ),
};
