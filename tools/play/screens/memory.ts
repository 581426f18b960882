/** What the process holds when everything that nobody needs is thrown away. */
import { setFlagsFromString } from "node:v8";
import { runInNewContext } from "node:vm";

setFlagsFromString("--expose-gc");
const collect = runInNewContext("gc") as () => void;

/** In MB. */
export function memory() {
  collect();
  return process.memoryUsage().heapUsed / 1024 ** 2;
}
