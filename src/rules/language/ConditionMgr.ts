/** Evaluates conditions such as `Sp(Day>3)&&Bag(Can>0)`, and values such as `${Sp(Day)}` or `Random(1,4)`. */
import { GameLog } from "../../core/log/GameLog";
import { drawWeighted } from "../../core/random/drawWeighted";
import { nextRandom } from "../run/now";
import { Value } from "../words";
import type { ConditionClass, ConditionWord, ValueReader } from "./ConditionClass";
import { memoize, ParseFun } from "./text";

export class ConditionMgr {
  static readonly ConditionClass = new Map<string, ConditionClass>();
  private static readers: readonly (readonly [name: string, read: ValueReader])[] = [];

  /** Replaces all known conditions, and the functions that read their values. */
  static Register(words: readonly ConditionWord[]) {
    ConditionMgr.ConditionClass.clear();
    for (const [condition] of words) ConditionMgr.ConditionClass.set(condition.Name, condition);
    // Names are searched anywhere in a text, so a name must come before those that it ends with.
    ConditionMgr.readers = words
      .flatMap(([{ Name }, read]) => (read ? [[Name, read] as const] : []))
      .sort(([a], [b]) => b.length - a.length);
  }

  /** "&&" and "||" have the same precedence, and are evaluated from left to right. */
  static IsOK(text: string, target = "") {
    if (text === "" || text === "1") return true;
    const parts = atomsOf(text);
    let holds = ConditionMgr.FetchOne(parts[0], target);
    for (let i = 1; i < parts.length; i += 2)
      if (holds === (parts[i] === "&&")) holds = ConditionMgr.FetchOne(parts[i + 1], target);
    return holds;
  }

  static FetchOne(atom: string, target = "") {
    const [name, argument] = ParseFun(atom);
    return ConditionMgr.FunctionMatching(name, argument, target);
  }

  /** False for an unknown name. */
  static FunctionMatching(name: string, argument: string, target = "") {
    return ConditionMgr.ConditionClass.get(name)?.Matching(name, argument, target) ?? false;
  }

  /** Evaluates a text to a number or a text, or to the list or record that it contains as JSON. */
  static GetDynamicValue(text: string, target = ""): unknown {
    const constant = constantOf(text);
    if (constant) return constant.value;
    const value = ConditionMgr.evaluate(text, target);
    if (ConditionMgr.isNumber(value)) return Number(value);
    return ConditionMgr.isJsonText(value) ? parsed(value) : value;
  }

  private static evaluate(text: string, target: string): unknown {
    const valueOfPart = (part = "") => ConditionMgr.GetDynamicValue(part, target);

    if (text.startsWith(Value.Random)) {
      const [a, b] = boundsOf(text).map((bound) => Number(valueOfPart(bound)));
      const low = Math.min(a, b);
      return low + Math.floor((b - low) * nextRandom());
    }

    if (text.startsWith(Value.WeightRand)) {
      const entries = entriesOf(text).map(([value, weight]) => ({
        value: valueOfPart(value),
        weight: Number(valueOfPart(weight)),
      }));
      const drawn = drawWeighted(entries, ({ weight }) => weight, nextRandom) ?? entries[0];
      return drawn ? drawn.value : text;
    }

    const placeholder = ConditionMgr.placeholderIn(text);
    return placeholder ? placeholder.read(placeholder.key, target) : text;
  }

  /** The first placeholder of a text. Others, and the text around it, are ignored. */
  private static placeholderIn(text: string) {
    const start = text.indexOf(Value.open);
    if (start < 0) return null;
    const [inner] = text.slice(start + Value.open.length).split(Value.close);
    for (const [name, read] of ConditionMgr.readers) {
      const [, after] = inner.split(`${name}(`);
      if (after !== undefined) return { read, key: after.split(")")[0] };
    }
    return null;
  }

  /** Checks whether a value is well formed, without evaluating it. Problems are logged. */
  static CheckDynamicValue(text: string, mustBeNumber = false) {
    const fault = ConditionMgr.findFault(text, mustBeNumber);
    if (fault) GameLog.Warn(`${fault}${text}`);
    return !fault;
  }

  private static findFault(text: string, mustBeNumber: boolean) {
    const { isNumber } = ConditionMgr;
    if (text.startsWith(Value.Random)) {
      const [a, b] = boundsOf(text);
      return isNumber(a) && isNumber(b) ? null : "Random 的两端必须是数字 | ";
    }
    if (text.startsWith(Value.WeightRand)) {
      const entries = entriesOf(text);
      if (entries.some(({ length }) => length !== 2)) return "WeightRand 格式错误";
      return entries.every(([, weight]) => isNumber(weight)) ? null : "WeightRand 的权重必须是数字 | ";
    }
    if (text.includes(Value.open)) {
      const placeholder = ConditionMgr.placeholderIn(text);
      if (!placeholder) return "不认识这个动态值 | ";
      if (!placeholder.key) return "动态值缺少参数 | ";
    }
    return mustBeNumber && !isNumber(text) ? "必须是数字 | " : null;
  }

  /** Whether the value is a plain decimal number, or the text of one; "-0" isn't. */
  static isNumber(value: unknown) {
    return /^(?!-0+(\.0+)?$)-?\d+(\.\d+)?$/.test(
      typeof value === "number" || typeof value === "string" ? String(value) : "",
    );
  }

  static isJsonText(value: unknown): value is string {
    return typeof value === "string" && /^(\{[\s\S]*\}|\[[\s\S]*\])$/.test(value);
  }
}

/** Splits a text into its conditions, with "&&" or "||" between them. */
const atomsOf = memoize((text) => text.split(/(&&|\|\|)/));

/**
 * The value of a text that is a plain number or word, as most are. Null if it must be evaluated, and for lists, since
 * each caller needs a copy of his own.
 */
const constantOf = memoize((text) => {
  const isRandom = text.startsWith(Value.Random) || text.startsWith(Value.WeightRand);
  if (isRandom || text.includes(Value.open) || ConditionMgr.isJsonText(text)) return null;
  return { value: ConditionMgr.isNumber(text) ? Number(text) : text };
});
const boundsOf = (text: string) => ParseFun(text)[1].split(",");

/** Entries of a text such as `WeightRand([Sun,60]|[Rain,40])`. */
const entriesOf = (text: string) =>
  ParseFun(text)[1]
    .split(Value.nextEntry)
    .map((entry) => entry.replace(/[[\]]/g, "").split(","));

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
