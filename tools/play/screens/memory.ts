/** Measures the memory that the process holds after a garbage collection. */
import { setFlagsFromString } from "node:v8";
import { runInNewContext } from "node:vm";

setFlagsFromString("--expose-gc");
const collect = runInNewContext("gc") as () => void;

export function heapUsedMb() {
  collect();
  return process.memoryUsage().heapUsed / 1024 ** 2;
}
