/** HTML page with the data of the simulated servers. Texts from players are escaped. */
import type { createRoutes } from "./routes";

const JOURNAL_LINES = 200;

const escapeHtml = (value: unknown) =>
  String(typeof value === "object" ? JSON.stringify(value) : value).replace(
    /[&<>"]/g,
    (character) => `&#${character.charCodeAt(0)};`,
  );

function table(title: string, rows: object[]) {
  if (!rows.length) return `<h2>${title}</h2><p>Nothing yet.</p>`;
  const line = (cells: unknown[], tag: "td" | "th") =>
    `<tr>${cells.map((cell) => `<${tag}>${escapeHtml(cell)}</${tag}>`).join("")}</tr>`;
  const body = rows.map((row) => line(Object.values(row), "td")).join("\n");
  return `<h2>${title}</h2><table>${line(Object.keys(rows[0]), "th")}${body}</table>`;
}

export function createStatusPage({ players, ranking, usedGifts, journal }: ReturnType<typeof createRoutes>) {
  const results = ranking.results.value.map(({ openId: _, ...shown }) => shown);
  const gifts = usedGifts.value.map((code) => ({ code }));
  return `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <title>Simulated servers</title>
    <link rel="icon" href="data:,">
    <style>
      body { margin: 24px; color: #3a2416; background: #fff7e0; font: 15px/1.5 sans-serif; }
      table { border-collapse: collapse; }
      td, th { max-width: 720px; padding: 4px 12px 4px 0; overflow-wrap: anywhere; text-align: left; vertical-align: top; }
      tr + tr { border-top: 1px solid #d9c49a; }
    </style>
  </head>
  <body>
    <h1>Simulated servers</h1>
    ${table("Players, and the size of their saves", players())}
    ${table("Ranking", results)}
    ${table("Gift codes that are gone", gifts)}
    ${table("Journal, the newest first", journal.last(JOURNAL_LINES))}
  </body>
</html>`;
}
