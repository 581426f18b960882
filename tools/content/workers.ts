/** Runs jobs in several processes at once, since much of the drawing is plain JavaScript. */
import { type ChildProcess, fork } from "node:child_process";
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

/**
 * Little work is done here; when it lasts, processes come to help. Each of them costs as much as many small jobs, so
 * the work goes on here until the first one is ready, and those that come too late are ended.
 */
export async function runAll(jobs: Job[], start: number, done: Done) {
  const left = [...jobs];
  const coming = new Set<ChildProcess>();
  const endComing = () => {
    for (const helper of coming) helper.kill();
  };
  let alone = true;
  const help = sleep(5000, null, { ref: false }).then(async () => {
    if (left.length < 2) return;
    await letPicturesWrite(); // once for all of them
    const count = Math.min(availableParallelism(), Math.ceil(left.length / 2));
    const helpers = Array.from({ length: count }, async () => {
      const helper = fork(fileURLToPath(new URL("worker.ts", import.meta.url)));
      coming.add(helper);
      const end = once(helper, "exit").then(() => null);
      const isReady = await Promise.race([once(helper, "message"), end]);
      coming.delete(helper);
      if (!isReady) return;
      alone = false;
      await work(helper, end, left, start, done);
      endComing();
    });
    await Promise.all(helpers);
  });
  while (alone) {
    const job = left.shift();
    if (!job) return endComing();
    done(job, await attempt(job, start));
  }
  await help;
}

/** One process, which gets a job after the other. */
async function work(helper: ChildProcess, end: Promise<null>, left: Job[], start: number, done: Done) {
  for (let job = left.shift(); job; job = left.shift()) {
    const { name } = job;
    helper.send({ name, start });
    const answer = await Promise.race([once(helper, "message"), end]);
    done(job, answer?.[0] ?? { fault: `${name}: its process was ended from outside; build again.` });
    if (!answer) return;
  }
  helper.kill();
}
