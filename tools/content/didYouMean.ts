/** Suggests the name that was probably meant by a misspelt one. */

/** End of an error message: `; did you mean "coconut"?`, or a list of all names if there are few, or "". */
export function didYouMean(wrong: string, names: string[]) {
  let [best, bestDistance] = ["", Math.max(2, wrong.length / 3) + 0.5];
  for (const name of names) {
    if (Math.abs(name.length - wrong.length) > bestDistance) continue;
    const edits = editDistance(wrong.toLowerCase(), name.toLowerCase());
    if (edits < bestDistance) [best, bestDistance] = [name, edits];
  }
  if (best) return `; did you mean "${best}"?`;
  return names.length > 0 && names.length < 8 ? `; there are: ${names.join(", ")}` : "";
}

/** Letters to add, drop or change to get from one word to the other. */
function editDistance(a: string, b: string) {
  let row = Array.from({ length: b.length + 1 }, (_, i) => i);
  for (let i = 1; i <= a.length; i++) {
    const next = [i];
    for (let j = 1; j <= b.length; j++)
      next[j] = Math.min(row[j] + 1, next[j - 1] + 1, row[j - 1] + (a[i - 1] === b[j - 1] ? 0 : 1));
    row = next;
  }
  return row[b.length];
}
