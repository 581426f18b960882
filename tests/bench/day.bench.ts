/**
 * What the days cost on the real screens, with the real scene: script only, since nothing is drawn here. Processor time is
 * counted, not the clock, and the best of several rounds: whatever else the machine does makes all of them slower.
 */
import { bench, vi } from "vitest";
import type { Moment } from "./playDays";

/** ms: a frame in the camp, and the longest that anything may hold the game up. */
const [USUAL, LONGEST] = [2, 50];

/** As in a game that was just opened: all is read, made and shown for the first time. */
async function open(): Promise<typeof import("./playDays")> {
  vi.resetModules();
  return import("./playDays");
}

function judge(what: string, ms: number, most: number) {
  const words = `${what}: ${ms.toFixed(1)} ms of script, at most ${most}`;
  console.log(words);
  if (ms > most) throw new Error(words);
}

// ---------- from the raft to the third morning ----------

const rounds: Moment[][] = [];
for (let round = 0; round < 3; round++) rounds.push(await (await open()).playUntil(3));
const best = rounds[0].map(({ what }, i) => ({
  what,
  ms: Math.min(...rounds.map((all) => all[i]?.ms ?? 0)),
}));
const [worst] = best.toSorted((a, b) => b.ms - a.ms);
judge(`The longest of ${best.length} frames and taps (${worst.what})`, worst.ms, LONGEST);

// ---------- a morning with everybody and everything on the beach ----------

const game = await open();
await game.playUntil(1);
const { people, frame } = game.settleIn();
const second = () => game.cost(() => Array.from({ length: 60 }, frame)) / 60;
judge(`A frame with ${people} people in the camp`, Math.min(...Array.from({ length: 20 }, second)), USUAL);

bench("a frame in the camp", frame);
