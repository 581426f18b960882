/** Runs jobs, and caches their results by the content of the files that they read. */
import { existsSync, readFileSync, statSync } from "node:fs";
import { cachePath, isCached, readCached, storeInCache } from "./cache";
import { digest, filesOf, withImports, writeAtomically } from "./files";
import type { Job } from "./job";

/** Cache keys of the files that a job made, by the path under which the game loads them. */
export type Result = Record<string, string>;

/** Timestamps of files can be late by this time. */
const TIMESTAMP_ERROR_MS = 10;

const digests = new Map<string, string>();
function digestOf(file: string) {
  const known = digests.get(file) ?? digest(readFileSync(file));
  digests.set(file, known);
  return known;
}
/** package-lock.json counts for every job, since another version of a package may draw or encode differently. */
const sourcesOf = ({ reads }: Job) => [
  ...new Set(
    ["package-lock.json", ...reads].flatMap((path) =>
      path.endsWith(".ts") ? [...withImports(path)] : filesOf(path),
    ),
  ),
];
const keyOf = (job: Job) =>
  digest("job", job.name, ...sourcesOf(job).flatMap((file) => [file, digestOf(file)]));

/** The cached result of a job; null if something that it reads has changed. */
export function cachedResult(job: Job): Result | null {
  const known = readCached(keyOf(job));
  const result: Result | null = known && JSON.parse(Buffer.from(known).toString());
  return result && Object.values(result).every(isCached) ? result : null;
}

/**
 * `start` is the time at which the build began to read sources. If one has changed since, the result may mix versions, and
 * isn't cached.
 */
export async function runJob(job: Job, start: number): Promise<Result> {
  const key = keyOf(job);
  const result: Result = {};
  for (const [path, data] of Object.entries(await job.make())) result[path] = storeInCache(data);
  const changed = sourcesOf(job).some(
    (file) => !existsSync(file) || statSync(file).ctimeMs > start - TIMESTAMP_ERROR_MS,
  );
  if (!changed) writeAtomically(cachePath(key), JSON.stringify(result));
  return result;
}
