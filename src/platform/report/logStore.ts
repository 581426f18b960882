/** Sends lines to the log store, which takes those of all kinds. */
import { logStoreHeaders } from "../../data/save/SyncArchiveModule";
import { engine } from "../../engine/Engine";

/** Asks twice, then rejects; gives what the store has answered. */
export async function sendLines(
  url: string,
  topic: string,
  source: string,
  lines: Record<string, string>[],
  tags: Record<string, string>,
) {
  const body = JSON.stringify({ __topic__: topic, __source__: source, __logs__: lines, __tags__: tags });
  const headers = { ...logStoreHeaders(body), "Content-Type": "application/json" };
  const send = () => engine.requests.send({ url, method: "POST", headers, body });
  const { status, text } = await send().catch(send);
  if (status >= 400) throw new Error(`日志库回复${status}`);
  return text;
}
