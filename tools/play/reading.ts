/** What a player reads: how much of it he knows by heart, and what stands below a farewell. */
import { tables } from "../../src/rules/data";

/** A text without its markup; a picture is told by its name. */
export const plain = (text: string) =>
  text
    .replace(/<img src='[^']*?(\w+)\.png'[^>]*>/g, " $1 ")
    .replace(/<[^>]*>|\[\/?(?:color|b)\b[^\]]*\]|\\[brz]\d?/g, "")
    .replaceAll("\\n", "\n")
    .replace(/^\\p/, "");

/** The words alone: whoever they speak of, and whatever was won by it. */
function sentenceOf(line: string) {
  const names = tables()
    .hero.GetDatas()
    .map(({ Name }) => Name);
  return plain(line.replace(/<img[^>]*>/g, ""))
    .split(" → ")[0]
    .replace(/(获得|失去|带回|带走)?\s*x\d+\s*/g, "")
    .replace(new RegExp(names.join("|"), "g"), "某人")
    .replace("[SupplyPackProgress]", "")
    .replace(/[他她]/g, "他")
    .replace(/[\d\s]+/g, "");
}
export const sentencesIn = (told: readonly string[]) =>
  told.map(sentenceOf).filter((text) => text.length > 4);

/** So often somebody has read what he is tired of. */
const WORN = 5;
/** Of all that was read: the share of sentences that were read that often. */
export function wornShare(sentences: readonly string[]) {
  const times = new Map<string, number>();
  for (const sentence of sentences) times.set(sentence, (times.get(sentence) ?? 0) + 1);
  return (
    sentences.filter((sentence) => (times.get(sentence) ?? 0) >= WORN).length / Math.max(1, sentences.length)
  );
}

const FAREWELL = "昨天夜里走了";
/** What may stand below a farewell: the sky and who is back, in plain words, and that somebody else keeps the diary. */
const PLAIN = /^(?:Sky_Quiet_|Quiet_|Away_)/;
const newHand = "日记换了人写";
const anyWords = (text: string) =>
  text
    .split(/\[\w+\]|某处|第几天/)
    .map((part) => part.replace(/[\\^$.*+?()[\]{}|]/g, "\\$&"))
    .join(".*");
/** Null on mornings without one; else whether there is anything but that. */
export function jokesAtFarewell(page: readonly string[]) {
  if (!page.some((line) => line.includes(FAREWELL))) return null;
  const plainLines = tables()
    .infoStr.GetDatas()
    .filter(({ ID }) => PLAIN.test(ID))
    .map(({ Info }) => anyWords(Info));
  const isPlain = new RegExp(`^(?:${plainLines.join("|")})$`);
  return page
    .flatMap((line) =>
      plain(line.replace(/<img[^>]*>/g, "").replace(/\[SupplyPackProgress\]/g, ""))
        .replace(/(获得|失去|带回|带走)x\d+\s*/g, "")
        .split(/\n·?/)
        .map((words) => words.trim()),
    )
    .some(
      (line) =>
        line !== "" &&
        !/^第\d+天$/.test(line) &&
        !line.includes(FAREWELL) &&
        !line.startsWith(newHand) &&
        !isPlain.test(line),
    );
}
