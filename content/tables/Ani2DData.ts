/** Frame animations made of single pictures: running, for each survivor. */
import type { Ani2DRow } from "../../src/data/tables/rows";
import { HeroData } from "./HeroData";

const frameSuffixes = ["_01", "_02", "_03", "_04"];

export const Ani2DData = HeroData.map(({ ID }): Ani2DRow => {
  return {
    ID: `Run_${ID}`,
    path: "CDN/HeroAni",
    frameList: frameSuffixes.map((step) => ID + step),
    frameTime: 0.1,
  };
});
