/** Installs the packages if needed, then runs the command: the file of that name in commands/. */
import { fileURLToPath } from "node:url";
import { explainError } from "./basics.mjs";
import { installPackages } from "./packages.mjs";

const [command, ...args] = process.argv.slice(2);
process.chdir(fileURLToPath(new URL("../..", import.meta.url)));

// npm passes a signal on only to the shell between it and this process, and the shell keeps it. So this process ends when its
// parent has gone.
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
  console.error(explainError(error));
  if (command === "test") console.log("0 passed, 1 failed");
  process.exit(1);
}
