/** Suggests what a misspelt name may have meant. */

/** `; did you mean "coconut"?`, or all names where they are few, or "". */
export function nearest(wrong: string, names: string[]) {
  let [best, least] = ["", Math.max(2, wrong.length / 3) + 0.5];
  for (const name of names) {
    if (Math.abs(name.length - wrong.length) > least) continue;
    const far = distance(wrong.toLowerCase(), name.toLowerCase());
    if (far < least) [best, least] = [name, far];
  }
  if (best) return `; did you mean "${best}"?`;
  return names.length > 0 && names.length < 8 ? `; there are: ${names.join(", ")}` : "";
}

/** Letters to add, drop or change to get from one word to the other. */
function distance(a: string, b: string) {
  let row = Array.from({ length: b.length + 1 }, (_, i) => i);
  for (let i = 1; i <= a.length; i++) {
    const next = [i];
    for (let j = 1; j <= b.length; j++)
      next[j] = Math.min(row[j] + 1, next[j - 1] + 1, row[j - 1] + (a[i - 1] === b[j - 1] ? 0 : 1));
    row = next;
  }
  return row[b.length];
}
