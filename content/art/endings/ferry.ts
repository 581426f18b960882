/**
 * Endings with the ferry without a crew: it takes the survivors along when they enter the right code, and leaves
 * without them otherwise.
 */
import { itemAt } from "../items";
import { shadow, twinkle } from "../light";
import { person } from "../people";
import { at, box, circle, clipped, cord, down, join, line, path, rect, shade, shape, shine } from "../shapes";
import { word } from "../text";
import type { Scene } from "./scene";
import { sunrise } from "./sunrise";

const rail = [-250, -170, -90, -10, 70, 150, 230].map((x) => `M${x} -44V0`).join("");
/** Side of the ship: it hides the feet of those on deck, who stand at y 0. The ship is 560 long. */
const side = (board: string, colour: string) =>
  join(
    line(rail, 5, "#7d8b96"),
    cord("M-268 -44H248", 5, "#dfe6ea", 3),
    shape(
      "M-286 0H290L246 118Q240 132 222 132H-214Q-234 132 -240 118Z",
      down("#ffffff", "#dfe9ee"),
      path("M-300 62H300V140H-300z", "#2f86b8") +
        path("M-300 56H300V66H-300z", "#ffc93f") +
        shine("M-270 8H270V18H-270z", 0.6),
      6,
    ),
    [-190, -120, 176].map((x) => circle(x, 36, 13, "#7fc4e0", 5)),
    board && rect(-66, 14, 200, 60, 10, "#2b1a10", 5) + word(board, 34, 44, 36, colour, { spacing: 3 }),
  );
/** The ship, with the words `board` on its side. */
export const ship = (board: string, colour = "") =>
  join(
    shape("M60 -250H214V-6H60Z", "#fff8e6", shade("M160 -260H230V10H160Z", 0.12), 6),
    shape("M46 -268H228V-244H46Z", "#e5532f", "", 5),
    shape("M112 -340H166L160 -268H118Z", "#e5532f", path("M100 -322H180V-304H100z", "#fff8e6"), 5),
    [84, 142].map(
      (x) => rect(x, -226, 44, 44, 10, "#bdeaf8", 5) + line(`M${x + 10} -196l18 -20`, 5, "#ffffffbf"),
    ),
    side(board, colour),
  );
/** Foam along the ship's side. */
const wake = (y: number) =>
  clipped(
    box(-20, y, 760, 40, 0),
    path(`M-20 ${y + 18}q40 -12 80 0t80 0t80 0t80 0t80 0t80 0t80 0t80 0t80 0t80 0v60h-860z`, "#ffffffa6"),
  );

const sea = ["#ffe3a8", "#7fd0d0 12%", "#2a93bd 75%"];
const sand = ["#ffe9b4", "#f3cd88 22%", "#c98f52 76%"];
/** After the right code: the ferry leaves, and 羊主管 stays on the beach beside the empty gangway. */
const leaving = join(
  sunrise({
    sky: ["#3f9fdc", "#7fd3ee 40%", "#fff0bd 80%"],
    sea,
    sand,
    sun: [606, 560, 62],
    clouds: [
      [120, 70, 1.1],
      [600, 10, 1],
      [420, -120, 0.8],
      [60, 330, 0.8],
    ],
  }),
  at(340, 560, 1.08, -2, ship("开船", "#8bf07a")),
  wake(690),
  path("M-20 730q200 -30 400 -14t360 -10v800h-760z", down(...sand)),
  person("Goat", 150, 866, 1.12, "", "soft", {}),
  shadow(470, 860, 60),
  at(470, 858, 1, 3, [
    cord("M0 0V-70", 8, "#b0733f"),
    rect(-96, -136, 192, 74, 10, "#fff3d6", 5),
    word("下周见", 0, -99, 48, "#b5341a"),
  ]),
  twinkle(566, 716, 12),
);
export const rightCode: Scene = {
  picture: leaving,
  front: clipped(box(-20, 480, 760, 206), at(340, 560, 1.08, -2, side("开船", "#8bf07a"))),
  seats: [
    [109, 605, 0.96, "Cheer"],
    [208, 601, 0.96, "Idle"],
    [310, 598, -0.96, "Cheer"],
    [597, 588, -0.96, "Cheer"],
  ],
};

const luggage = (x: number, y: number, colour: string) =>
  shadow(x, y, 40, 0.3) +
  at(x, y, 1, 0, [
    line("M-14 -58v-14h28v14", 6),
    rect(-34, -60, 68, 58, 10, colour, 5),
    line("M-18 -58V-4M18 -58V-4", 4, "#00000033"),
  ]);
const staying = join(
  sunrise({
    sky: ["#5a5f9c", "#a884b4 34%", "#f3a58c 62%", "#ffd79a 80%"],
    sea: ["#ffcf9a", "#8fa3b8 12%", "#3d6f98 75%"],
    sand: ["#f0cba0", "#d3a06c 22%", "#8f5f40 76%"],
    sun: [150, 586, 56],
    clouds: [
      [130, 60, 1],
      [610, 130, 1],
      [520, -110, 0.9],
    ],
    air: ["#f6dfe2", "#c99ab0"],
  }),
  at(436, 530, 0.74, 2, ship("续住", "#ff8a6a")),
  wake(606),
  at(360, 236, 1, -3, [
    line("M-150 -52L-188 -720M150 -52L112 -720", 4),
    rect(-204, -56, 408, 112, 16, "#23433f", 6),
    word("欢迎续住", 0, -14, 58, "#ffe27a"),
    word("十一年", 0, 32, 34, "#8be0c4"),
  ]),
  luggage(150, 868, "#c9503f"),
  luggage(574, 868, "#3f7fa8"),
  at(360, 868, 1, 0, itemAt("spiral-shell", 0, 0, 34)),
);
export const wrongCode: Scene = {
  picture: staying,
  seats: [
    [88, 850, 1.02, "Idle"],
    [236, 836, 0.98, "Idle_Hungry"],
    [480, 836, -0.98, "Idle"],
    [640, 850, -1.02, "Idle_Hungry"],
  ],
  hasChairs: true,
};
