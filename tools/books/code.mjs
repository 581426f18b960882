// Writes what was read in the words of content/events/author.ts, as somebody here would write it.
const q = JSON.stringify;
/** As `answer` of author.ts finds a picture by itself. */
const subjectOf = (text) =>
  /(?:Bag|Ware)\((?!Tag_)(\w+)|Man\((?!\w*(?:_All|Char\d))(\w+),/.exec(text)?.slice(1).find(Boolean);

/** Green for what only helps, red for what only hurts; to be tired is no bad end, and what isn't told has no colour. */
export function toneOf(does, told = "") {
  if (!told) return undefined;
  const signs = does.split(";").map((effect) => {
    const [, name, key, sign] = /^(Bag|ManBag|Man)\(.*?(\w+)([+-])[\d.]+\)$/.exec(effect) ?? [];
    if (!name) return 0;
    const isGain = (sign === "+") !== /^(coldLevel|isSick)$/.test(key);
    return isGain ? 1 : -1;
  });
  if (signs.every((sign) => sign === 1)) return "good";
  return signs.every((sign) => sign === -1) &&
    /Man\([^;]*(?!Energy)\b(?:WaterLevel|FullLevel|Mood|coldLevel|isSick)/.test(does)
    ? "bad"
    : undefined;
}

const entries = (all) =>
  Object.entries(all)
    .filter(([, value]) => value !== undefined && value !== "" && value !== false)
    .map(([key, value]) => `${key}: ${typeof value === "string" ? q(value) : value}`);
const object = (all) => (entries(all).length > 0 ? `{ ${entries(all).join(", ")} }` : "");

export function answerCode(answer) {
  const { label, hint, closed, outcomes } = answer;
  const [one] = outcomes;
  if (answer.putOff) return `putOff(${[answer.putOff, hint, one?.told ?? ""].map(q).join(", ")})`;
  if (answer.result) return `${answer.result}(${q(one?.told ?? "")}, ${q(one?.does ?? "")})`;
  if (!label) {
    const more = object({ if: answer.if, tone: one?.tone ?? toneOf(one?.does ?? "", one?.told) });
    return `outcome(${q(one?.told ?? "")}, ${q(one?.does ?? "")}${more && `, ${more}`})`;
  }
  const found = subjectOf(answer.if) ?? subjectOf(one?.does ?? "");
  const icon = answer.icon === found ? undefined : answer.icon;
  const isOne = outcomes.length <= 1;
  const tone = isOne ? (one?.tone ?? toneOf(one?.does ?? "", one?.told)) : undefined;
  const more = object({ if: answer.if, closed, icon, hint, tone });
  if (isOne) return `answer(${q(label)}, ${q(one?.told ?? "")}, ${q(one?.does ?? "")}${more && `, ${more}`})`;
  const all = outcomes.map(
    ({ weight = 100, told, does, tone = toneOf(does, told) }) =>
      `odds(${[weight, q(told), q(does), tone && q(tone)].filter((part) => part !== undefined).join(", ")})`,
  );
  return `answer(${q(label)}, [${all.join(", ")}], undefined, ${more || "{}"})`;
}

const clean = (text, ...words) =>
  words.reduce(
    (left, word) =>
      left
        .replace(`${word}&&`, "")
        .replace(`&&${word}`, "")
        .replace(`;${word}`, "")
        .replace(`${word};`, "")
        .replace(word, ""),
    text,
  );

/** Which word of author.ts makes it, and what that word does already. */
export function shapeOf(event) {
  const { id, screen, weight, isCalled, isPersonal, answers } = event;
  if (/选择/.test(screen)) {
    const word = /Debuff/.test(screen) ? "flaw" : "trait";
    return isCalled ? { word: `${word}After`, usual: {} } : { word, usual: { weight: 10, again: 20 } };
  }
  if (/游戏/.test(screen)) return { word: `game(${q(screen)})`, usual: {} };
  if (isCalled) return { word: "sequel", usual: {} };
  if (weight >= 1000) {
    const opens = answers.some(({ outcomes }) => outcomes.some(({ does }) => does.includes("Sp(Threads+1)")));
    return opens
      ? {
          word: "opening",
          usual: { weight: 1000, again: 2 },
          without: ["Sp(Beat=0)", "Sp(Threads<3)", "Sp(Beat=1)"],
        }
      : { word: "step", usual: { weight: 1000, again: 1 }, without: ["Sp(Beat=0)", "Sp(Beat=1)"] };
  }
  if (id.startsWith("OutSide_")) return { word: "outing", usual: { weight: 10, again: 15 } };
  return { word: isPersonal ? "personal" : "story", usual: { weight: 10, again: 15 } };
}

const answersName = ({ id }) => `${nameOf(id)}Answers`;
export function eventCode(event, allIf) {
  if (event.id.startsWith("End_")) return endingCode(event, allIf);
  const { word, usual, without = [] } = shapeOf(event);
  const condition = clean(event.if, ...without);
  const about = object({
    if: [condition, event.isCalled ? "" : allIf].filter(Boolean).join("&&"),
    also: clean(event.also, ...without),
    again: event.again === usual.again ? undefined : event.again,
    weight: event.weight === usual.weight ? undefined : event.weight,
  });
  const own = event.answers.map(answerCode);
  const shared = event.model ?? (event.isModel ? event : null);
  const answers = shared
    ? [`...${answersName(shared)}${event.first ? `.slice(0, ${event.first})` : ""}`]
    : own;
  if (event.first) answers.push(...own);
  return `${word}(${[q(event.id), about || "{}", q(event.text), ...answers].join(", ")})`;
}
/** Answers that two events share stand before them. */
export const sharedAnswers = (event) =>
  event.isModel ? `const ${answersName(event)} = [${event.answers.map(answerCode).join(", ")}];\n` : "";

function endingCode({ id, if: condition, isBad, tells, text }, allIf) {
  const all = tells.length > 0 ? tells : [{ pages: text.split("\\p"), if: "", does: "" }];
  const outcomes = all.map((one) => {
    const more = object({ if: one.if });
    return `outcome(${q(one.pages.join("\\p"))}, ${q(one.does)}${more && `, ${more}`})`;
  });
  const about = `{ if: ${q([condition, allIf].filter(Boolean).join("&&"))}, is: ${q(isBad ? "bad" : "good")} }`;
  return `ending(${[q(id), about, ...outcomes].join(", ")})`;
}

export function findCode({ id, if: condition, weight, again, happens, ends }, allIf) {
  const about = object({
    if: [condition, allIf].filter(Boolean).join("&&"),
    weight: weight === 10 ? undefined : weight,
    again,
  });
  const outcomes = ends.map(({ weight: share, told, does }) => {
    const more = object({ weight: share, tone: toneOf(does, told) });
    return `outcome(${q(told)}, ${q(does)}${more && `, ${more}`})`;
  });
  return `find(${[q(id), about || "{}", q(happens), ...outcomes].join(", ")})`;
}

export function ruleCode({ id, head, outcomes, told = [], answers = [] }) {
  const code = (...words) => new RegExp(`(?:${words.join("|")}) \`([^\`]*)\``).exec(head)?.[1];
  const [condition, does, then] = [code("if", "when"), code("does"), code("then")];
  const isTold = told.length > 0 || outcomes.some((one) => one.told);
  const level = /DiaryLevel (\d)/.exec(head)?.[1] ?? "1";
  const rule = entries({ if: condition, does });
  if (answers.length > 0) rule.push(`row: { ChooseType: ChooseType.Single, Info: ${q(told.join("[or]"))} }`);
  else if (isTold) rule.push(`row: { DiaryLevel: ${level} }`);
  const all = outcomes.map((one) => {
    const more = object({ if: one.if, weight: one.weight === 100 ? undefined : one.weight });
    return `outcome(${q(one.told)}, ${q(one.does)}${more && `, ${more}`})`;
  });
  if (answers.length > 0) all.push(...answers.map(answerCode));
  else if (told.length > 0 || then) all.push(`outcome(${q(told.join("[or]"))}, ${q(then ?? "")})`);
  const word = /for each/.test(head) ? "dailyForEach" : "daily";
  return `${word}(${[q(id), `{ ${rule.join(", ")} }`, ...all].join(", ")})`;
}

const reserved = new Set([
  "new",
  "return",
  "delete",
  "switch",
  "class",
  "import",
  "export",
  "default",
  "case",
]);
export function nameOf(id) {
  const short = id.replace(/^(Daily|Qiyu|OutSide|End|Space|Scene)_/, "").replace(/^M\d_/, "") || id;
  const name = short
    .replace(/_(\w)/g, (_, letter) => letter.toUpperCase())
    .replace(/^[A-Z]+(?=[A-Z]|$)|^[A-Z]/, (s) => s.toLowerCase());
  return reserved.has(name) || /^\d/.test(name) ? `the${name[0].toUpperCase()}${name.slice(1)}` : name;
}
