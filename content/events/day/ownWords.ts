/** Half of the time somebody suffers in the words of his island: `Status_M3_Thirst` beside `Status_Thirst`. */
import { outcome } from "../author";
import { texts } from "../texts";
import { dailyForEach } from "./rule";

/** Where the diary finds what it says of somebody in such a state. */
const places = {
  Thirst: "ThirstInfo",
  Dry: "ThirstInfo",
  Hunger: "HungerInfo",
  Starved: "HungerInfo",
  Cold: "ColdInfo",
  Frozen: "ColdInfo",
  Ill: "HpInfo",
  Better: "HpInfo",
  Low: "extraInfo1",
  Sad: "extraInfo1",
  Mad: "extraInfo1",
} as const;

/** They stand behind the guests' own lines, which take the place of the usual ones, too. */
export const ownWords = (isle: string, states: (keyof typeof places)[], how: "half" | "always" = "half") =>
  states.map((state) =>
    dailyForEach(
      `Status_${isle}_${state}`,
      { if: `Man(isDead=0,${places[state]}=Status_${state})` as string },
      ...(how === "half" ? [outcome("", "")] : []),
      outcome("", `Man(${places[state]}=Status_${isle}_${state})` as string),
    ),
  );

/** What is said everywhere is true on most islands, too, but for what speaks of something else. */
export const usual = (id: string, unless: RegExp) => texts[id].filter((line) => !unless.test(line));
