// Reads a book of stories: what stands below each heading, and the bullets and tables between them.
import { outcomesOf, readAnswer } from "./answers.mjs";

const ID = /[A-Z]\w*?_\w+/.source;
const heading = new RegExp(`^#{3,4} (${ID})(?: · (.*))?$`);
const quoted = (text, ...words) =>
  new RegExp(`(?:^|[\\s(,])(?:${words.join("|")}) \`([^\`]*)\``).exec(text)?.[1] ?? "";

/** Everything of a book, in its order, each with the `line` where it begins and the `section` that it stands in. */
export function readBook(source) {
  const lines = source.split("\n");
  const found = { events: [], rules: [], finds: [], texts: [], added: [], unread: [] };
  /** The pages before the first section speak to people. */
  const miss = (line, why) => state.section && found.unread.push({ line: line + 1, why, text: lines[line] });
  const state = { section: "", event: null, list: null, rule: null, answer: null };

  for (const [i, line] of lines.entries()) {
    const text = line.trim();
    const { event } = state;
    if (!text || /^(---|```)/.test(text)) continue;
    if (text.startsWith("#")) startHeading(text, i);
    else if (!event || !readOfEvent(event, line, text, i)) readLoose(line, text, i);
  }
  for (const event of found.events) finish(event, found.events, miss);
  return found;

  function startHeading(text, i) {
    Object.assign(state, { event: null, list: null, rule: null, answer: null });
    const [, id, title = ""] = heading.exec(text) ?? [];
    if (!id) {
      if (/^#{2,3} |^# (?!.*`Map\d)/.test(text) && i > 0) state.section = text.replace(/^#+ /, "");
      return;
    }
    state.event = { id, title, section: state.section, line: i, head: "", quote: [], answers: [], tells: [] };
    found.events.push(state.event);
  }

  /** False when the line belongs to no event. */
  function readOfEvent(event, line, text, i) {
    if (text.startsWith(">")) {
      const page = text.slice(1).trim();
      if (event.tells.length === 0) event.quote.push(page);
      else if (page) event.tells.at(-1).pages.push(page);
      return true;
    }
    if (!event.head && event.quote.length === 0 && event.answers.length === 0 && !/^(\d+\.|-) /.test(text)) {
      event.head = text;
      return true;
    }
    if (/answers as/i.test(text)) {
      event.sameAs = /`([^`]*)`/.exec(text)?.[1] ?? "above";
      event.first = { two: 2, three: 3 }[/first (two|three)/.exec(text)?.[1]];
      return true;
    }
    if (event.id.startsWith("End_")) {
      const isNested = /^\s+\d+\. /.test(line);
      if (isNested) event.tells.at(-1)?.pages.push(text.replace(/^\d+\. /, ""));
      else event.tells.push(readEnding(text.replace(/^(\d+\.|-) /, "")));
      return true;
    }
    if (/^\s+- /.test(line) && state.answer) {
      const [one] = outcomesOf(text.slice(2));
      if (one) state.answer.outcomes.push(one);
      else miss(i, "below an answer");
      return true;
    }
    if (/^\d+\. /.test(text)) {
      const answer = readAnswer(text.replace(/^\d+\. /, ""));
      state.answer = answer;
      if (answer) event.answers.push(answer);
      else miss(i, "an answer");
      return true;
    }
    if (/^- .*→/.test(text)) {
      const result = /^- (won|lost)\b/.exec(text)?.[1];
      const answer = readAnswer(text.slice(2).replace(/^(won|lost) · /, ""), true);
      if (answer) event.answers.push({ ...answer, result });
      else miss(i, "an outcome");
      return true;
    }
    if (text.startsWith("→")) {
      const [one] = outcomesOf(text);
      event.answers.push({ label: "", outcomes: [one] });
      return true;
    }
    state.event = null; // the book goes on with something else
    return false;
  }

  function readLoose(line, text, i) {
    const isNested = /^\s+(- |\d+\. )/.test(line);
    if (!isNested && text.startsWith("- ")) state.rule = null;
    const bullet = new RegExp(`^(?:- )?(?:\\*\\*(${ID})\\*\\*|\`(${ID})\`|(${ID})(?=[ :]))(.*)$`).exec(text);
    if (isNested && state.rule) return void readBelow(text, i);
    if (bullet) {
      const id = bullet[1] ?? bullet[2] ?? bullet[3];
      const rest = bullet[4].replace(/^[:\s·]+/, "");
      Object.assign(state, { rule: null, list: null });
      const known = { id, section: state.section, line: i };
      if (/^\*\*[^*]+\*\* ·/.test(rest)) {
        const answer = readAnswer(rest);
        if (answer) found.added.push({ ...known, answer });
        else miss(i, "a new answer");
      } else if (id.startsWith("OutSide_") && /\[Char1\]/.test(rest)) readFind(known, rest, i);
      else if (
        /(^|\s)(does `|asks|for the group|for each)/.test(rest) ||
        /^(\(for each\)|,? ?if |when )/.test(rest)
      ) {
        state.rule = { ...known, head: rest, outcomes: [] };
        found.rules.push(state.rule);
      } else {
        const told = /^[\u4e00-\u9fff[“]/.test(rest) ? rest.split(" / ") : [];
        state.list = { ...known, about: told.length ? "" : rest, told };
        found.texts.push(state.list);
      }
      return;
    }
    const thing = new RegExp(`^- \\*\\*([^*]+)\\*\\* \`(${ID})\` · (.*)$`).exec(text);
    if (thing) {
      const answer = readAnswer(thing[3]);
      if (answer) found.added.push({ id: thing[2], section: state.section, line: i, answer });
      else miss(i, "a new answer");
      return;
    }
    const named = new RegExp(`^\\*\\*[^*]+\\*\\* \`(${ID})\``).exec(text);
    if (named) {
      Object.assign(state, {
        rule: null,
        list: { id: named[1], section: state.section, line: i, about: "", told: [] },
      });
      found.texts.push(state.list);
      return;
    }
    if (text.startsWith("|") && /\[Char1\]/.test(text)) {
      const [id, weight, happens, comes] = text
        .split("|")
        .slice(1)
        .map((cell) => cell.trim());
      if (comes && new RegExp(`^\`?${ID}`).test(id))
        return void readFind(
          { id: id.replaceAll("`", ""), section: state.section, line: i },
          `weight ${weight} · ${happens} → ${comes}`,
          i,
        );
    }
    if (/^- /.test(text) && state.list) state.list.told.push(text.slice(2));
    else if (/^[-|\d]/.test(text) && !/^\|[-| ]+\|$|^\| (id )?\|/.test(text)) miss(i, "loose");
  }

  /** What a rule does: one of several, or what it tells. */
  function readBelow(text, i) {
    const plain = text.replace(/^(- |\d+\. )/, "");
    const { rule } = state;
    const named = new RegExp(`^\`(${ID})\` ([\\u4e00-\\u9fff[].*)$`).exec(plain);
    if (named) {
      found.texts.push({
        id: named[1],
        section: state.section,
        line: i,
        about: "",
        told: named[2].split(" / "),
      });
      return;
    }
    if (/^\*\*/.test(plain)) {
      const answer = readAnswer(plain);
      if (answer) {
        rule.answers = [...(rule.answers ?? []), answer];
        return;
      }
    }
    if (!/`/.test(plain) || /^[\u4e00-\u9fff[]/.test(plain)) {
      rule.told = [...(rule.told ?? []), plain];
      return;
    }
    const condition = quoted(plain, "if", "when", "only");
    const weight = Number(/(?:weight )(\d+)/.exec(plain)?.[1] ?? 100);
    const told = plain.split(" → ")[1] ?? "";
    const does = /(?:^|: |· |does |\d |`: )`([^`]*)`(?: ·)?(?: →|$)/.exec(plain)?.[1] ?? "";
    if (!does && !condition && !told) return void miss(i, "below a rule");
    rule.outcomes.push({ if: condition, weight, does, told: toldOf(told) });
  }

  /** "[Char1]… → …", "… + …" or "…，…", with its effects before or after it. */
  function readFind(known, rest, i) {
    const weight = Number(/weight (\d+)/.exec(rest)?.[1] ?? /^(\d+) ·/.exec(rest)?.[1] ?? 10);
    const again = /again after (\d+)/.exec(rest)?.[1];
    const codes = [...rest.matchAll(/`([^`]*)`/g)].map(([, code]) => code);
    const isEffect = (code) =>
      /\b(Man|ManBag|ManSp|Sp|Bag|DelayEvent)\([^<>]*([+-]\d|=\d+\)$|,\d\)$)/.test(code);
    const asks = codes.filter(
      (code) => !isEffect(code) || /^(Target|Man\((OutsideDest|isDead|ID)|Sp\(ChapterID)/.test(code),
    );
    const begin = rest.search(/[^`]*\[Char1\]/);
    const words = rest.slice(begin).replace(/^[^\u4e00-\u9fff[]*/, "");
    const at = / → | \+ |，?→ /.exec(words) ?? /，(?=\[He\])|，/.exec(words.replace(/`.*/, ""));
    if (!at) return void miss(i, "a find without an end");
    const ends = words
      .slice(at.index + at[0].length)
      .split("<br>")
      .map((end) => {
        const [, share, told, does = ""] = /^(?:(\d+): )?([^`]*)(?:`([^`]*)`)?/.exec(end.trim());
        return {
          weight: share && Number(share),
          told: told.trim(),
          does: does || codes.find((code) => !asks.includes(code)) || "",
        };
      });
    found.finds.push({
      ...known,
      weight,
      again: again ? Number(again) : undefined,
      if: asks.join("&&"),
      happens: words.slice(0, at.index).replace(/[，\s]+$/, ""),
      ends,
    });
  }
}

/** "if `…`: 一。 ¶ 二。", or one page a line below it. */
function readEnding(text) {
  const condition = /[Ii]f `([^`]*)`/.exec(text)?.[1] ?? /^`([^`]*)`:/.exec(text)?.[1] ?? "";
  const does = (/does `([^`]*)`/.exec(text)?.[1] ?? "").replace(
    /;?Sp\(GameOver=\d\);Stat\(GameOver\+1\)/,
    "",
  );
  const told = / → (.*)$/.exec(text)?.[1] ?? /(?:^|`: )([\u4e00-\u9fff“[].*)$/.exec(text)?.[1] ?? "";
  return { if: condition, does, pages: told ? told.split(/ ¶ |\\p/) : [] };
}

export const toldOf = (text) =>
  /^\(.*\)$/.test(text.trim())
    ? ""
    : text
        .trim()
        .replace(/ \((good|bad)\)$/, "")
        .split(" / ")
        .join("[or]");

/** What its head says, and whose answers it has. */
function finish(event, events, miss) {
  const { head } = event;
  const days = /(?:not again for|again after) (\d+)/.exec(head)?.[1];
  const weight = /weight (\d+)/.exec(head)?.[1];
  const isCalled = /called|comes (when|by)/.test(head);
  Object.assign(event, {
    if: quoted(head, "when", "if"),
    also: quoted(head, "at once", "also", "does"),
    weight: weight && Number(weight),
    again: days && Number(days),
    screen: /选择(?:De)?[Bb]uff|游戏-[\u4e00-\u9fff]+/.exec(head)?.[0] ?? "",
    isCalled,
    isPersonal: /one person|whoever is outside/.test(head),
    isLater: /second part/.test(head),
    isBad: /(^|· )bad\b/.test(head),
    text: event.quote.filter(Boolean).join("\\p"),
  });
  if (/for certain|everyDay|nobody is asked|every day|daily/.test(head))
    miss(event.line + 1, "its kind needs a hand");
  if (!event.sameAs) return;
  const at = events.indexOf(event);
  const model = event.sameAs === "above" ? events[at - 1] : events.find(({ id }) => id === event.sameAs);
  if (!model) return void miss(event.line, "whose answers?");
  event.model = model.model ?? model;
  event.model.isModel = true;
  if (!event.first) event.answers = [];
}
