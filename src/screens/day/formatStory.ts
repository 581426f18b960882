/** Formats a text of the story: one sentence a line, and the names of survivors in colour. */
import { tables } from "../../rules/data";

const NAME_COLOUR = "#ab2f17";
const EVENT_CHARACTERS_PER_LINE = 22;

const sentenceEnd = /([。？！][”』」]?)(?=[^”』」\n])/g;

/** Characters that a cut after this mark may be further from the middle than another cut; lists are rather kept together. */
const cutBonuses: Partial<Record<string, number>> = { "：": 4, "；": 4, "、": -4 };
/** Splits a sentence that is too long for one line, after the punctuation mark next to its middle. */
function splitSentence(sentence: string, maxCharacters: number) {
  if (sentence.length <= maxCharacters) return sentence;
  const cuts = [...sentence.matchAll(/[，：；、]“?/g)]
    .map(({ index, 0: mark }) => index + (mark.endsWith("“") ? 1 : mark.length))
    .filter((cut) => cut <= maxCharacters && sentence.length - cut <= maxCharacters);
  const penalty = (cut: number) => Math.abs(cut - sentence.length / 2) - (cutBonuses[sentence[cut - 1]] ?? 0);
  const [best] = cuts.sort((a, b) => penalty(a) - penalty(b));
  return best ? `${sentence.slice(0, best)}\n${sentence.slice(best)}` : sentence;
}

/** Joins short lines, for texts with more lines than there is room for. */
function joinShortLines(lines: string[], maxCharacters: number) {
  const joined = [""];
  for (const line of lines) {
    const last = joined.length - 1;
    if (joined[last].length + line.length <= maxCharacters) joined[last] += line;
    else joined.push(line);
  }
  return joined;
}

/** `maxCharacters`: characters in a line; `maxLines`: lines that there is room for. */
export function formatStory(
  text: string,
  maxCharacters = EVENT_CHARACTERS_PER_LINE,
  maxLines = Number.POSITIVE_INFINITY,
) {
  const sentences = text.replaceAll("\\n", "\n").replace(sentenceEnd, "$1\n").split("\n");
  const lines = sentences.flatMap((sentence) => splitSentence(sentence, maxCharacters).split("\n"));
  const names = tables()
    .hero.GetDatas()
    .map(({ Name }) => Name);
  return (lines.length > maxLines ? joinShortLines(lines, maxCharacters) : lines)
    .join("\n")
    .replace(new RegExp(names.join("|"), "g"), `[color=${NAME_COLOUR}]$&[/color]`);
}
