/** Sends lines to the log store, which takes those of all kinds. */
import { deflate } from "pako";
import { settings } from "../../core/config/settings";
import { logStoreHeaders } from "../../data/save/SyncArchiveModule";
import { engine } from "../../engine/Engine";

/** As JSON writes letters in ASCII alone. */
const escaped = (text: string) =>
  text.replace(/[^\0-\x7f]/g, (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, "0")}`);

/** Asks twice, then rejects; gives what the store has answered. Deflated lines go as they are the second time. */
export async function sendLines(
  url: string,
  topic: string,
  source: string,
  lines: Record<string, string>[],
  tags: Record<string, string>,
  isDeflated = false,
) {
  const text = JSON.stringify({ __topic__: topic, __source__: source, __logs__: lines, __tags__: tags });
  const send = (body: string | Uint8Array, headers: Record<string, string>) =>
    engine.requests.send({ url, method: "POST", headers: { ...logStoreHeaders(text), ...headers }, body });
  const plain = () => send(text, { "Content-Type": "application/json" });
  const small = () =>
    send(deflate(escaped(text)), {
      "Content-Type": "application/octet-stream",
      [settings.logStore.packedHeader]: "deflate",
    });
  const reply = await (isDeflated ? small : plain)().catch(plain);
  if (reply.status >= 400) throw new Error(`日志库回复${reply.status}`);
  return reply.text;
}
