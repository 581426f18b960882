/** Names every reference in the content that leads nowhere: npx tsx tools/content/check.ts, after a build. */
import { filesOf } from "./files";
import { checkReferences } from "./references";
import { loadPackages } from "./ui/packages";

const files = filesOf("build/content").map((file) => file.slice("build/content/".length));
const faults = await checkReferences(await loadPackages(), files);
for (const { message } of faults) console.error(message);
if (faults.length > 0) process.exitCode = 1;
