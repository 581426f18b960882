/**
 * Encodes numbers so that players can't edit them in a save by hand: each digit is written as one of several signs,
 * meaningless signs stand in between, and two check signs follow at the end. This is no encryption: anybody who reads
 * this code can decode them.
 */
import { GameLog } from "../log/GameLog";

/**
 * Parameters of the check signs. Like the tables of signs below, they are the format of the saves: when they change,
 * existing saves can't be read any more.
 */
const MODULUS = 61;
const RESIDUE = 29;
const ORDER_CHECK_WEIGHT = 60;
/**
 * Weight of a position. Neighbouring weights differ, so that swapped signs are detected, and none is divisible by the
 * modulus.
 */
const positionWeight = (position: number) => (position % 60) + 1;

export class NumConvert {
  /** Signs for each digit from 0 to 9. */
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
  /** Signs for "-". */
  static readonly _NumConvertSign = "wAdh9";
  /** Signs for ".". */
  static readonly _NumConvertPoint = "tRSob";
  /** Signs without a meaning. */
  static readonly _NumConvertFill = "62WTxjZqvX0M";
  /** All signs; the value of a sign is its position. The first 61 are also used as check signs. */
  static readonly _NumConvertCharSet = "bJUo1QcS9fN0qiL5WuZveBwH3OAapgIrPxM2GC7j4myKERXThzVlFs6YDtndk8";

  private static __NumConvertCharSetDict: Map<string, number> | null = null;
  private static __NumConvertDict: Map<string, string> | null = null;

  /**
   * Encodes a number; the result differs each time, and is "" for 0. Throws for numbers without a plain decimal text,
   * such as NaN or 1e21.
   */
  static Encode_Num(value: number) {
    if (value === 0) return "";
    const text = String(value);
    if (!/^-?\d+(\.\d+)?$/.test(text)) throw new Error(`${text} is no number that can be stored`);

    let position = Math.floor(Math.random() * 1000);
    const step = Math.floor(Math.random() * 50) + 50;
    const code: string[] = [];
    const add = (signs: string, at: number) => {
      code.splice(at, 0, signs[position % signs.length]);
      position += step;
    };
    for (const letter of text) add(NumConvert.signsFor(letter), code.length);
    for (let left = Math.max(text.length, 8); left > 0; left--)
      add(NumConvert.signsFor(""), position % code.length);

    code.push(NumConvert.checkSign(weightedSignSum(code), ORDER_CHECK_WEIGHT));
    code.push(NumConvert.checkSign(signSum(code), 1));
    return code.join("");
  }

  /** Decodes a number. Returns `standard` when the text is missing or was changed. */
  static Decode_Num(text: string | null | undefined, standard = 0) {
    if (!text || text.length < 3) return standard;
    if (typeof text !== "string") {
      console.warn("存下的数字不是文字", text); // the save was edited
      return standard;
    }
    const code = text.split("");
    const [orderSign] = code.slice(-2);
    const sum = signSum(code);
    if (sum % MODULUS !== RESIDUE) {
      console.warn("总和校验失败", sum);
      return standard;
    }
    const body = code.slice(0, -2);
    if ((weightedSignSum(body) + signValue(orderSign) * ORDER_CHECK_WEIGHT) % MODULUS !== RESIDUE) {
      console.warn("顺序校验失败");
      return standard;
    }
    const number = Number.parseFloat(body.map((sign) => NumConvert._NumConvertDict.get(sign)).join(""));
    return Number.isNaN(number) ? standard : number;
  }

  /** Value of each sign. */
  static get _NumConvertSetDict() {
    NumConvert.__NumConvertCharSetDict ??= new Map(
      [...NumConvert._NumConvertCharSet].map((sign, value) => [sign, value]),
    );
    return NumConvert.__NumConvertCharSetDict;
  }
  /** Character that each sign stands for; "" for signs without a meaning. */
  static get _NumConvertDict() {
    NumConvert.__NumConvertDict ??= new Map(
      ["0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "-", ".", ""].flatMap((meaning) =>
        [...NumConvert.signsFor(meaning)].map((sign) => [sign, meaning] as const),
      ),
    );
    return NumConvert.__NumConvertDict;
  }

  /** Signs that stand for a character of a decimal text; for "" the signs without a meaning. */
  private static signsFor(letter: string) {
    if (letter === "-") return NumConvert._NumConvertSign;
    if (letter === ".") return NumConvert._NumConvertPoint;
    return letter ? NumConvert._NumConvertChar[Number(letter)] : NumConvert._NumConvertFill;
  }

  /** Check sign that brings the sum to the required residue. */
  private static checkSign(sum: number, weight: number) {
    let value = 0;
    while ((sum + value * weight) % MODULUS !== RESIDUE) value++;
    return NumConvert._NumConvertCharSet[value];
  }
}

/**
 * Encodes a number that is to be saved. If it can't be encoded, logs that and returns the old text: an arithmetic error
 * must not stop the game, or cost the player anything.
 */
export function encodeOrKeep(value: number, oldText: string) {
  try {
    return NumConvert.Encode_Num(value);
  } catch (error) {
    GameLog.Warn("数字没有记下", error);
    return oldText;
  }
}

/** Value of a sign; NaN for an unknown sign, so that no check succeeds. */
const signValue = (sign: string) => NumConvert._NumConvertSetDict.get(sign) ?? Number.NaN;
const signSum = (code: string[]) => code.reduce((sum, sign) => sum + signValue(sign), 0);
const weightedSignSum = (code: string[]) =>
  code.reduce((sum, sign, i) => sum + signValue(sign) * positionWeight(i), 0);
