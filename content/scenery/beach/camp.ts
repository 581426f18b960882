/** Moving things at the beach's hut: palm leaves, the flag, the lamp, and the banner with its changes. */
import { type Hour, HUT, lit, looks, type Palm, palms } from "../../art/beach";
import { BANNER, FLAG, flagStrip, hooks, hut, lantern } from "../../art/hut";
import { LAMPLIGHT } from "../../art/light";
import { frond, palmLeaves, palmNuts } from "../../art/scenery";
import { at, box, circle, clipped } from "../../art/shapes";
import { shownWhile, sway, type Thing } from "../place";

/** The left half of a palm's crown mirrors the right half, which halves the number of pictures. */
const right = palmLeaves.filter(([angle]) => angle < 90);
const leaves = palmLeaves.map(([angle]) => {
  const twin = Math.min(angle, 180 - angle);
  const [shown] = right.toSorted(([a], [b]) => Math.abs(a - twin) - Math.abs(b - twin));
  return { angle, side: angle < 90 ? 1 : -1, shown };
});
/**
 * The leaves move one after the other, from the side that the wind comes from. `side` begins the names of the parts.
 */
export const crown = (side: string, { x, y, height, lean, size }: Palm): Thing<Hour>[] => [
  {
    name: `${side}Crown`,
    at: [x + lean * size[0], y - height * size[1]],
    moves: { turn: sway(0.9, 6), sizeX: size[0], sizeY: size[1] },
  },
  ...leaves.map(
    ({ angle, side: flip, shown: [pointing, length, droop, green] }, i): Thing<Hour> => ({
      name: `${side}Leaf${i}`,
      on: `${side}Crown`,
      at: [0, 0],
      picture: (hour) => lit(hour)(0, frond(pointing, length, droop, 24, green, looks[hour].snow)),
      moves: { turn: sway(2.6, 6, angle / 400), sizeX: flip },
    }),
  ),
  { name: `${side}Nuts`, on: `${side}Crown`, at: [0, 0], picture: (hour) => lit(hour)(0, palmNuts) },
];
const crowns = Object.entries(palms).flatMap(([side, palm]) => crown(side, palm));

/** Place in the picture of a point on the hut. */
function onHut([x, y]: readonly [number, number]): [number, number] {
  const turn = (HUT.turn * Math.PI) / 180;
  const [across, down] = [x * Math.cos(turn) - y * Math.sin(turn), x * Math.sin(turn) + y * Math.cos(turn)];
  return [HUT.x + across * HUT.size, HUT.y + down * HUT.size];
}

const WALL = HUT.x + 148;
/** Replacement for the resort's banner on the hut. */
const wall = (name: string, sign: string): Thing<Hour> => ({
  name,
  at: [WALL, HUT.y],
  picture: (hour) =>
    at(HUT.x - WALL, 0, HUT.size, HUT.turn, clipped(box(...BANNER), hut(lit(hour), looks[hour].snow, sign))),
});
const signs = [
  // The banner was taken down: the bare wall
  ...shownWhile("Sp(Banner=1)", wall("bareWall", "")),
  // Long stay: the survivors have changed the banner
  ...shownWhile("Sp(Banner=2)", wall("openToday", "今天盛大开业")),
  ...shownWhile("Sp(Banner=3)", wall("ourHome", "我们家")),
];

/**
 * Each strip of the flag hangs on the one before it and turns a little later, so that a wave runs through the cloth.
 */
const flag: Thing<Hour>[] = Array.from({ length: FLAG.strips }, (_, i) => ({
  name: `flag${i}`,
  on: i ? `flag${i - 1}` : undefined,
  at: (i ? [FLAG.width, 0] : onHut(hooks.flag)) as [number, number],
  picture: (hour: Hour) => lit(hour)(0.45, flagStrip(i)),
  moves: { turn: sway(i ? 7 : 4, 1.8, i * -0.17, i ? 0 : 3) },
}));

const lampGlow = Object.entries({ Dusk: 0.45, Night: 0.65, Snow: 0.4 }).map(
  ([hour, strength]): Thing<Hour> => ({
    name: `lamp${hour}`,
    on: "lamp",
    at: [0, 44],
    only: [hour as Hour],
    light: true,
    picture: () => circle(0, 0, 35, LAMPLIGHT),
    moves: { sizeX: 2, sizeY: 2, alpha: sway(0.08, 2.3, 0, strength) },
  }),
);
const lamp: Thing<Hour> = {
  name: "lamp",
  at: onHut(hooks.lamp),
  picture: (hour) => lantern(lit(hour), hour !== "Day"),
  moves: { turn: sway(3, 3.6) },
};

export const camp = [...signs, ...crowns, ...flag.toReversed(), ...lampGlow, lamp];
