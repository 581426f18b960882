// Puts new answers into stories that exist: behind the last answer of the event, in the file that holds it.
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { answerCode } from "./code.mjs";

/** Gives the files that it has changed. */
export function addAnswers(added, folder) {
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((file) => file.endsWith(".ts"))
    .map((file) => join(folder, file));
  const changed = new Set();
  for (const { id, answer } of added) {
    const file = files.find((path) => readFileSync(path, "utf8").includes(`"${id}",`));
    const source = file && readFileSync(file, "utf8");
    const end = file ? closingOf(source, source.indexOf(`"${id}",`)) : -1;
    if (end < 0) {
      console.error(`${id} isn't written out anywhere: ${answer.label} must be put there by hand`);
      continue;
    }
    if (source.includes(JSON.stringify(answer.label)) && source.includes(answer.outcomes[0].told)) continue;
    const before = source.slice(0, end).replace(/,?\s*$/, "");
    writeFileSync(file, `${before},\n${answerCode(answer)},\n${source.slice(end)}`);
    changed.add(file);
    console.log(`${id}: ${answer.label}`);
  }
  return [...changed];
}

/** Of the bracket that `from` stands in. */
function closingOf(source, from) {
  let depth = 0;
  let quote = "";
  for (let i = from; i < source.length; i++) {
    const sign = source[i];
    if (quote) {
      if (sign === "\\") i++;
      else if (sign === quote) quote = "";
    } else if (/["'`]/.test(sign)) quote = sign;
    else if (/[([{]/.test(sign)) depth++;
    else if (/[)\]}]/.test(sign) && --depth < 0) return i;
  }
  return -1;
}
