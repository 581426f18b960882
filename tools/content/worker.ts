/** A process that runs jobs by name for workers.ts. Its first message says that it is ready. */
import { loadContent } from "./jobs";
import { tryJob } from "./workers";

const { jobs } = await loadContent();
process.on("message", async ({ name, start }: { name: string; start: number }) => {
  const job = jobs.find((job) => job.name === name);
  process.send?.(job ? await tryJob(job, start) : { fault: `${name} isn't there any more: build again.` });
});
process.send?.("ready");
