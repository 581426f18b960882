/** A later island from above: something that lies in its sea, with ways between the places that one can go to. */
import type { areasOnChart } from "./chart";
import { itemAt } from "./items";
import { at, clipped, down, line, type Parts, type Place, path, rect } from "./shapes";

type Area = keyof typeof areasOnChart;

interface Island {
  /** It is drawn so much further down. */
  lower: number;
  /** From far to near. */
  sea: [string, string];
  afloat: Parts;
  coast: string;
  /** The colours of the water round it, and of its edge, its ground and the rim of that. */
  shallow: string;
  edge: string;
  ground: string;
  rim: string;
  /** Cut to the coast. */
  onGround: Parts;
  ways: string[];
  upon: Parts;
  /** The middle of each, and how it looks: foot at 0,0, about 130 wide. */
  areas: Record<Area, [place: Place, look: Parts]>;
  tent: Place;
}

const way = (d: string) =>
  line(d, 13, "#3a2416", 'stroke-dasharray="0.1 27"') + line(d, 7, "#fffaf0", 'stroke-dasharray="0.1 27"');

export function islandChart({ lower, coast, shallow, areas, tent: [x, y], ...island }: Island) {
  const places = Object.entries(areas).map(([id, [place]]) => [id, place]);
  return {
    areas: Object.fromEntries(places) as Record<Area, Place>,
    /** Where who goes is shown, above the tent; the corner of his picture. */
    camp: [x - 46, y + lower - 118] satisfies Place,
    picture: [
      rect(-20, -200, 760, 1680, 0, down(...island.sea)),
      at(0, lower, 1, 0, [
        island.afloat,
        line(coast, 74, `${shallow}66`),
        line(coast, 42, shallow),
        at(0, 16, 1, 0, path(coast, island.edge), line(coast, 7)),
        path(coast, island.ground),
        clipped(coast, island.onGround, line(coast, 30, island.rim)),
        line(coast, 7),
        island.ways.map(way),
        island.upon,
        Object.values(areas).map(([[x, y], look]) => at(x, y - lower + 44, 1.1, 0, look)),
        itemAt("tent", x, y, 104, { rim: 3.5 }),
        itemAt("campfire", x + 74, y + 28, 44, { rim: 2.6 }),
      ]),
    ],
  };
}
