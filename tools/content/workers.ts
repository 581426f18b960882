/** Runs jobs in several processes at once, since much of the drawing is plain JavaScript. */
import { fork } from "node:child_process";
import { once } from "node:events";
import { availableParallelism } from "node:os";
import { setTimeout as sleep } from "node:timers/promises";
import { fileURLToPath } from "node:url";
import { explain } from "./faults";
import { letPicturesWrite } from "./fonts";
import type { Job } from "./job";
import { type Result, run } from "./results";

export type Answer = { result: Result } | { fault: string };

/** `start` is when the build began to read. */
export async function attempt(job: Job, start: number): Promise<Answer> {
  try {
    return { result: await run(job, start) };
  } catch (error) {
    return { fault: explain(error, job.name) };
  }
}

type Done = (job: Job, answer: Answer) => void;

/** Little work is done here; when it lasts, processes come to help, each of which needs a second to begin. */
export async function runAll(jobs: Job[], start: number, done: Done) {
  const left = [...jobs];
  let alone = true;
  const help = sleep(500, null, { ref: false }).then(async () => {
    if (left.length < 2) return;
    await letPicturesWrite(); // once for all of them
    alone = false;
    const processes = Math.min(availableParallelism(), Math.ceil(left.length / 2));
    await Promise.all(Array.from({ length: processes }, () => work(left, start, done)));
  });
  while (alone) {
    const job = left.shift();
    if (!job) return;
    done(job, await attempt(job, start));
  }
  await help;
}

/** One process, which gets a job after the other. */
async function work(left: Job[], start: number, done: Done) {
  const worker = fork(fileURLToPath(new URL("worker.ts", import.meta.url)));
  const end = once(worker, "exit").then(() => null);
  for (let job = left.shift(); job; job = left.shift()) {
    const { name } = job;
    worker.send({ name, start });
    const answer = await Promise.race([once(worker, "message"), end]);
    done(job, answer?.[0] ?? { fault: `${name}: its process was ended from outside; build again.` });
    if (!answer) return;
  }
  worker.kill();
}
