/** Fills in placeholders in texts, such as `${Sp(Day)}` or `[Sky]`. */

/** How a placeholder is written, and its value. It stays in the text if `read` returns null. */
export interface Placeholder {
  open: string;
  close: string;
  read(key: string): string | null;
  /** Ignore a closing mark before the first placeholder, which would otherwise end the search. */
  skipsStrayEnds?: boolean;
}

/** Fills in all placeholders, also those within values. A placeholder within its own value stays as it is. */
export function fillIn(text: string, placeholder: Placeholder, within: readonly string[] = []): string {
  const { open, close, read, skipsStrayEnds } = placeholder;
  let done = "";
  let rest = text;
  for (;;) {
    const start = rest.indexOf(open);
    const end = rest.indexOf(close, skipsStrayEnds ? start + open.length : 0);
    if (start < 0 || end < start) return done + rest;
    const key = rest.slice(start + open.length, end);
    const after = end + close.length;
    const value = within.includes(key) ? null : read(key);
    const filled = value === null ? rest.slice(start, after) : fillIn(value, placeholder, [...within, key]);
    done += rest.slice(0, start) + filled;
    rest = rest.slice(after);
  }
}
