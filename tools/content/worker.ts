/** A process that runs jobs by their names, for workers.ts. */
import { loadContent } from "./jobs";
import { attempt } from "./workers";

const content = loadContent();
process.on("message", async ({ name, start }: { name: string; start: number }) => {
  const job = (await content).jobs.find((job) => job.name === name);
  process.send?.(job ? await attempt(job, start) : { fault: `${name} isn't there any more: build again.` });
});
