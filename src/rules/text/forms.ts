/** Puts values into texts, in place of forms such as `${Sp(Day)}` or `[Sky]`. */

/** How a form is written, and what it stands for; null leaves it as it is. */
export interface Form {
  open: string;
  close: string;
  read(key: string): string | null;
  /** A closing mark that stands in front of the first form usually ends the search. */
  skipsStrayEnds?: boolean;
}

/** Values may hold forms of the same kind, which are filled in too; one inside its own value stays as it is. */
export function fillIn(text: string, form: Form, within: readonly string[] = []): string {
  const { open, close, read, skipsStrayEnds } = form;
  let done = "";
  let rest = text;
  for (;;) {
    const start = rest.indexOf(open);
    const end = rest.indexOf(close, skipsStrayEnds ? start + open.length : 0);
    if (start < 0 || end < start) return done + rest;
    const key = rest.slice(start + open.length, end);
    const after = end + close.length;
    const value = within.includes(key) ? null : read(key);
    const filled = value === null ? rest.slice(start, after) : fillIn(value, form, [...within, key]);
    done += rest.slice(0, start) + filled;
    rest = rest.slice(after);
  }
}
