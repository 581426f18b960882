/** Runs jobs, and remembers what each made by the content of what it read. */
import { existsSync, readFileSync, statSync } from "node:fs";
import { isKept, keep, kept, recall } from "./cache";
import { digest, filesOf, withImports, writeWhole } from "./files";
import type { Job } from "./job";

/** By the path that the game loads: the key under which the cache has the file. */
export type Result = Record<string, string>;

/** Files bear times that are up to so many ms late. */
const COARSE = 10;

const digests = new Map<string, string>();
function digestOf(file: string) {
  const known = digests.get(file) ?? digest(readFileSync(file));
  digests.set(file, known);
  return known;
}
/** Packages count for all: what they draw and write may change with their versions. */
const sourcesOf = ({ reads }: Job) => [
  ...new Set(
    ["package-lock.json", ...reads].flatMap((path) =>
      path.endsWith(".ts") ? [...withImports(path)] : filesOf(path),
    ),
  ),
];
const keyOf = (job: Job) =>
  digest("job", job.name, ...sourcesOf(job).flatMap((file) => [file, digestOf(file)]));

/** What the job made the last time, if nothing that it reads has changed. */
export function lastResult(job: Job): Result | null {
  const known = recall(keyOf(job));
  const result: Result | null = known && JSON.parse(Buffer.from(known).toString());
  return result && Object.values(result).every(isKept) ? result : null;
}

/** `start` is when the build began to read: a result that mixes older and newer sources isn't remembered. */
export async function run(job: Job, start: number): Promise<Result> {
  const key = keyOf(job);
  const result: Result = {};
  for (const [path, data] of Object.entries(await job.make())) result[path] = keep(data);
  const changed = sourcesOf(job).some((file) => !existsSync(file) || statSync(file).ctimeMs > start - COARSE);
  if (!changed) writeWhole(kept(key), JSON.stringify(result));
  return result;
}
