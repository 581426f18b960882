/** Makes the places where guests are won, dressed and looked at: `CDN/Guests/`. */
import { dressingRoom } from "../../content/art/guests/dressingRoom";
import { hotel } from "../../content/art/guests/hotel";
import { lostProperty } from "../../content/art/guests/lostProperty";
import { lottery } from "../../content/art/guests/machine";
import { coveredFor, DECK, deck } from "../../content/art/guests/ship";
import { beach, SCENE } from "../../content/art/guests/ticket";
import { at, join, type Parts } from "../../content/art/shapes";
import { lettering } from "../../content/art/text";
import { HeroData } from "../../content/tables/HeroData";
import { encodeDrawing, encodeScene } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { room } from "./scenery";

const here = "CDN/Guests/";
const places = { Lottery: lottery, DressingRoom: dressingRoom, LostProperty: lostProperty, Hotel: hotel };
const jpg = async (picture: Parts, width: number, height: number) =>
  encodeScene(await paint(join(picture), [0, 0, width, height], { trim: false }));

const png = async (picture: string, width: number, height: number) =>
  encodeDrawing(await paint(picture, [0, 0, width, height], { trim: false }));

const reads = ["tools/content/guests.ts"];
export const guestJobs = (): Job[] => [
  ...Object.entries(places).map(([name, picture]) => ({
    name: `guests: ${name}`,
    reads,
    make: async () => ({ [`${here}${name}.jpg`]: await room(name, picture, 170_000) }),
  })),
  {
    name: "guests: names and chairs",
    reads,
    make: async () => {
      const files: Record<string, Uint8Array> = {};
      for (const { ID, Name } of HeroData) {
        const name = lettering(Name, 150, 60, 80, { arc: 2, step: 86 });
        files[`${here}Name_${ID}.png`] = await png(name, 300, 124);
        // Who is there from the start has never had a covered one.
        const chair = coveredFor[ID];
        if (chair) files[`${here}Covered_${ID}.png`] = await png(at(84, 190, 1, 0, chair), 168, 206);
      }
      return files;
    },
  },
  {
    name: "guests: deck and beach",
    reads,
    make: async () => ({
      [`${here}Deck.jpg`]: await jpg(deck, 720, DECK),
      [`${here}Beach.jpg`]: await jpg(beach, SCENE.width, SCENE.height),
    }),
  },
];
