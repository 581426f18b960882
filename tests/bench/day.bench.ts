/**
 * Measures the script of the days with the real screens and scene; nothing is drawn. Processor time is counted, and the best
 * of several rounds, since other programs on the machine can only make them slower.
 */
import { bench, vi } from "vitest";
import type { Moment } from "./playDays";

/** Limits for an average frame in the camp, and for any single frame or tap. */
const [MAX_AVERAGE_FRAME_MS, MAX_FRAME_MS] = [2, 50];

/** Loads all modules again, so that everything is created for the first time, as in a game that was just opened. */
async function openFreshGame(): Promise<typeof import("./playDays")> {
  vi.resetModules();
  return import("./playDays");
}

function checkLimit(name: string, ms: number, limit: number) {
  const text = `${name}: ${ms.toFixed(1)} ms of script, at most ${limit}`;
  console.log(text);
  if (ms > limit) throw new Error(text);
}

// ---------- from the raft to the third morning ----------

const rounds: Moment[][] = [];
for (let round = 0; round < 3; round++) rounds.push(await (await openFreshGame()).playUntil(3));
const best = rounds[0].map(({ what }, i) => ({
  what,
  ms: Math.min(...rounds.map((all) => all[i]?.ms ?? 0)),
}));
const [worst] = best.toSorted((a, b) => b.ms - a.ms);
checkLimit(`The longest of ${best.length} frames and taps (${worst.what})`, worst.ms, MAX_FRAME_MS);

// ---------- a morning with everybody and everything on the beach ----------

const game = await openFreshGame();
await game.playUntil(1);
const { people, frame } = game.fillCamp();
const averageFrame = () => game.cost(() => Array.from({ length: 60 }, frame)) / 60;
checkLimit(
  `A frame with ${people} people in the camp`,
  Math.min(...Array.from({ length: 20 }, averageFrame)),
  MAX_AVERAGE_FRAME_MS,
);

bench("a frame in the camp", frame);
