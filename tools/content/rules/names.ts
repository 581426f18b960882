/** Checks the names in rule texts: items, survivors, events, texts, values. */
import { conditions } from "../../../src/rules/conditions/registered";
import { effects } from "../../../src/rules/effects/registered";
import type { ConditionWord } from "../../../src/rules/language/ConditionClass";
import { UnitComponent } from "../../../src/rules/state/UnitComponent";
import {
  AchieveTrigger,
  Buff,
  Call,
  CellCount,
  Clear,
  Count,
  CustomEvent,
  Equipment,
  ManDeed,
  ManKey,
  OtherId,
  SameId,
  Tag,
  Value,
  Who,
} from "../../../src/rules/words";
import { didYouMean } from "../didYouMean";
import { type AllTables, eventTables } from "../tableFaults";
import type { Part } from "./parseRules";

/** All names that a rule text can use, by kind. */
export function namesIn(all: AllTables) {
  const ids = (rows: readonly { ID: string }[]) => rows.map(({ ID }) => ID);
  return {
    item: ids(all.ItemData),
    tag: [...new Set(all.ItemData.flatMap(({ Tags }) => Tags))],
    hero: ids(all.HeroData),
    event: eventTables.flatMap((table) =>
      all[table].filter(({ ChoiceID }) => ChoiceID === "").map(({ ID }) => ID),
    ),
    text: [...new Set(ids(all.InfoStrData))],
    buff: [...ids(all.BuffData), ...Object.values(Buff)],
    quality: [
      ...Object.keys(new UnitComponent()),
      "Defence",
      "MoodRatio",
      "FullRatio",
      "WaterRatio",
      "Attack",
      "DIG",
    ],
    condition: conditions.map(([{ Name }]) => Name as string),
    effect: effects.map(({ FunName }) => FunName as string),
    value: conditions.flatMap(([{ Name }, read]: ConditionWord) => (read ? [Name] : [])),
    deed: Object.values(CustomEvent) as string[],
    trigger: Object.values(AchieveTrigger) as string[],
  };
}
export type Names = ReturnType<typeof namesIn>;

export const checkKnown = (kind: string, word: string, names: readonly string[]) =>
  names.includes(word) ? [] : [`there is no ${kind} "${word}"${didYouMean(word, [...names])}`];

const isComputed = (word: string) => word.includes(Value.open);

function checkItem(word: string, names: Names, others: readonly string[] = []) {
  if (isComputed(word) || others.includes(word)) return [];
  return word.startsWith(Tag)
    ? checkKnown("tag", word.slice(Tag.length), names.tag)
    : checkKnown("item", word, names.item);
}
const people = Object.values(Who) as string[];
const checkSurvivor = (word: string, names: Names) =>
  word === "" || isComputed(word) || people.includes(word) ? [] : checkKnown("survivor", word, names.hero);

/** Fields of a survivor that hold the id of a text. */
const textFields = /^(\w+Info|extraInfo\d)$/;

type Check = (part: Part, names: Names) => string[];
const itemCheck: Check = ({ who, key }, names) => [
  ...checkSurvivor(who, names),
  ...checkItem(key, names, [Count, CellCount, Clear, ...Object.keys(Equipment)]),
];
const eventCheck: Check = ({ argument }, names) => {
  const [first, second] = argument.split(",");
  const id = second === undefined || names.event.includes(first) ? first : second;
  return checkKnown("event", id, names.event);
};
const optionalTextCheck: Check = ({ argument }, names) =>
  argument && !isComputed(argument) ? checkKnown("text", argument, names.text) : [];
const optionalItemCheck: Check = ({ argument }, names) =>
  argument ? checkItem(argument.split(",")[0], names) : [];
const survivorCheck: Check = ({ argument }, names) => checkSurvivor(argument, names);

/** Checks by call. Calls with free names, such as `Sp`, need none. */
const checks: Partial<Record<string, Check>> = {
  [Call.Man]({ who, key, sign, value }, names) {
    if (!sign && !who && names.hero.includes(key)) return []; // a survivor's name alone asks whether he is there
    if (`${key}${sign}` === SameId || `${key}${sign}` === OtherId) return checkSurvivor(value, names);
    const deeds: readonly string[] = Object.values(ManDeed);
    return [
      ...checkSurvivor(who, names),
      ...(deeds.includes(key) ? [] : checkKnown("quality", key, names.quality)),
      ...(textFields.test(key) && sign === "=" && value ? checkKnown("text", value, names.text) : []),
    ];
  },
  [Call.ManSp]: ({ who, key }, names) => [
    ...checkSurvivor(who, names),
    ...(key.startsWith(ManKey.Buff_) ? checkKnown("buff", key.slice(ManKey.Buff_.length), names.buff) : []),
  ],
  [Call.Bag]: itemCheck,
  [Call.Ware]: itemCheck,
  [Call.ManBag]: itemCheck,
  [Call.Spoils]: itemCheck,
  [Call.SafeBox]: itemCheck,
  [Call.SceneCollections]: itemCheck,
  [Call.Eat]: optionalItemCheck,
  [Call.Burn]: optionalItemCheck,
  [Call.AddEvent]: eventCheck,
  [Call.PriorAddEvent]: eventCheck,
  [Call.ImmediateEvent]: eventCheck,
  [Call.DelayEvent]: ({ argument }, names) => checkKnown("event", argument.split(",")[0], names.event),
  [Call.GoAdventure]: survivorCheck,
  [Call.AddStartMan]: survivorCheck,
  [Call.AddDailyStr]: optionalTextCheck,
  [Call.PriorAddDailyStr]: optionalTextCheck,
  [Call.Memo]: ({ sign, value }, names) =>
    sign === "=" && value ? checkKnown("text", value, names.text) : [],
  [Call.CustomEvent]: ({ argument }, names) => checkKnown("deed", argument, names.deed),
  [Call.CheckAchieve]: ({ argument }, names) => checkKnown("trigger", argument, names.trigger),
};

export function nameFaults(part: Part, kind: "condition" | "effect", names: Names) {
  const wrong = checkKnown(kind, part.name, names[kind]);
  return wrong.length > 0 ? wrong : (checks[part.name]?.(part, names) ?? []);
}

export const valueFaults = ({ name, text }: { name: string; text: string }, names: Names) =>
  name ? checkKnown("value", name, names.value) : [`\${${text}} lacks its brackets`];
