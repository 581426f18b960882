/** Fetches files that will be needed soon. Whoever needs one that hasn't come asks for it again, so nobody hears of those that fail. */
import { engine } from "../../engine/Engine";
import type { Batch } from "../../engine/load/Loader";

export const fetchSoon = (urls: readonly string[], more: Pick<Batch, "group" | "isLowPriority"> = {}) =>
  engine.loader.load(
    urls.map((url) => ({ url, kind: "bytes" })),
    { ...more, onError() {} },
  );
