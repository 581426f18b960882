/**
 * Plays many runs on all cores. The result of a run depends on its seed alone; with `--after` also on the career that its
 * process has played before.
 */
import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { isMainThread, parentPort, Worker, workerData } from "node:worker_threads";
import type { RunSummary } from "./playRun";

/** With fewer runs, starting another worker takes longer than it saves. */
const MIN_RUNS_PER_WORKER = 40;

/** Returns the summaries in the order of their seeds. `onRunEnd` is called with each as soon as its run is over. */
export async function playAll(
  seeds: number[],
  play: (seed: number) => RunSummary,
  onRunEnd: (summary: RunSummary) => void,
) {
  const summaries: RunSummary[] = [];
  const addSummary = (summary: RunSummary) => {
    summaries.push(summary);
    onRunEnd(summary);
  };
  const cores =
    seeds.length < MIN_RUNS_PER_WORKER
      ? 1
      : Math.min(availableParallelism(), Math.ceil(seeds.length / MIN_RUNS_PER_WORKER));
  if (cores === 1) for (const seed of seeds) addSummary(play(seed));
  else
    await Promise.all(
      Array.from({ length: cores }, (_, core) =>
        startWorker(
          seeds.filter((_, i) => i % cores === core),
          addSummary,
        ),
      ),
    );
  return summaries.sort((a, b) => a.seed - b.seed);
}

/** Runs this program again in a worker, with its seeds in `workerData`. */
const startWorker = (seeds: number[], addSummary: (summary: RunSummary) => void) =>
  new Promise<void>((done, fail) => {
    const worker = new Worker(fileURLToPath(import.meta.url), {
      argv: process.argv.slice(2),
      workerData: seeds,
    });
    worker
      .on("message", addSummary)
      .on("error", fail)
      .on("exit", () => done());
  });

/** In a worker: plays the runs of its seeds, and returns true. Returns false on the main thread. */
export function playInWorker(play: (seed: number) => RunSummary) {
  if (isMainThread) return false;
  for (const seed of workerData as number[]) parentPort?.postMessage(play(seed));
  return true;
}
