/** Makes the pictures of the places where guests are won, dressed and looked at: `CDN/Guests/`. */
import { dressingRoom } from "../../content/art/guests/dressingRoom";
import { hotel } from "../../content/art/guests/hotel";
import { lostProperty } from "../../content/art/guests/lostProperty";
import { lottery } from "../../content/art/guests/machine";
import { coveredFor, DECK, deck } from "../../content/art/guests/ship";
import { beach, SCENE } from "../../content/art/guests/ticket";
import { at, join } from "../../content/art/shapes";
import { lettering } from "../../content/art/text";
import { HeroData } from "../../content/tables/HeroData";
import type { Job } from "./job";
import { drawingFile, sceneFile } from "./pictureFiles";
import { roomPicture } from "./scenery";

const FOLDER = "CDN/Guests/";
const places = { Lottery: lottery, DressingRoom: dressingRoom, LostProperty: lostProperty, Hotel: hotel };

const reads = ["tools/content/guests.ts"];
export const guestJobs = (): Job[] => [
  ...Object.entries(places).map(([name, picture]) => ({
    name: `guests: ${name}`,
    reads,
    make: async () => ({ [`${FOLDER}${name}.jpg`]: await roomPicture(name, picture, 170_000) }),
  })),
  {
    name: "guests: names and chairs",
    reads,
    make: async () => {
      const files: Record<string, Uint8Array> = {};
      for (const { ID, Name } of HeroData) {
        const name = lettering(Name, 150, 60, 80, { arc: 2, step: 86 });
        files[`${FOLDER}Name_${ID}.png`] = await drawingFile(name, [0, 0, 300, 124]);
        // Guests who are there from the start never have a covered chair.
        const chair = coveredFor[ID];
        if (chair)
          files[`${FOLDER}Covered_${ID}.png`] = await drawingFile(at(84, 190, 1, 0, chair), [0, 0, 168, 206]);
      }
      return files;
    },
  },
  {
    name: "guests: deck and beach",
    reads,
    make: async () => ({
      [`${FOLDER}Deck.jpg`]: await sceneFile(join(deck), [0, 0, 720, DECK]),
      [`${FOLDER}Beach.jpg`]: await sceneFile(join(beach), [0, 0, SCENE.width, SCENE.height]),
    }),
  },
];
