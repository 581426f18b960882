/** Breaks what 方老师 says where she takes breath, never within a word. */

/** Letters that a line of her bubble holds. */
export const LINE = 9;

export function inLines(hint: string) {
  const parts = hint
    .replace(/[，。：！？!](?!$)/g, "$&\n")
    .replace(/[（(]/g, "\n$&")
    .split("\n")
    .filter(Boolean);
  const lines = [""];
  for (const part of parts) {
    const last = lines.length - 1;
    if (lines[last].length + part.length <= LINE) lines[last] += part;
    else lines.push(part);
  }
  return lines.join("<br/>");
}
