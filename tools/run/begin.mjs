/** Brings the packages up to date, then hands over to the command, the file of that name in commands/. */
import { fileURLToPath } from "node:url";
import { explain } from "./basics.mjs";
import { installPackages } from "./packages.mjs";

const [command, ...args] = process.argv.slice(2);
process.chdir(fileURLToPath(new URL("../..", import.meta.url)));

// npm passes a signal on to the shell between it and this process, which tells nobody.
const parent = process.ppid;
if (process.env.npm_lifecycle_event)
  setInterval(() => process.ppid === parent || process.kill(process.pid), 500).unref();

try {
  await installPackages();
  const { register } = await import("tsx/esm/api");
  register();
  const { run } = await import(`./commands/${command}.ts`);
  await run(args);
} catch (error) {
  console.error(explain(error));
  if (command === "test") console.log("0 passed, 1 failed");
  process.exit(1);
}
