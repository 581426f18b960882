/** Takes rule texts apart, as the game does, and names what it would misread. */
import type { Prefab } from "../../../content/scenes/prefab";
import { prefabs } from "../../../content/scenes/prefabs";
import { ParseFun } from "../../../src/rules/language/text";
import { Value } from "../../../src/rules/words";

/** Columns with rules. */
export const conditionColumns = [
  "Conditions",
  "ShowConditions",
  "ChooseMustShow",
  "DropConditions",
  "SellConditions",
];
export const effectColumns = ["Fun", "DayEndFun", "UnlockFun", "PreFun"];

/** What lies about the island does something, too: as if it stood in a table. */
export const things = Object.entries(prefabs as Record<string, Prefab>).flatMap(
  ([ID, { SceneItemComponent }]) => {
    const { con = "", clickTipCon = "", clickFun = "" } = SceneItemComponent ?? {};
    return SceneItemComponent ? [{ ID, Conditions: con, ShowConditions: clickTipCon, Fun: clickFun }] : [];
  },
);

/** One call of a text: `Man(Limei,Mood<3)`. */
export interface Part {
  name: string;
  argument: string;
  /** The comparison or change in it: "Mood", "<", "3". Without a sign only the key. */
  who: string;
  key: string;
  sign: string;
  value: string;
}

export const conditionsIn = (text: string) => text.split(/&&|\|\|/).filter(Boolean);
export const effectsIn = (text: string) => text.split(";").filter(Boolean);

const signs = { condition: /!=|==|>=|<=|[><=&]/, effect: /[+=@-]/ };

/** Of `Man`, each further test is a part of its own. */
export function partsOf(call: string, kind: keyof typeof signs): Part[] {
  const [name, argument] = ParseFun(call);
  const pieces = piecesOf(argument);
  const first = pieces[0] ?? "";
  const isNamed = pieces.length > 1 && !signs[kind].test(first);
  const who = isNamed ? first : "";
  const rest = isNamed ? pieces.slice(1) : pieces;
  return (rest.length > 0 ? rest : [""]).map((text) => {
    const found = signs[kind].exec(text);
    const at = found?.index ?? text.length;
    const sign = found?.[0] ?? "";
    return { name, argument, who, key: text.slice(0, at), sign, value: text.slice(at + sign.length) };
  });
}

/** Split at "," where no bracket is open. */
function piecesOf(text: string) {
  const pieces = [""];
  let depth = 0;
  for (const letter of text) {
    if ("([{".includes(letter)) depth++;
    if (")]}".includes(letter)) depth--;
    if (letter === "," && depth === 0) pieces.push("");
    else pieces[pieces.length - 1] += letter;
  }
  return text === "" ? [] : pieces;
}

/** What the value of a part reads: `${Sp(Day)}` is "Sp" and "Day". */
export const valuesIn = (text: string) =>
  [...text.matchAll(/\$\{([^{}]*)\}/g)].map(([, inner]) => {
    const [name, key] = ParseFun(inner);
    return { name, key, text: inner };
  });

/** Mistakes of form, which the game passes over in silence. */
export function misread(call: string) {
  const faults: string[] = [];
  if (/\s/.test(call)) faults.push(`"${call}" has a blank, which becomes part of the word beside it`);
  for (const [open, close] of ["()", "[]", "{}"])
    if (call.split(open).length !== call.split(close).length)
      faults.push(`"${call}": ${open}${close} don't match`);
  if (!call.includes("(")) faults.push(`"${call}" lacks its brackets`);
  if (/\$\{[^}]*\$\{/.test(call)) faults.push(`"${call}": a value can't stand within another one`);
  return faults;
}

/** Texts are read as numbers wherever they look like one, and nothing stands beside a value that is worked out. */
export function misreadValue({ value, argument }: Part) {
  const isWorkedOut = value.includes(Value.open) && !value.startsWith(Value.Random);
  return isWorkedOut && !/^\$\{[^}]*\}$/.test(value)
    ? [`"${argument}": only the value itself counts, not "${value}"`]
    : [];
}
