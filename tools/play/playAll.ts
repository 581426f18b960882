/** Plays many runs on all cores. A run depends on its seed alone, and with `--after` on the career that its core has played. */
import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { isMainThread, parentPort, Worker, workerData } from "node:worker_threads";
import type { Story } from "./playRun";

/** Below it, one core is done before others have read the tables. */
const FEW = 40;

/** The stories in the order of their seeds. `play` is what each core does; `onStory` hears of each as soon as it is over. */
export async function playAll(
  seeds: number[],
  play: (seed: number) => Story,
  onStory: (story: Story) => void,
) {
  const stories: Story[] = [];
  const take = (story: Story) => {
    stories.push(story);
    onStory(story);
  };
  const cores = seeds.length < FEW ? 1 : Math.min(availableParallelism(), Math.ceil(seeds.length / FEW));
  if (cores === 1) for (const seed of seeds) take(play(seed));
  else
    await Promise.all(
      Array.from({ length: cores }, (_, core) =>
        playElsewhere(
          seeds.filter((_, i) => i % cores === core),
          take,
        ),
      ),
    );
  return stories.sort((a, b) => a.seed - b.seed);
}

/** This same program, which then finds its seeds in `workerData`. */
const playElsewhere = (seeds: number[], take: (story: Story) => void) =>
  new Promise<void>((done, fail) => {
    const worker = new Worker(fileURLToPath(import.meta.url), {
      argv: process.argv.slice(2),
      workerData: seeds,
    });
    worker
      .on("message", take)
      .on("error", fail)
      .on("exit", () => done());
  });

/** True on a core that only plays for another one. */
export function playForOthers(play: (seed: number) => Story) {
  if (isMainThread) return false;
  for (const seed of workerData as number[]) parentPort?.postMessage(play(seed));
  return true;
}
