/** The options of `npm run play`. They are parsed before anything is built or loaded, so that a mistake is told at once. */
import { parseArgs } from "node:util";

export const usage = `npm run play -- [--runs 1000] [--seed 1] [--bot random|average|attentive|careful|quick|sparing] [--chapter Map1]
  quick: as careful, but whoever stores taps 全部收好 and goes on
  sparing: as average, but declines every second drink and meal
  a daily challenge is played by its id: --chapter SearchRescue3
  [--after 20]: by somebody who has what so many runs have brought him; islands are as hard as that
  [--talents 34]: by somebody who has stayed ten times, and bought so many talents (0 for none)
  [--research Luck|Hunger|…|all]: the same, with the last level of this subject of the laboratory
  [--team random]: any four of all who can be won; with --runs 1 it tells the story
  [--again 10]: for each seed so many runs of somebody who tries everything, and what was new in them
npm run play -- --screens [--runs 3] [--seed 1]: taps its way through the real screens, on one save
  [--chapter Map4]: by somebody who has seen much, to that island, challenge or ship
  [--bot average|careful]: reads before he taps
npm run play -- --browser firefox|webkit|chromium [--seed 1]: on the page itself, as a player has it
npm run play -- --traits: what each trait does within two days, without it, with it, and how much of a day's worth that is;
  the same for each subject of the laboratory, once it is finished
npm run play -- --career 40 [--seed 1] [--bot average] [--videos]: so many runs on one save, and what they bring`;

const text = { type: "string" } as const;
const flag = { type: "boolean", default: false } as const;
const options = {
  runs: text,
  seed: text,
  bot: text,
  chapter: text,
  team: text,
  again: text,
  after: text,
  career: text,
  talents: text,
  research: text,
  screens: flag,
  traits: flag,
  videos: flag,
};

/** Throws an error whose message says which option is wrong. */
export function parseOptions(args: string[]) {
  const given = parseArgs({ args, options }).values;
  const number = (
    name: "runs" | "seed" | "again" | "after" | "career" | "talents",
    min: number,
    defaultValue: number,
  ) => {
    const value = Number(given[name] ?? defaultValue);
    if (Number.isInteger(value) && value >= min) return value;
    throw new Error(`--${name} wants a whole number, ${min} or more, and not "${given[name]}".`);
  };
  const oneOf = <const Word extends string>(
    name: "bot" | "team",
    words: readonly Word[],
    defaultWord: Word,
  ) => {
    const word = words.find((known) => known === (given[name] ?? defaultWord));
    if (word) return word;
    throw new Error(`--${name} can be ${words.join(", ")}, and not "${given[name]}".`);
  };
  const { screens, traits, videos, chapter, research = "" } = given;
  const isCareer = given.career !== undefined;
  const parsed = {
    kind: traits ? "traits" : screens ? "screens" : isCareer ? "career" : "runs",
    runs: isCareer ? number("career", 1, 1) : number("runs", 1, screens ? 3 : 100),
    seed: number("seed", 0, 1),
    again: number("again", 1, 1),
    after: number("after", 0, 0),
    /** Null for a new player. */
    earned:
      given.talents === undefined && !research ? null : { talentCount: number("talents", 0, 0), research },
    bot: oneOf(
      "bot",
      ["random", "average", "attentive", "careful", "quick", "sparing"],
      isCareer ? "average" : "random",
    ),
    hasRandomTeam: oneOf("team", ["first", "random"], "first") === "random",
    chapter: chapter ?? (screens ? "" : "Map1"),
    videos,
  } as const;
  if ([parsed.after > 0, parsed.again > 1, parsed.earned].filter(Boolean).length > 1)
    throw new Error("Only one of --after, --again, and --talents or --research can be given.");
  return parsed;
}
export type PlayOptions = ReturnType<typeof parseOptions>;
