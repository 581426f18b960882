/** Draws survivors in the mirrors of the trait choice, and a sign for each trait. */
import type { OfferedTrait } from "../tables/BuffData";
import { hero } from "./people";

/** Reflections for good and bad traits; the feet stand on 0, 0. */
export const goodReflection = (id: string) => hero(id, "wave", "laugh");
export const badReflection = (id: string) => hero(id, "shrug", "oops");

/** Names of icons of the Noto set. */
export const traitSigns: Record<OfferedTrait, string> = {
  Homesick: "house-with-garden",
  Curious: "magnifying-glass-tilted-left",
  BigStomach: "fork-and-knife-with-plate",
  Camel: "two-hump-camel",
  LightEater: "rice-ball",
  WaterConservation: "droplet",
  SlowDigestion: "turtle",
  SlowSipper: "teacup-without-handle",
  ColdImpervious: "snowman",
  SickImpervious: "shield",
  Energetic: "high-voltage",
  Sturdy: "flexed-biceps",
  Optimist: "sun-with-face",
  Heartless: "balloon",
  Wanderlust: "kite",
  Absent: "thought-balloon",
  BirdStomach: "baby-chick",
  DryThroat: "cup-with-straw",
  FrequentUrination: "speech-balloon",
  Listless: "wilted-flower",
  Frail: "feather",
  Pessimist: "cloud-with-rain",
  PlainEater: "bread",
  Amnesia: "glasses",
};
