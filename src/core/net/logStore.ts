/** Uploads lines to the log store: the remote service for logs, analytics events and copies of saves. */
import { strToU8, zlibSync } from "fflate";
import { engine } from "../../engine/Engine";
import { settings } from "../config/settings";

type LogLine = Record<string, string>;

/** Body of an upload, in the log store's format. */
export const createLogBody = (topic: string, source: string, lines: LogLine[], tags: LogLine) =>
  JSON.stringify({ __topic__: topic, __source__: source, __logs__: lines, __tags__: tags });

/** Size that is sent to the log store: characters from U+0081 on count as two bytes. */
export const byteLength = (text: string) => text.length + (text.match(/[\u0081-\uffff]/g)?.length ?? 0);

/** Headers that the log store requires, besides the content type. */
export const createLogHeaders = (body: string) => ({
  [settings.logStore.versionHeader]: settings.logStore.version,
  [settings.logStore.sizeHeader]: String(byteLength(body)),
});

/** Writes all other characters than ASCII as \u escapes, as JSON allows. */
const escapeNonAscii = (text: string) =>
  text.replace(/[^\0-\x7f]/g, (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, "0")}`);

/**
 * Uploads lines and returns the store's reply. After a failure the lines are sent once more, uncompressed; then it
 * rejects.
 */
export async function sendLines(
  url: string,
  topic: string,
  source: string,
  lines: LogLine[],
  tags: LogLine,
  isDeflated = false,
) {
  const text = createLogBody(topic, source, lines, tags);
  const send = (body: string | Uint8Array, headers: LogLine) =>
    engine.requests.send({ url, method: "POST", headers: { ...createLogHeaders(text), ...headers }, body });
  const sendPlain = () => send(text, { "Content-Type": "application/json" });
  const sendDeflated = () =>
    send(zlibSync(strToU8(escapeNonAscii(text))), {
      "Content-Type": "application/octet-stream",
      [settings.logStore.packedHeader]: "deflate",
    });
  const reply = await (isDeflated ? sendDeflated : sendPlain)().catch(sendPlain);
  if (reply.status >= 400) throw new Error(`日志库回复${reply.status}`);
  return reply.text;
}
