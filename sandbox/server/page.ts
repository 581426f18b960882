/** Shows in a browser what the stand-in servers know. What players wrote is text there, never markup. */
import type { answersIn } from "./answers";

const LINES = 200;

/**
 * Objects, null included, are shown as JSON. One pass replaces all four signs, so the "&" of a new
 * entity is not escaped again: "<" has code 60 and becomes "&#60;".
 */
const escaped = (value: unknown) =>
  String(typeof value === "object" ? JSON.stringify(value) : value).replace(
    /[&<>"]/g,
    (sign) => `&#${sign.charCodeAt(0)};`,
  );

/**
 * Puts `title` in as it is, so it must be fixed text; only headings and cells are escaped.
 */
function table(title: string, rows: object[]) {
  // Without a first row there are no keys for the headings, and Object.keys would throw.
  if (!rows.length) return `<h2>${title}</h2><p>Nothing yet.</p>`;
  const line = (cells: unknown[], tag: "td" | "th") =>
    `<tr>${cells.map((cell) => `<${tag}>${escaped(cell)}</${tag}>`).join("")}</tr>`;
  // Cells go by position under the first row's keys, so rows need the same keys in the same order.
  const body = rows.map((row) => line(Object.values(row), "td")).join("\n");
  return `<h2>${title}</h2><table>${line(Object.keys(rows[0]), "th")}${body}</table>`;
}

export function pageOf({ people, ranking, usedGifts, journal }: ReturnType<typeof answersIn>) {
  // Leaves out the open id, since on some routes it alone identifies a player. The stored results
  // stay unchanged, and the invented ones are not among them.
  const results = ranking.results.value.map(({ openId: _, ...shown }) => shown);
  // Wrapped because Object.values would split a bare string into letters, one per cell.
  const gifts = usedGifts.value.map((code) => ({ code }));
  return `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <title>What the servers know</title>
    <link rel="icon" href="data:,">
    <style>
      body { margin: 24px; color: #3a2416; background: #fff7e0; font: 15px/1.5 sans-serif; }
      table { border-collapse: collapse; }
      td, th { max-width: 720px; padding: 4px 12px 4px 0; overflow-wrap: anywhere; text-align: left; vertical-align: top; }
      tr + tr { border-top: 1px solid #d9c49a; }
    </style>
  </head>
  <body>
    <h1>What the servers know</h1>
    ${table("Players, and the size of their saves", people())}
    ${table("Ranking", results)}
    ${table("Gift codes that are gone", gifts)}
    ${table("Journal, the newest first", journal.last(LINES))}
  </body>
</html>`;
}
