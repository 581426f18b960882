#!/usr/bin/env node
// Turns a book of stories into TypeScript files; README.md tells how.
import { execFileSync } from "node:child_process";
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import { addAnswers } from "./add.mjs";
import { readBook } from "./book.mjs";
import { eventCode, findCode, nameOf, ruleCode, sharedAnswers } from "./code.mjs";

const usage =
  "node port.mjs BOOK.md [--out FOLDER] [--only WORD] [--if CONDITION] [--author PATH]\n" +
  "node port.mjs BOOK.md --answers     puts new answers into the stories that are there";
const [book, ...args] = process.argv.slice(2);
const option = (name, usual) => (args.includes(`--${name}`) ? args[args.indexOf(`--${name}`) + 1] : usual);
const desk = process.cwd();
if (!book) {
  console.error(usage);
  process.exit(1);
}
const only = option("only", "");
const allIf = option("if", "");
const found = readBook(readFileSync(book, "utf8"));
const isWanted = ({ section }) => section.includes(only);

if (args.includes("--answers")) {
  const files = addAnswers(found.added.filter(isWanted), join(desk, "content/events"));
  format(files);
} else {
  const out = resolve(desk, option("out", "content/events/stories/ported"));
  mkdirSync(out, { recursive: true });
  const sections = new Map();
  const of = (one) => {
    if (!sections.has(one.section))
      sections.set(one.section, { events: [], finds: [], rules: [], texts: [] });
    return sections.get(one.section);
  };
  for (const kind of ["events", "finds", "rules", "texts"])
    for (const one of found[kind].filter(isWanted)) of(one)[kind].push(one);
  const files = [];
  const names = new Set();
  for (const [section, all] of sections) {
    const name = freeName(fileNameOf(section), names);
    const file = join(out, `${name}.ts`);
    writeFileSync(file, fileCode(name, section, all));
    files.push(file);
    console.log(
      `${file}: ${Object.entries(all)
        .map(([kind, list]) => `${list.length} ${kind}`)
        .join(", ")}`,
    );
  }
  format(files);
}
for (const { line, why, text } of found.unread)
  console.error(`${book}:${line} not read (${why}): ${text.slice(0, 110)}`);

/** Through biome of the desk, as if each stood among its stories. */
function format(files) {
  const biome = join(desk, "node_modules/.bin/biome");
  const as = join(desk, "content/events/stories/ported.ts");
  for (const file of files) {
    const input = readFileSync(file);
    writeFileSync(
      file,
      execFileSync(biome, ["check", "--write", `--stdin-file-path=${as}`], { cwd: desk, input }),
    );
  }
}

/** "## 楼经理 `Alex`" is "alex", "### 2.2 The house" is "theHouse". */
function fileNameOf(section) {
  const id = /`(\w+)`/.exec(section)?.[1];
  const words = (id ?? section.replace(/[^A-Za-z ]/g, " ")).trim().split(/\s+/).slice(0, 4);
  const [first = "part", ...rest] = words.filter(Boolean);
  return (
    first[0].toLowerCase() +
    first.slice(1) +
    rest.map((word) => word[0].toUpperCase() + word.slice(1)).join("")
  );
}

function freeName(wanted, taken) {
  let name = wanted;
  for (let i = 2; taken.has(name); i++) name = `${wanted}${i}`;
  taken.add(name);
  return name;
}

function fileCode(name, section, { events, finds, rules, texts }) {
  // What leads on from a story stands with it.
  const groups = [];
  for (const event of events) {
    const isSecond = event.isLater || event.isCalled || event.model;
    if (isSecond && groups.length > 0) groups.at(-1).push(event);
    else groups.push([event]);
  }
  const taken = new Set([name]);
  const unique = (wanted) => freeName(wanted, taken);
  const parts = groups.map((group) => {
    const code = group.map((event) => eventCode(event, allIf));
    const isMany = code.length > 1;
    const own = unique(nameOf(group[0].id));
    const shared = group.map(sharedAnswers).join("");
    return {
      use: isMany ? `...${own}` : own,
      code: `${shared}const ${own} = ${isMany ? `[${code.join(",\n")}]` : code[0]};`,
    };
  });
  if (finds.length > 0) {
    const own = unique("finds");
    parts.push({
      use: `...${own}`,
      code: `const ${own} = [${finds.map((one) => findCode(one, allIf)).join(",\n")}];`,
    });
  }
  if (rules.length > 0) {
    const own = unique("rules");
    parts.push({ use: `...${own}`, code: `const ${own} = [${rules.map(ruleCode).join(",\n")}];` });
  }
  if (parts.length === 1 && parts[0].use.startsWith("...")) {
    const [only] = parts;
    only.code = only.code.replace(`const ${only.use.slice(3)} =`, `export const ${name} =`);
  }
  const isWhole = parts.some(({ code }) => code.startsWith("export"));
  const body = parts.map(({ code }) => code).join("\n\n");
  const told = texts.map(
    ({ id, about, told }) =>
      `${about && /[a-z]/.test(about) ? `// ${about}\n` : ""}${id}: ${JSON.stringify(told)},`,
  );
  const words = (list) => list.filter((word) => new RegExp(`\\b${word}\\(`).test(body)).sort();
  const author = words([
    "answer",
    "ending",
    "find",
    "flaw",
    "flawAfter",
    "game",
    "lost",
    "odds",
    "opening",
    "outcome",
    "outing",
    "personal",
    "sequel",
    "step",
    "story",
    "trait",
    "traitAfter",
    "won",
  ]);
  const rule = words(["daily", "dailyForEach"]);
  const head = [
    `/** ${section.replace(/^[\d.]+ /, "")}. */`,
    /ChooseType\./.test(body) ? `import { ChooseType } from "../../../src/core/vocabulary/events";` : "",
    author.length > 0 ? `import { ${author.join(", ")} } from "${option("author", "../author")}";` : "",
    /\bputOff\(/.test(body) ? `import { putOff } from "./putOff";` : "",
    rule.length > 0 ? `import { ${rule.join(", ")} } from "../day/rule";` : "",
  ];
  return [
    ...head.filter(Boolean),
    "",
    body,
    "",
    parts.length > 0 && !isWhole ? `export const ${name} = [${parts.map(({ use }) => use).join(", ")}];` : "",
    told.length > 0
      ? `\nexport const ${name}Texts: Record<string, string[]> = {\n${told.join("\n")}\n};`
      : "",
  ].join("\n");
}
