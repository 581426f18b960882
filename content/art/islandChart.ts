/** Builds the map of an island: an outline in the sea, a camp, and ways to its three areas. */
import { itemAt } from "./items";
import { at, clipped, down, line, type Parts, type Place, path, rect } from "./shapes";

/** Outing areas; all islands have the same three. */
export const areas = ["Forest", "Jungle", "Seafront"] as const;
export type Area = (typeof areas)[number];

/** A place on the map. */
interface Spot {
  /** Point where it stands on the island. */
  foot: Place;
  /** The drawing: foot at 0, 0, about 130 wide. */
  look: Parts;
  /** Another place that the way leads past. */
  after?: Area;
  /** Way from there, or from the camp. Every second point is a control point that the way bends towards. */
  way: Place[];
}

interface Island {
  /** Colours of the sea, from far to near. */
  sea: [string, string];
  afloat?: Parts;
  coast: string;
  /** Colours of the shallow water, of its edge, of the ground, and of the ground's rim. */
  shallow: string;
  edge: string;
  ground: string;
  rim: string;
  /** Cut off at the coast. */
  onGround: Parts;
  upon: Parts;
  spots: Record<Area, Spot>;
  /** Point where the survivor stands before he goes. */
  camp: Place;
}

/** Islands are drawn from y 0 to 800, and moved down by this many px, below the ribbon. */
const ISLAND_Y = 112;
const belowRibbon = ([x, y]: Place): Place => [x, y + ISLAND_Y];

export function islandChart({ coast, shallow, spots, camp, ...island }: Island) {
  const each = <T>(of: (spot: Spot) => T) =>
    Object.fromEntries(areas.map((area) => [area, of(spots[area])])) as Record<Area, T>;
  const before = ({ after }: Spot) => (after ? stepsAlong(spots[after].way) : []);
  return {
    camp: belowRibbon(camp),
    feet: each(({ foot }) => belowRibbon(foot)),
    /**
     * Steps of the whole way from the camp to each place. `shared`: how many of them lead to another place before it.
     */
    steps: each((spot) => [...before(spot), ...stepsAlong(spot.way)].map(belowRibbon)),
    shared: each((spot) => before(spot).length),
    looks: each(({ look }) => look),
    ground: [
      rect(-20, -200, 760, 1680, 0, down(...island.sea)),
      at(0, ISLAND_Y, 1, 0, [
        island.afloat,
        line(coast, 74, `${shallow}66`),
        line(coast, 42, shallow),
        at(0, 16, 1, 0, path(coast, island.edge), line(coast, 7)),
        path(coast, island.ground),
        clipped(coast, island.onGround, line(coast, 30, island.rim)),
        line(coast, 7),
        island.upon,
        itemAt("campfire", camp[0] + 52, camp[1] - 10, 52, { rim: 3 }),
      ]),
    ],
  };
}

/** Approximate distance between two steps, in px. */
const STEP_DISTANCE = 28;
/** Points of the steps along a way; the last one is the way's end. */
function stepsAlong(way: Place[]) {
  const points = [way[0]];
  for (let i = 2; i < way.length; i += 2)
    for (let t = 0.005; t < 1.001; t += 0.005) {
      const on = (axis: 0 | 1) =>
        way[i - 2][axis] * (1 - t) ** 2 + 2 * way[i - 1][axis] * t * (1 - t) + way[i][axis] * t ** 2;
      points.push([on(0), on(1)]);
    }
  const far = [0];
  for (const [i, [x, y]] of points.slice(1).entries())
    far.push(far[i] + Math.hypot(x - points[i][0], y - points[i][1]));
  const length = far[far.length - 1];
  const count = Math.round(length / STEP_DISTANCE);
  return Array.from({ length: count }, (_, i): Place => {
    const [x, y] = points[far.findIndex((px) => px >= (length * (i + 1)) / count - 0.01)];
    return [Math.round(x), Math.round(y)];
  });
}

/** Coast line through these corners, each rounded by its radius. */
export const rounded = (corners: [x: number, y: number, r: number][]) =>
  corners
    .map(([x, y, r], i) => {
      const towards = ([toX, toY]: number[]) => {
        const share = r / Math.hypot(toX - x, toY - y);
        return `${x + (toX - x) * share} ${y + (toY - y) * share}`;
      };
      const before = towards(corners.at(i - 1) ?? []);
      return `${i ? "L" : "M"}${before}Q${x} ${y} ${towards(corners[(i + 1) % corners.length])}`;
    })
    .join("")
    .concat("Z");

export const waves = (places: Place[]) =>
  line(places.map(([x, y]) => `M${x} ${y}q12 -11 24 0t24 0`).join(""), 5, "#ffffff80");
