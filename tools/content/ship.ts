/** Makes the pictures of the ship's scene: the hull, the glass, and what is seen through it. */
import { BACKDROP } from "../../content/art/scenery";
import { at, box, clipped, join, line, type Parts } from "../../content/art/shapes";
import { cracks, ship } from "../../content/art/space/cabin";
import { planets } from "../../content/art/space/planets";
import { landings, starryView, VIEW } from "../../content/art/space/views";
import { encodeDrawing, encodeScene } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";

const FOLDER = "CDN/Map";
const reads = ["tools/content/ship.ts"];
/** Of a planet's picture, and of what is on the glass. */
const [PLANET, GLASS] = [500, 500];

const view = async (picture: Parts) =>
  encodeScene(await paint(join(picture), [0, 0, VIEW, VIEW], { trim: false }));
const round = async (picture: Parts, size: number, scale?: number) =>
  encodeDrawing(await paint(join(picture), [-size / 2, -size / 2, size, size], { scale, trim: false }));

/** On the card that tells of a landing, as large as what other cards show. */
const [WIDE, HIGH] = [380, 322];
const frame = box(2.5, 2.5, WIDE - 5, HIGH - 5, 20);
const onCard = async (landing: Parts) => {
  const seen = at(0, (HIGH - WIDE) / 2, WIDE / VIEW, 0, landing);
  return encodeScene(
    await paint(join([clipped(frame, seen), line(frame, 5)]), [0, 0, WIDE, HIGH], { trim: false }),
  );
};

export const shipJobs = (): Job[] => [
  {
    name: "ship: hull",
    reads,
    make: async () => {
      const { left, top, width, height } = BACKDROP;
      const hull = await paint(ship, [left, top, width, height], { trim: false });
      return { [`${FOLDER}/Ship.webp`]: await encodeScene(hull) };
    },
  },
  {
    name: "ship: window",
    reads,
    make: async () => ({
      [`${FOLDER}/xingKong.jpg`]: await view(starryView),
      [`${FOLDER}/CracksWindows1.png`]: await round(cracks.CracksWindows1, GLASS),
      [`${FOLDER}/CracksWindows2.png`]: await round(cracks.CracksWindows2, GLASS),
    }),
  },
  ...planets.map((planet, i) => ({
    name: `ship: planet ${i}`,
    reads,
    // Its size in dots is that in px: the scene shows it as it comes nearer.
    make: async () => ({ [`${FOLDER}/Planet_${i}.png`]: await round(planet, PLANET, 1) }),
  })),
  ...landings.map((landing, i) => ({
    name: `ship: landing ${i + 1}`,
    reads,
    make: async () => ({
      [`${FOLDER}/PlanetBg${i + 1}.jpg`]: await view(landing),
      [`${FOLDER}/PlanetCard${i + 1}.webp`]: await onCard(landing),
    }),
  })),
];
