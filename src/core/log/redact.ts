/** Hides what must never be read in a log: tokens, login codes, open ids, keys, gift codes. */
const secret =
  /^(_?u|uid|user_?id|.*(token|secret|password|passphrase|openid|open_id|unionid|private_?key|session_?key|signature)|(login|redeem|gift|cdk)_?code|js_?code|cdk)$/i;
const name =
  "[\\w-]*(?:token|secret|passw|passphrase|open_?id|unionid|session_?key|private_?key|signature|js_?code|(?:login|redeem|gift)_?code|cdk)[\\w-]*";
/** In JSON (also JSON inside a text, with its quotes escaped), in queries and in lists of headers. */
const inText = new RegExp(
  `((?:\\\\*"|')?${name}(?:\\\\*"|')?\\s*[:=]\\s*)(\\\\*"[^"\\\\]*\\\\*"|'[^']*'|[^\\s,;&}"']+)`,
  "gi",
);

export function redactText(text: string) {
  return text.replace(inText, (_, key: string, value: string) => {
    const quote = /^\\*["']/.exec(value)?.[0] ?? "";
    return `${key}${quote}***${quote}`;
  });
}

/** A copy to be logged; what can't be looked through is logged as it is. */
export function redact(value: unknown, depth = 0): unknown {
  if (typeof value === "string") return redactText(value);
  if (value === null || typeof value !== "object" || value instanceof Error || depth > 6) return value;
  if (Array.isArray(value)) return value.map((item) => redact(item, depth + 1));
  if (Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [
      key,
      secret.test(key) && item ? "***" : redact(item, depth + 1),
    ]),
  );
}
