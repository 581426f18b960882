/**
 * Downloads files that will be needed soon. Errors are ignored, because a file that is missing later is requested again
 * then.
 */
import { engine } from "../../engine/Engine";
import type { Batch } from "../../engine/load/Loader";

export const prefetchFiles = (
  urls: readonly string[],
  options: Pick<Batch, "group" | "isLowPriority"> = {},
) =>
  engine.loader.load(
    urls.map((url) => ({ url, kind: "bytes" })),
    { ...options, onError() {} },
  );
