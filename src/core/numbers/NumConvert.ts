/**
 * Writes numbers so that nobody changes them by hand: every digit has several signs, others among them mean nothing, and
 * two at the end must fit the rest. It hides nothing from somebody who reads this.
 */
import { GameLog } from "../log/GameLog";

/** All of it, and the signs below, is the format of the saves: with other values the old ones can't be read any more. */
const MODULUS = 61;
const RESIDUE = 29;
const ORDER_CHECK_WEIGHT = 60;
/** Neighbours differ, so that no two signs can change places. Never divisible by the modulus. */
const weightAt = (place: number) => (place % 60) + 1;

export class NumConvert {
  /** For each digit the signs that stand for it. */
  static readonly _NumConvertChar = [
    "4Crs",
    "pLkF",
    "Oc5z",
    "QyeG",
    "iIEB",
    "KYN8",
    "gHnP",
    "D3Ja",
    "um7U",
    "lfV1",
  ];
  static readonly _NumConvertSign = "wAdh9";
  static readonly _NumConvertPoint = "tRSob";
  static readonly _NumConvertFill = "62WTxjZqvX0M";
  /** All signs; the place of each is its value. The first ones also serve as check signs. */
  static readonly _NumConvertCharSet = "bJUo1QcS9fN0qiL5WuZveBwH3OAapgIrPxM2GC7j4myKERXThzVlFs6YDtndk8";

  private static __NumConvertCharSetDict: Map<string, number> | null = null;
  private static __NumConvertDict: Map<string, string> | null = null;

  /** Another text each time, and "" for 0. Throws for what has no plain decimal text, such as NaN or 1e21. */
  static Encode_Num(value: number) {
    if (value === 0) return "";
    const text = String(value);
    if (!/^-?\d+(\.\d+)?$/.test(text)) throw new Error(`${text} is no number that can be stored`);

    let place = Math.floor(Math.random() * 1000);
    const step = Math.floor(Math.random() * 50) + 50;
    const code: string[] = [];
    const add = (signs: string, at: number) => {
      code.splice(at, 0, signs[place % signs.length]);
      place += step;
    };
    for (const letter of text) add(NumConvert.signsFor(letter), code.length);
    for (let left = Math.max(text.length, 8); left > 0; left--)
      add(NumConvert.signsFor(""), place % code.length);

    code.push(NumConvert.checkSign(orderOf(code), ORDER_CHECK_WEIGHT));
    code.push(NumConvert.checkSign(sumOf(code), 1));
    return code.join("");
  }

  /** The number, or `standard` when the text is missing or somebody changed it. */
  static Decode_Num(text: string | null | undefined, standard = 0) {
    if (!text || text.length < 3) return standard;
    if (typeof text !== "string") {
      console.warn("存下的数字不是文字", text); // somebody has changed the save
      return standard;
    }
    const code = text.split("");
    const [orderSign] = code.slice(-2);
    const sum = sumOf(code);
    if (sum % MODULUS !== RESIDUE) {
      console.warn("总和校验失败", sum);
      return standard;
    }
    const body = code.slice(0, -2);
    if ((orderOf(body) + worthOf(orderSign) * ORDER_CHECK_WEIGHT) % MODULUS !== RESIDUE) {
      console.warn("顺序校验失败");
      return standard;
    }
    const number = Number.parseFloat(body.map((sign) => NumConvert._NumConvertDict.get(sign)).join(""));
    return Number.isNaN(number) ? standard : number;
  }

  /** The value of each sign. */
  static get _NumConvertSetDict() {
    NumConvert.__NumConvertCharSetDict ??= new Map(
      [...NumConvert._NumConvertCharSet].map((sign, value) => [sign, value]),
    );
    return NumConvert.__NumConvertCharSetDict;
  }
  /** What each sign stands for. */
  static get _NumConvertDict() {
    NumConvert.__NumConvertDict ??= new Map(
      ["0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "-", ".", ""].flatMap((meaning) =>
        [...NumConvert.signsFor(meaning)].map((sign) => [sign, meaning] as const),
      ),
    );
    return NumConvert.__NumConvertDict;
  }

  /** All that stand for a letter of a decimal text; those for "" are only there to fill. */
  private static signsFor(letter: string) {
    if (letter === "-") return NumConvert._NumConvertSign;
    if (letter === ".") return NumConvert._NumConvertPoint;
    return letter ? NumConvert._NumConvertChar[Number(letter)] : NumConvert._NumConvertFill;
  }

  /** The one that brings the sum to the residue. */
  private static checkSign(sum: number, weight: number) {
    let value = 0;
    while ((sum + value * weight) % MODULUS !== RESIDUE) value++;
    return NumConvert._NumConvertCharSet[value];
  }
}

/** The same, but of what can't be stored the old text stays: who reckons wrong must stop no day, and cost no player anything. */
export function encoded(value: number, old: string) {
  try {
    return NumConvert.Encode_Num(value);
  } catch (error) {
    GameLog.Warn("数字没有记下", error);
    return old;
  }
}

/** NaN for a sign that isn't ours: then no check is passed. */
const worthOf = (sign: string) => NumConvert._NumConvertSetDict.get(sign) ?? Number.NaN;
const sumOf = (code: string[]) => code.reduce((sum, sign) => sum + worthOf(sign), 0);
const orderOf = (code: string[]) => code.reduce((sum, sign, i) => sum + worthOf(sign) * weightAt(i), 0);
