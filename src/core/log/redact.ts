/** Removes secrets from log lines: tokens, login codes, open ids, keys, gift codes. */
/** Regular expression for names whose value is secret. */
const SECRET_NAME_PATTERN = [
  "_?u(?:id)?|user_?id|keys",
  "[\\w-]*(?:token|secret|password|passphrase|signature|open_?id|union_?id|cdk)[\\w-]*",
  "[\\w-]*(?:private|session|sign|app|api)_?key",
  "(?:js|login|redeem|gift)_?code",
].join("|");
/** Matches such a name alone. */
const secretName = new RegExp(`^(?:${SECRET_NAME_PATTERN})$`, "i");
/** Matches a text that ends with such a name, as "获取本地openID" does: the next value of the log line is the secret. */
const announcesSecret = new RegExp(`\\b(?:${SECRET_NAME_PATTERN})[\\s:：=]*$`, "i");
/**
 * Matches the value after a name: in JSON (also inside a string, with escaped quotes), in queries, in lists of headers.
 */
const valueAfter = /(\\*["']?\s*[:=,]\s*)(?:(\\*["'])[\s\S]*?\2|\{[^{}]*\}|[^\s,;&{}"'\\]+)/y;
/** Matches a login code: it is called "code", like the status of a reply, but is long. */
const loginCode = /code\W+[\w-]{16}/iy;

/**
 * Replaces the secrets in a text by "***". Checks word by word, since a single pattern for all names would take minutes
 * for some texts, and texts from a server may be made for that.
 */
export function redactText(text: string) {
  let result = "";
  let position = 0;
  for (const { 0: word, index } of text.matchAll(/[\w-]+/g)) {
    const end = index + word.length;
    const lastPart = word.slice(word.lastIndexOf("-") + 1);
    loginCode.lastIndex = end - lastPart.length;
    if (index < position || !(secretName.test(word) || secretName.test(lastPart) || loginCode.test(text)))
      continue;
    valueAfter.lastIndex = end;
    const [found, between, quote = ""] = valueAfter.exec(text) ?? [];
    if (!found) continue;
    result += `${text.slice(position, end)}${between}${quote}***${quote}`;
    position = end + found.length;
  }
  return result + text.slice(position);
}

/**
 * Copy of a value, or of a whole log line, without its secrets. Errors, class instances and deeply nested values stay
 * as they are.
 */
export function redact(value: unknown, depth = 0): unknown {
  if (typeof value === "string") return redactText(value);
  if (value === null || typeof value !== "object" || value instanceof Error || depth > 6) return value;
  if (Array.isArray(value))
    return value.map((item, i) => {
      const previous = value[i - 1];
      const isAnnounced = typeof previous === "string" && announcesSecret.test(previous.slice(-40));
      const isSecret = item && typeof item !== "object" && isAnnounced;
      return isSecret ? "***" : redact(item, depth + 1);
    });
  // Objects that were read from a save have no prototype.
  if (![Object.prototype, null].includes(Object.getPrototypeOf(value))) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, item]) => {
      const isSecret = item && (secretName.test(name) || (name === "code" && String(item).length >= 16));
      return [name, isSecret ? "***" : redact(item, depth + 1)];
    }),
  );
}
