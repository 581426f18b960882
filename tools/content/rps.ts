/** Makes the pictures of rock, paper, scissors: `CDN/MiniGame/RPS/`, and the faces of its players. */
import { ABOVE, type Area, BELOW, crabsArm, pirate, player, playersArm } from "../../content/art/rps/duel";
import { signs } from "../../content/art/rps/hands";
import {
  BANG,
  bang,
  beaten,
  CARD,
  CLANG,
  card,
  clang,
  ENDING,
  halves,
  POINTS,
  points,
  won,
} from "../../content/art/rps/scene";
import { HeroData } from "../../content/tables/HeroData";
import { encode, encodeDrawing, reduceColours } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { backdropPicture } from "./scenery";

/** `name` is the path of its file, without the ending. */
type Drawn = [name: string, picture: string, box: Area];

const FOLDER = "CDN/MiniGame/RPS";
/** Colour of each side. */
const colours = { Num1: "#2b9dbe", Num2: "#f0593a" };
/** "Guest" is the face of a player who isn't one of the survivors. */
const players = [...HeroData.map(({ ID }) => ID), "Guest"];

const faces = (id: string, draw: (lost: boolean) => string, box: Area): Drawn[] => [
  [`CDN/Icon/Duel_${id}`, draw(false), box],
  [`CDN/Icon/DuelLost_${id}`, draw(true), box],
];

const groups: Record<string, () => Drawn[]> = {
  "effects and cards": () => [
    [`${FOLDER}/Bang`, bang, BANG],
    [`${FOLDER}/Clang`, clang, CLANG],
    [`${FOLDER}/Text_Win`, won, ENDING],
    [`${FOLDER}/Text_Lose`, beaten, ENDING],
    ...signs.map((sign): Drawn => [`${FOLDER}/Card_${sign}`, card(sign), CARD]),
    ...Object.entries(colours).flatMap(([side, colour]) =>
      Array.from({ length: 10 }, (_, i): Drawn => [`${FOLDER}/${side}_${i}`, points(i, colour), POINTS]),
    ),
  ],
  Pirate1: () => [
    ...signs.map((sign): Drawn => [`${FOLDER}/Pirate1/${sign}`, crabsArm(sign), ABOVE.arm]),
    ...faces("Pirate1", pirate, ABOVE.bust),
  ],
  ...Object.fromEntries(
    players.map((id) => [
      id,
      (): Drawn[] => [
        ...signs.map((sign): Drawn => [`${FOLDER}/${id}/${sign}`, playersArm(id, sign), BELOW.arm]),
        ...faces(id, (lost) => player(id, lost), BELOW.bust),
      ],
    ]),
  ),
};

const reads = ["tools/content/rps.ts"];
export const rpsJobs = (): Job[] => [
  {
    name: "rock, paper, scissors: backdrop",
    reads,
    make: async () => ({ [`${FOLDER}/Bg.jpg`]: await backdropPicture("rps", halves, 150_000) }),
  },
  ...Object.entries(groups).map(([name, pictures]) => ({
    name: `rock, paper, scissors: ${name}`,
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [file, picture, box] of pictures()) files[`${file}.png`] = await png(picture, box);
      return files;
    },
  })),
];

/**
 * For these pictures a thorough search for the smallest file saves an eighth, and takes two seconds each; for others it
 * saves nothing.
 */
const searchedThoroughly = [BELOW.arm, BANG, CLANG];

/** Empty borders aren't trimmed, so that all signs of a hand lie in the same place. */
async function png(picture: string, box: Area) {
  const painted = await paint(picture, box, { scale: 1.3, trim: false });
  if (!searchedThoroughly.includes(box)) return encodeDrawing(painted);
  const reduced = { ...painted, key: `${painted.key} in few colours`, pixels: () => reduceColours(painted) };
  return encode(reduced, "webp", { lossless: true, quality: 100, effort: 6 });
}
