/**
 * Turns content/ into the files that the game loads, under build/content/, and into the classes of its components:
 *   npx tsx tools/content/build.ts
 * Only what changed is made anew. A fault leaves everything as it was.
 */
import { isUpToDate, sourceState } from "./stamp";

const start = Date.now();
const sources = sourceState();
if (isUpToDate(sources)) console.log("The content is up to date.");
else {
  const { makeContent } = await import("./make"); // takes a while to load
  const faults = await makeContent(start, sources);
  for (const fault of faults) console.error(fault);
  if (faults.length > 0) process.exitCode = 1;
  else console.log(`The content is ready, after ${((Date.now() - start) / 1000).toFixed(1)} s.`);
}
