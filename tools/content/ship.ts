/** Makes the pictures of the spaceship's scene: the hull, the window, and the views through it. */
import { BACKDROP } from "../../content/art/scenery";
import { at, box, clipped, join, line, type Parts } from "../../content/art/shapes";
import { cracks, ship } from "../../content/art/space/cabin";
import { planets } from "../../content/art/space/planets";
import { landings, starryView, VIEW } from "../../content/art/space/views";
import type { Job } from "./job";
import { drawingFile, sceneFile } from "./pictureFiles";

const FOLDER = "CDN/Map";
const reads = ["tools/content/ship.ts"];
/** Size in px of a planet's picture, and of the cracks in the window. */
const [PLANET_SIZE, GLASS_SIZE] = [500, 500];

const viewFile = (picture: Parts) => sceneFile(join(picture), [0, 0, VIEW, VIEW]);
const centredFile = (picture: Parts, size: number, scale?: number) =>
  drawingFile(join(picture), [-size / 2, -size / 2, size, size], { scale });

/** Size in px of a picture on the card of a landing: the same as on other cards. */
const [CARD_WIDTH, CARD_HEIGHT] = [380, 322];
const frame = box(2.5, 2.5, CARD_WIDTH - 5, CARD_HEIGHT - 5, 20);
const cardFile = (landing: Parts) => {
  const seen = at(0, (CARD_HEIGHT - CARD_WIDTH) / 2, CARD_WIDTH / VIEW, 0, landing);
  return sceneFile(join([clipped(frame, seen), line(frame, 5)]), [0, 0, CARD_WIDTH, CARD_HEIGHT]);
};

export const shipJobs = (): Job[] => [
  {
    name: "ship: hull",
    reads,
    make: async () => {
      const { left, top, width, height } = BACKDROP;
      return { [`${FOLDER}/Ship.webp`]: await sceneFile(ship, [left, top, width, height]) };
    },
  },
  {
    name: "ship: window",
    reads,
    make: async () => ({
      [`${FOLDER}/xingKong.jpg`]: await viewFile(starryView),
      [`${FOLDER}/CracksWindows1.png`]: await centredFile(cracks.CracksWindows1, GLASS_SIZE),
      [`${FOLDER}/CracksWindows2.png`]: await centredFile(cracks.CracksWindows2, GLASS_SIZE),
    }),
  },
  ...planets.map((planet, i) => ({
    name: `ship: planet ${i}`,
    reads,
    // One dot per px is enough, because the scene shows a planet smaller until the ship is near.
    make: async () => ({ [`${FOLDER}/Planet_${i}.png`]: await centredFile(planet, PLANET_SIZE, 1) }),
  })),
  ...landings.map((landing, i) => ({
    name: `ship: landing ${i + 1}`,
    reads,
    make: async () => ({
      [`${FOLDER}/PlanetBg${i + 1}.jpg`]: await viewFile(landing),
      [`${FOLDER}/PlanetCard${i + 1}.webp`]: await cardFile(landing),
    }),
  })),
];
