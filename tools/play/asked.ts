/** What `npm run play` is asked for. It is read before anything is built or loaded, so that a slip is told at once. */
import { parseArgs } from "node:util";

export const usage = `npm run play -- [--runs 1000] [--seed 1] [--bot random|average|attentive|careful|quick] [--chapter Map1]
  quick: as careful, but whoever stores taps 全部收好 and goes on
  a daily challenge is played by its id: --chapter SearchRescue3
  [--after 20]: by somebody who has what so many runs have brought him; islands are as hard as that
  [--team random]: any four of all who can be won; with --runs 1 it tells the story
  [--again 10]: for each seed so many runs of somebody who tries everything, and what was new in them
npm run play -- --screens [--runs 3] [--seed 1]: taps its way through the real screens, on one save
  [--chapter Map4]: by somebody who has seen much, to that island, challenge or ship
  [--bot average|careful]: reads before he taps
npm run play -- --browser firefox|webkit|chromium [--seed 1]: on the page itself, as a player has it
npm run play -- --traits: what each trait does within two days, without it, with it, and how much of a day's worth that is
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
  screens: flag,
  traits: flag,
  videos: flag,
};

/** Throws a sentence that says what is wrong. */
export function read(args: string[]) {
  const given = parseArgs({ args, options }).values;
  const number = (name: "runs" | "seed" | "again" | "after" | "career", least: number, standard: number) => {
    const value = Number(given[name] ?? standard);
    if (Number.isInteger(value) && value >= least) return value;
    throw new Error(`--${name} wants a whole number, ${least} or more, and not "${given[name]}".`);
  };
  const one = <const Word extends string>(name: "bot" | "team", words: readonly Word[], standard: Word) => {
    const word = words.find((known) => known === (given[name] ?? standard));
    if (word) return word;
    throw new Error(`--${name} can be ${words.join(", ")}, and not "${given[name]}".`);
  };
  const { screens, traits, videos, chapter } = given;
  const isCareer = given.career !== undefined;
  const asked = {
    kind: traits ? "traits" : screens ? "screens" : isCareer ? "career" : "runs",
    runs: isCareer ? number("career", 1, 1) : number("runs", 1, screens ? 3 : 100),
    seed: number("seed", 0, 1),
    again: number("again", 1, 1),
    after: number("after", 0, 0),
    bot: one("bot", ["random", "average", "attentive", "careful", "quick"], isCareer ? "average" : "random"),
    isMixed: one("team", ["first", "random"], "first") === "random",
    chapter: chapter ?? (screens ? "" : "Map1"),
    videos,
  } as const;
  if (asked.after > 0 && asked.again > 1) throw new Error("--after and --again don't go together.");
  return asked;
}
export type Asked = ReturnType<typeof read>;
