/** Background of outings on the back of a map (导览图的背面): folded paper with scribbles and a coffee ring. */
import { at, circle, down, group, join, line, path, rect } from "../../art/shapes";
import { word } from "../../art/text";
import { BOTTOM, LEFT, marks, TOP, WIDTH } from "./frame";

const FOLD = 560;
const PENCIL = "#7f8799";
const drawn = (d: string, width = 5) => line(d, width, PENCIL);
/** A scribbled palm. */
const palm = (x: number, y: number) =>
  drawn(
    `M${x} ${y}C${x - 12} ${y - 80} ${x + 6} ${y - 150} ${x + 26} ${y - 196}M${x + 26} ${y - 196}q-50 -34 -88 4M${x + 26} ${y - 196}q-20 -50 -66 -40` +
      `M${x + 26} ${y - 196}q24 -50 70 -30M${x + 26} ${y - 196}q50 -16 76 24M${x - 8} ${y - 60}l16 -4M${x - 6} ${y - 104}l16 -4`,
  );

export const leafletBack = join(
  rect(LEFT, TOP, WIDTH, FOLD - TOP, 0, down("#f3e4c2", "#fff6df 70%", "#fffaf0")),
  rect(LEFT, FOLD, WIDTH, BOTTOM - FOLD, 0, down("#e6d2a4", "#f6e6c0 8%", "#f2deb2 40%", "#d9bd86")),
  // The map's front side shines through, mirrored
  group(
    'transform="translate(720 0) scale(-1 1)" opacity=".13"',
    rect(70, 150, 580, 96, 16, "#d2452c"),
    word("下周盛大开业", 360, 198, 74, "#fffaf0"),
    path("M90 470C150 350 300 330 400 380S620 360 640 470Q500 520 360 500T90 470Z", "#3f9a6a"),
  ),
  // Vertical folds
  [232, 488].map((x) => [
    path(
      `M${x - 10} ${TOP}H${x}V${FOLD}H${x - 10}ZM${x - 14} ${FOLD}H${x}V${BOTTOM}H${x - 60}Z`,
      "#b8935a2e",
    ),
    line(`M${x} ${TOP}V${FOLD}L${x + (x < 360 ? -46 : 46)} ${BOTTOM}`, 3, "#ffffffb3"),
  ]),
  line(`M${LEFT} ${FOLD}H${LEFT + WIDTH}`, 5, "#fffdf4"),
  circle(584, 330, 74, "none", 0, 'stroke="#a8713c" stroke-opacity=".34" stroke-width="11"'),
  circle(588, 333, 66, "none", 0, 'stroke="#a8713c" stroke-opacity=".2" stroke-width="4"'),
  at(
    44,
    -34,
    1,
    0,
    drawn(
      "M150 330q0 -34 34 -34t34 34t-34 34t-34 -34M184 280v-24M184 380v24M134 330h-24M234 330h24M150 296l-16 -16M218 296l16 -16M150 364l-16 16M218 364l16 16",
    ),
  ),
  drawn("M300 470q20 -16 40 0t40 0t40 0t40 0M330 500q20 -14 40 0t40 0t40 0", 4),
  palm(40, FOLD - 4),
  palm(664, FOLD - 4),
  marks("#c9a66a80", [
    [110, 700, 26],
    [560, 880, 38],
    [300, 900, 30],
    [160, 980, 44],
    [520, 1080, 52],
  ]),
);
