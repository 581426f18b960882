/** Animations of single pictures: everybody can run. */
import type { Ani2DRow } from "../../src/data/tables/rows";
import { HeroData } from "./HeroData";

const steps = ["_01", "_02", "_03", "_04"];

export const Ani2DData = HeroData.map(({ ID }): Ani2DRow => {
  return { ID: `Run_${ID}`, path: "CDN/HeroAni", frameList: steps.map((step) => ID + step), frameTime: 0.1 };
});
