// Reads an answer: "**label** · hint · Icon · if `…`, else closed: … · `effects` → what the diary tells".
const known = /^(?:icon )?([A-Z]\w*)(?=$| )/;

/** At " · ", but not inside of code. */
export function tokensOf(text) {
  return text.split(/ · (?=(?:[^`]*`[^`]*`)*[^`]*$)/).map((token) => token.trim());
}

const told = (text) => {
  const [, words, tone] = /^(.*?)(?: \((good|bad)\))?$/.exec(text.trim());
  return { told: /^\(.*\)$/.test(words) ? "" : words.split(" / ").join("[or]"), tone };
};

/** "60: `…` → … / 40: `…` → …", or one without a weight. */
export function outcomesOf(text) {
  const weighted = [
    ...text.matchAll(/(?:weight )?(\d+)%?: (?:`([^`]*)`)? ?→ (.*?)(?= \/ (?:weight )?\d+%?: |$)/g),
  ];
  if (weighted.length > 0)
    return weighted.map(([, weight, does = "", words]) => ({ weight: Number(weight), does, ...told(words) }));
  const at = text.indexOf("→");
  if (at < 0) return [];
  const before = [...text.slice(0, at).matchAll(/`([^`]*)`/g)].at(-1)?.[1];
  // Some books have the effects behind what is told.
  const after = /^(.*?) `([^`]*)`$/.exec(text.slice(at + 1).trim());
  return [
    {
      does: before ?? after?.[2] ?? "",
      ...told(before === undefined && after ? after[1] : text.slice(at + 1)),
    },
  ];
}

/** Null when it isn't one. Without a button only for what nobody chooses. */
export function readAnswer(text, isOutcome = false) {
  const first = /^\*\*([^*]+)\*\*(?: [([]([A-Z]\w*)[)\]])?(?: · )?/.exec(text);
  const answer = {
    label: first?.[1] ?? "",
    icon: first?.[2],
    hint: "",
    if: "",
    closed: undefined,
    outcomes: [],
  };
  const rest = first ? text.slice(first[0].length) : text.replace(/^outcome · /, "");
  const weights = rest.search(/(?:^|· )(?:weight )?\d+%?: /);
  const arrow = rest.indexOf(" → ");
  const end = weights >= 0 ? weights : arrow;
  if (end < 0 && !first && !isOutcome) return null;

  const putOff = /\*put off\* `(\w+)`/.exec(rest);
  const head = end < 0 ? rest : rest.slice(0, end);
  for (const token of tokensOf(head)) {
    const condition = /(?:if|when|only|needs) (?:if )?`([^`]*)`/.exec(token);
    if (condition) {
      answer.if = condition[1];
      const closed = /else (?:closed: )?([^)]*)\)?$/.exec(token)?.[1];
      if (closed && closed !== "hidden") answer.closed = closed;
    }
    if (token.startsWith("closed: ")) answer.closed = token.slice("closed: ".length);
    const icon = known.exec(token);
    if (icon && !token.startsWith("`")) answer.icon = icon[1];
    else if (/^[\u4e00-\u9fff]/.test(token)) answer.hint = token;
  }
  answer.outcomes = outcomesOf(weights >= 0 ? rest.slice(weights).replace(/^· /, "") : lastPart(rest, arrow));
  if (putOff) answer.putOff = putOff[1];
  if (answer.if && answer.outcomes.length === 1 && answer.outcomes[0].does === answer.if)
    answer.outcomes[0].does = "";
  return answer;
}

/** The effects are the last code before the arrow; a condition before them isn't. */
function lastPart(rest, arrow) {
  if (arrow < 0) return "";
  const tokens = tokensOf(rest.slice(0, arrow));
  const effects = tokens.findLast((token) => /^`[^`]*`$/.test(token)) ?? "";
  return `${effects}${rest.slice(arrow)}`;
}
