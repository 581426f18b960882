/** Names every reference in the content that leads nowhere, after a build: part of `npm test`, or `npx tsx tools/content/check.ts`. */
import "../../src/engine/device/headless"; // rules know people who can be seen
import { tables } from "../../content/tables";
import { filesOf } from "./files";
import { checkReferences } from "./references";
import { ruleFaults } from "./rules";
import { textFaults } from "./texts";
import { loadPackages } from "./ui/packages";

const files = filesOf("build/content").map((file) => file.slice("build/content/".length));
const packages = await loadPackages();
const faults = [
  ...(await checkReferences(packages, files)),
  ...ruleFaults(tables, files),
  ...(await textFaults(packages)),
];
for (const { message } of faults) console.error(message);
if (faults.length > 0) process.exitCode = 1;
