/** Scenery behind the home screen: the beach with moving water and leaves. */
import type { Hour } from "../art/beach";
import { at, box, clipped, line } from "../art/shapes";
import { edge, palms, shore } from "../art/shore";
import { crown } from "./beach/camp";
import { glints } from "./beach/sea";
import { sky } from "./beach/sky";
import { type Place, sway, type Thing } from "./place";

const byDay = ({ only }: Thing<Hour>) => !only || only.includes("Day");

const onWater = [
  [20, 560, 60],
  [150, 640, 60],
  [556, 655, 70],
  [20, 664, 50],
  [640, 590, 60],
  [480, 720, 50],
  [230, 690, 90],
  [590, 530, 70],
  [80, 530, 50],
];
/** A line of foam along the shore, in pieces that move together. It ends in front of the lookout. */
const foam = [0, 1].map(
  (i): Thing<Hour> => ({
    name: `foam${i}`,
    at: [120 + 240 * i, 790],
    picture: () =>
      clipped(
        box(-120, -200, 240, 400),
        at(-120 - 240 * i, -790, 1, 0, line(edge(738), 9, "#ffffffa6", 'stroke-dasharray="490 2000"')),
      ),
    moves: { y: sway(7, 7), alpha: sway(0.35, 7, 0.2, 0.6) },
  }),
);

export const home: Place<Hour> = {
  name: "Shore",
  hours: ["Day"],
  backdrop: () => shore,
  groups: [
    {
      name: "Shore",
      at: [360, 640],
      depth: 0,
      things: [
        ...sky.filter(byDay),
        ...glints("glint", onWater, () => "#ffffffa6"),
        ...foam,
        ...crown("left", palms.left),
        ...crown("right", palms.right),
      ],
    },
  ],
};
