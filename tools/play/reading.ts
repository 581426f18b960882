/** Measures how often a player reads the same sentences. */
import { tables } from "../../src/rules/data";

/** The text without markup; pictures are replaced by their names. */
export const stripMarkup = (text: string) =>
  text
    .replace(/<img src='[^']*?(\w+)\.png'[^>]*>/g, " $1 ")
    .replace(/<[^>]*>|\[\/?(?:color|b)\b[^\]]*\]|\\[brz]\d?/g, "")
    .replaceAll("\\n", "\n")
    .replace(/^\\p/, "");

/** The sentence without names, amounts and the chosen answer, so that repetitions are found whomever they are about. */
function sentenceOf(line: string) {
  const names = tables()
    .hero.GetDatas()
    .map(({ Name }) => Name);
  return stripMarkup(line.replace(/<img[^>]*>/g, ""))
    .split(" → ")[0]
    .replace(/(获得|失去|带回|带走)?\s*x\d+\s*/g, "")
    .replace(new RegExp(names.join("|"), "g"), "某人")
    .replace("[SupplyPackProgress]", "")
    .replace(/[他她]/g, "他")
    .replace(/[\d\s]+/g, "");
}
export const sentencesIn = (texts: readonly string[]) =>
  texts.map(sentenceOf).filter((text) => text.length > 4);

/** A sentence counts as repeated when it was read at least this many times. */
const MIN_REPEATS = 5;
/** Share of the sentences that were read that often. */
export function repeatedShareOf(sentences: readonly string[]) {
  const times = new Map<string, number>();
  for (const sentence of sentences) times.set(sentence, (times.get(sentence) ?? 0) + 1);
  return (
    sentences.filter((sentence) => (times.get(sentence) ?? 0) >= MIN_REPEATS).length /
    Math.max(1, sentences.length)
  );
}
