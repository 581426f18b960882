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
/** What follows a name: in JSON (also in JSON inside a text, where the quotes are escaped), in queries, in lists of headers. */
const valueAfter = /(\\*["']?\s*[:=,]\s*)(?:(\\*["'])[\s\S]*?\2|\{[^{}]*\}|[^\s,;&{}"'\\]+)/y;
/** A login code is called "code" like the number that tells how a request went, but is long. */
const loginCode = /code\W+[\w-]{16}/iy;

/** Word by word: one pattern for all would take minutes for some texts, and anybody may have written them. */
export function redactText(text: string) {
  let shown = "";
  let at = 0;
  for (const { 0: word, index } of text.matchAll(/[\w-]+/g)) {
    const end = index + word.length;
    const last = word.slice(word.lastIndexOf("-") + 1);
    loginCode.lastIndex = end - last.length;
    if (index < at || !(secret.test(word) || secret.test(last) || loginCode.test(text))) continue;
    valueAfter.lastIndex = end;
    const [found, between, quote = ""] = valueAfter.exec(text) ?? [];
    if (!found) continue;
    shown += `${text.slice(at, end)}${between}${quote}***${quote}`;
    at = end + found.length;
  }
  return shown + text.slice(at);
}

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
