/** Pictures of the catching game (mini-game), as files of `CDN/MiniGame/ItemCollection/`. */
import { HeroData } from "../../tables/HeroData";
import type { GamePictures } from "../gamePictures";
import { carriers } from "./carriers";
import { bolt, creel, drop, fish, longDrop, pot, splash, strike } from "./things";
import { announced, beach, clouds, farRain } from "./weather";

const [BEACH, CLOUDS, WARNING]: GamePictures[string]["box"][] = [
  [0, -400, 720, 1680],
  [0, -360, 720, 660],
  [-110, -764, 220, 790],
];
const survivorIds = HeroData.map(({ ID }) => ID);
const people: GamePictures = Object.fromEntries(
  survivorIds.flatMap((id) => [
    ...carriers(id).map((picture, i) => [
      `${id}_${i + 1}`,
      { picture, box: [-146, -330, 292, 344], scale: 1.2 },
    ]),
    [`${id}_hit`, { picture: carriers(id, "oops")[0], box: [-146, -330, 292, 344], scale: 1.2 }],
  ]),
);

export const catchPictures: GamePictures = {
  "Bg.jpg": { picture: beach("rain"), box: BEACH },
  "BgFish.jpg": { picture: beach("fish"), box: BEACH },
  Clouds: { picture: clouds("rain"), box: CLOUDS, scale: 1 },
  CloudsFish: { picture: clouds("fish"), box: CLOUDS, scale: 1 },
  Far: { picture: farRain, box: [0, 0, 720, 700], scale: 1 },
  Warning: { picture: announced("rain"), box: WARNING, scale: 1.2 },
  WarningFish: { picture: announced("fish"), box: WARNING, scale: 1.2 },
  Pot: { picture: pot, box: [-120, -40, 240, 140] },
  Creel: { picture: creel, box: [-120, -60, 240, 160] },
  rain: { picture: drop, box: [-20, -34, 40, 64] },
  Water_2: { picture: longDrop, box: [-26, -70, 52, 110] },
  Fish_1: { picture: fish(56), box: [-50, -80, 100, 120] },
  Fish_2: { picture: fish(104), box: [-80, -130, 160, 200] },
  Splash: { picture: splash, box: [-50, -40, 100, 50] },
  Boom: { picture: bolt, box: [-50, -80, 100, 160] },
  Lightning_4: { picture: strike, box: [-90, -750, 180, 760], scale: 1 },
  ...people,
};
