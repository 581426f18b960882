/** Answers conditions such as `Sp(Day>3)&&Bag(Can>0)`, and works out values such as `${Sp(Day)}` or `Random(1,4)`. */

import { GameLog } from "../../core/log/GameLog";
import { draw } from "../../core/random/draw";
import { chance } from "../run/now";
import { Value } from "../words";
import type { ConditionClass, ConditionWord, ValueReader } from "./ConditionClass";
import { ParseFun, remembered } from "./text";

export class ConditionMgr {
  static readonly ConditionClass = new Map<string, ConditionClass>();
  private static readers: readonly (readonly [name: string, read: ValueReader])[] = [];

  /** Takes all conditions that there are, in place of those it knew, and what can be read as a value. */
  static Register(words: readonly ConditionWord[]) {
    ConditionMgr.ConditionClass.clear();
    for (const [condition] of words) ConditionMgr.ConditionClass.set(condition.Name, condition);
    // They are looked for anywhere in a text: one that another one ends with comes after that.
    ConditionMgr.readers = words
      .flatMap(([{ Name }, read]) => (read ? [[Name, read] as const] : []))
      .sort(([a], [b]) => b.length - a.length);
  }

  /** "&&" and "||" bind equally: what stands further left is decided first. */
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

  /** False for a name that nobody knows. */
  static FunctionMatching(name: string, argument: string, target = "") {
    return ConditionMgr.ConditionClass.get(name)?.Matching(name, argument, target) ?? false;
  }

  /** A number, a text, or what a list or record in the text says. */
  static GetDynamicValue(text: string, target = ""): unknown {
    const constant = constantOf(text);
    if (constant) return constant.value;
    const value = ConditionMgr.workOut(text, target);
    if (ConditionMgr.isNumber(value)) return Number(value);
    return ConditionMgr.isJsonText(value) ? parsed(value) : value;
  }

  private static workOut(text: string, target: string): unknown {
    const worth = (part = "") => ConditionMgr.GetDynamicValue(part, target);

    if (text.startsWith(Value.Random)) {
      const [a, b] = boundsOf(text).map((bound) => Number(worth(bound)));
      const low = Math.min(a, b);
      return low + Math.floor((b - low) * chance());
    }

    if (text.startsWith(Value.WeightRand)) {
      const entries = entriesOf(text).map(([value, weight]) => ({
        value: worth(value),
        weight: Number(worth(weight)),
      }));
      const drawn = draw(entries, ({ weight }) => weight, chance) ?? entries[0];
      return drawn ? drawn.value : text;
    }

    const place = ConditionMgr.placeholderIn(text);
    return place ? place.read(place.key, target) : text;
  }

  /** Of several in one text only the first counts, and nothing around it. */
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

  /** Whether a value is well formed, without working it out. It says what isn't. */
  static CheckDynamicValue(text: string, mustBeNumber = false) {
    const fault = ConditionMgr.faultIn(text, mustBeNumber);
    if (fault) GameLog.Warn(`${fault}${text}`);
    return !fault;
  }

  private static faultIn(text: string, mustBeNumber: boolean) {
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
      const place = ConditionMgr.placeholderIn(text);
      if (!place) return "不认识这个动态值 | ";
      if (!place.key) return "动态值缺少参数 | ";
    }
    return mustBeNumber && !isNumber(text) ? "必须是数字 | " : null;
  }

  /** A plain decimal number, or its text; "-0" isn't one. */
  static isNumber(value: unknown) {
    return /^(?!-0+(\.0+)?$)-?\d+(\.\d+)?$/.test(
      typeof value === "number" || typeof value === "string" ? String(value) : "",
    );
  }

  static isJsonText(value: unknown): value is string {
    return typeof value === "string" && /^(\{.*\}|\[.*\])$/s.test(value);
  }
}

/** With "&&" or "||" between them. */
const atomsOf = remembered((text) => text.split(/(&&|\|\|)/));

/** Most values are plain numbers and words. Null for what must be worked out, and for lists, which nobody may share. */
const constantOf = remembered((text) => {
  const isWorkedOut = text.startsWith(Value.Random) || text.startsWith(Value.WeightRand);
  if (isWorkedOut || text.includes(Value.open) || ConditionMgr.isJsonText(text)) return null;
  return { value: ConditionMgr.isNumber(text) ? Number(text) : text };
});
const boundsOf = (text: string) => ParseFun(text)[1].split(",");

/** `WeightRand([Sun,60]|[Rain,40])` */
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
