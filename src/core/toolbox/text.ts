/** Helpers for texts: templates, colours, numbers in words, searching and replacing. */
import { GameLog } from "../log/GameLog";

/** Replaces the placeholders [F1], [F2] and so on by the values. */
export const Text_F1F2 = (template: string, ...values: unknown[]) =>
  values.reduce<string>((text, value, i) => text.split(`[F${i + 1}]`).join(String(value)), template);

/** Colours a text for fields that support markup; `colour` is a code such as "#00ffe4". */
export const TextB_StrColor = (text: string, colour: string) => `[color=${colour}]${text}[/color]`;

export const Text_Cut = (text: string, max = 6) => (text.length > max ? `${text.slice(0, max)}…` : text);

const digits = "零一二三四五六七八九";
/** Writes a whole number below 100 in Chinese: 24 becomes 二十四. */
export function Text_Number(number: number) {
  const [tens, ones] = [Math.floor(number / 10), number % 10];
  const ten = tens ? `${tens > 1 ? digits[tens] : ""}十` : "";
  return ten + (ones || !tens ? digits[ones] : "");
}
/** Writes a number in Chinese as it is read before a counted noun, where 2 is 两 instead of 二. */
export const Text_Count = (number: number) => (number === 2 ? "两" : Text_Number(number));

/** Sets one value in a text such as "a=1;b=2": with "b", "=", 3 and ";" it becomes "a=1;b=3". */
export function Text_SetKeyValue(
  text: string,
  key: string,
  pairSep: string,
  value: unknown,
  entrySep: string,
) {
  return text
    .split(entrySep)
    .map((entry) => (entry.includes(key + pairSep) ? entry.split(pairSep)[0] + pairSep + value : entry))
    .join(entrySep);
}

/** All parts of the text from an opening mark to the next closing mark, including the marks. */
export function Text_GetBetween(text: string, open: string, close: string) {
  const found: string[] = [];
  let start = text.indexOf(open);
  while (start >= 0) {
    const end = text.indexOf(close, start + open.length);
    if (end < 0) break;
    found.push(text.slice(start, end + close.length));
    start = text.indexOf(open, end + close.length);
  }
  GameLog.WeakLog(found);
  return found;
}

/** Replaces the first occurrence only. */
export const StringReplace = (text: string, pattern: string, replacement: string) =>
  text.replace(pattern, () => replacement);

/** Whether the text contains a Latin letter. */
export const Text_HasLetter = (text: string) => /[a-z]/i.test(text);
