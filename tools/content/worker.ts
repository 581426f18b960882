/** A process that runs jobs by their names, for workers.ts; its first message tells that it is ready. */
import { loadContent } from "./jobs";
import { attempt } from "./workers";

const { jobs } = await loadContent();
process.on("message", async ({ name, start }: { name: string; start: number }) => {
  const job = jobs.find((job) => job.name === name);
  process.send?.(job ? await attempt(job, start) : { fault: `${name} isn't there any more: build again.` });
});
process.send?.("ready");
