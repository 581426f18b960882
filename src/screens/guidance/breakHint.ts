/** Breaks a text of the teacher into lines, at punctuation marks only. */

/** Characters in a line of the teacher's speech bubble. */
export const CHARACTERS_PER_LINE = 9;

export function breakHint(hint: string) {
  const parts = hint
    .replace(/[，。：！？!](?!$)/g, "$&\n")
    .replace(/[（(]/g, "\n$&")
    .split("\n")
    .filter(Boolean);
  const lines = [""];
  for (const part of parts) {
    const last = lines.length - 1;
    if (lines[last].length + part.length <= CHARACTERS_PER_LINE) lines[last] += part;
    else lines.push(part);
  }
  return lines.join("<br/>");
}
