/** A text as it is read best: one sentence a line, the joke at the end, and people in their colour. */
import { tables } from "../../rules/data";

const NAME = "#ab2f17";
/** Letters that a line of an event holds. */
const LINE = 22;

const end = /([。？！][”』」]?)(?=[^”』」\n])/g;

/** So many letters further from the middle a sentence is still cut there; a list is rather kept together. */
const rests: Partial<Record<string, number>> = { "：": 4, "；": 4, "、": -4 };
/** A sentence that is too long for one line goes on after the mark that is next to its middle. */
function inTwo(sentence: string, most: number) {
  if (sentence.length <= most) return sentence;
  const cuts = [...sentence.matchAll(/[，：；、]“?/g)]
    .map(({ index, 0: mark }) => index + (mark.endsWith("“") ? 1 : mark.length))
    .filter((cut) => cut <= most && sentence.length - cut <= most);
  const far = (cut: number) => Math.abs(cut - sentence.length / 2) - (rests[sentence[cut - 1]] ?? 0);
  const [best] = cuts.sort((a, b) => far(a) - far(b));
  return best ? `${sentence.slice(0, best)}\n${sentence.slice(best)}` : sentence;
}

/** Where there is no room for so many lines, short ones share one. */
function shared(lines: string[], most: number) {
  const told = [""];
  for (const line of lines) {
    const last = told.length - 1;
    if (told[last].length + line.length <= most) told[last] += line;
    else told.push(line);
  }
  return told;
}

/** `most`: letters of a line; `room`: lines there. */
export function readable(text: string, most = LINE, room = Number.POSITIVE_INFINITY) {
  const sentences = text.replaceAll("\\n", "\n").replace(end, "$1\n").split("\n");
  const lines = sentences.flatMap((sentence) => inTwo(sentence, most).split("\n"));
  const names = tables()
    .hero.GetDatas()
    .map(({ Name }) => Name);
  return (lines.length > room ? shared(lines, most) : lines)
    .join("\n")
    .replace(new RegExp(names.join("|"), "g"), `[color=${NAME}]$&[/color]`);
}
