/** Hides what must never be read in a log: tokens, login codes, open ids, keys, gift codes. */
const names = [
  "_?u(?:id)?|user_?id|keys",
  "[\\w-]*(?:token|secret|password|passphrase|signature|open_?id|union_?id|cdk)[\\w-]*",
  "[\\w-]*(?:private|session|sign|app|api)_?key",
  "(?:js|login|redeem|gift)_?code",
].join("|");
const secret = new RegExp(`^(?:${names})$`, "i");
/** "获取本地openID" announces what is logged next. */
const announced = new RegExp(`\\b(?:${names})[\\s:：=]*$`, "i");
/**
 * A name and its value, in JSON (also in JSON inside a text, where the quotes are escaped), in queries, in lists of
 * headers. A login code is called "code" like the number that tells how a request went, but is long.
 */
const inText = new RegExp(
  `\\b((?:${names}|code(?=\\W+[\\w-]{16}))\\\\*["']?\\s*[:=,]\\s*)` +
    `(?:(\\\\*["'])[^]*?\\2|\\{[^{}]*\\}|[^\\s,;&{}"'\\\\]+)`,
  "gi",
);

export const redactText = (text: string) =>
  text.replace(inText, (_, name: string, quote = "") => `${name}${quote}***${quote}`);

/** A copy to be logged, of a value or of a whole line of them. What can't be looked through stays as it is. */
export function redact(value: unknown, depth = 0): unknown {
  if (typeof value === "string") return redactText(value);
  if (value === null || typeof value !== "object" || value instanceof Error || depth > 6) return value;
  if (Array.isArray(value))
    return value.map((item, i) => {
      const before = value[i - 1];
      const isAnnounced = typeof before === "string" && announced.test(before.slice(-40));
      const isSecret = item && typeof item !== "object" && isAnnounced;
      return isSecret ? "***" : redact(item, depth + 1);
    });
  // What comes out of a save has no prototype at all.
  if (![Object.prototype, null].includes(Object.getPrototypeOf(value))) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, item]) => {
      const isSecret = item && (secret.test(name) || (name === "code" && String(item).length >= 16));
      return [name, isSecret ? "***" : redact(item, depth + 1)];
    }),
  );
}
