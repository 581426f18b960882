/** Sends lines to the log store, which takes those of all kinds. */
import { strToU8, zlibSync } from "fflate";
import { engine } from "../../engine/Engine";
import { settings } from "../config/settings";

type Line = Record<string, string>;

export const bodyOf = (topic: string, source: string, lines: Line[], tags: Line) =>
  JSON.stringify({ __topic__: topic, __source__: source, __logs__: lines, __tags__: tags });

/** Characters of two bytes and more count as two. */
export const byteLength = (text: string) => text.length + (text.match(/[\u0081-\uffff]/g)?.length ?? 0);

/** What the store wants to know of each body. */
export const headersOf = (body: string) => ({
  [settings.logStore.versionHeader]: settings.logStore.version,
  [settings.logStore.sizeHeader]: String(byteLength(body)),
});

/** As JSON writes letters in ASCII alone. */
const escaped = (text: string) =>
  text.replace(/[^\0-\x7f]/g, (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, "0")}`);

/** Asks twice, then rejects; gives what the store has answered. Deflated lines go as they are the second time. */
export async function sendLines(
  url: string,
  topic: string,
  source: string,
  lines: Line[],
  tags: Line,
  isDeflated = false,
) {
  const text = bodyOf(topic, source, lines, tags);
  const send = (body: string | Uint8Array, headers: Line) =>
    engine.requests.send({ url, method: "POST", headers: { ...headersOf(text), ...headers }, body });
  const plain = () => send(text, { "Content-Type": "application/json" });
  const small = () =>
    send(zlibSync(strToU8(escaped(text))), {
      "Content-Type": "application/octet-stream",
      [settings.logStore.packedHeader]: "deflate",
    });
  const reply = await (isDeflated ? small : plain)().catch(plain);
  if (reply.status >= 400) throw new Error(`日志库回复${reply.status}`);
  return reply.text;
}
