/** Looks up every word that a call uses: items, survivors, events, texts, values. */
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
import { nearest } from "../nearest";
import { type All, eventTables } from "../tableFaults";
import type { Part } from "./parts";

/** All that a rule text can name. */
export function namesIn(all: All) {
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

export const known = (what: string, word: string, names: readonly string[]) =>
  names.includes(word) ? [] : [`there is no ${what} "${word}"${nearest(word, [...names])}`];

const isWorkedOut = (word: string) => word.includes(Value.open);

function thing(word: string, names: Names, others: readonly string[] = []) {
  if (isWorkedOut(word) || others.includes(word)) return [];
  return word.startsWith(Tag)
    ? known("tag", word.slice(Tag.length), names.tag)
    : known("item", word, names.item);
}
const people = Object.values(Who) as string[];
const somebody = (word: string, names: Names) =>
  word === "" || isWorkedOut(word) || people.includes(word) ? [] : known("survivor", word, names.hero);

/** These fields hold the id of a text. */
const textFields = /^(\w+Info|extraInfo\d)$/;

type Check = (part: Part, names: Names) => string[];
const itemCheck: Check = ({ who, key }, names) => [
  ...somebody(who, names),
  ...thing(key, names, [Count, CellCount, Clear, ...Object.keys(Equipment)]),
];
const eventCheck: Check = ({ argument }, names) => {
  const [first, second] = argument.split(",");
  const id = second === undefined || names.event.includes(first) ? first : second;
  return known("event", id, names.event);
};
const optionalText: Check = ({ argument }, names) =>
  argument && !isWorkedOut(argument) ? known("text", argument, names.text) : [];
const optionalItem: Check = ({ argument }, names) => (argument ? thing(argument.split(",")[0], names) : []);
const hero: Check = ({ argument }, names) => somebody(argument, names);

/** Whose words are free, such as those of `Sp`, isn't listed. */
const checks: Partial<Record<string, Check>> = {
  [Call.Man]({ who, key, sign, value }, names) {
    if (!sign && !who && names.hero.includes(key)) return []; // he is there
    if (`${key}${sign}` === SameId || `${key}${sign}` === OtherId) return somebody(value, names);
    const deeds: readonly string[] = Object.values(ManDeed);
    return [
      ...somebody(who, names),
      ...(deeds.includes(key) ? [] : known("quality", key, names.quality)),
      ...(textFields.test(key) && sign === "=" && value ? known("text", value, names.text) : []),
    ];
  },
  [Call.ManSp]: ({ who, key }, names) => [
    ...somebody(who, names),
    ...(key.startsWith(ManKey.Buff_) ? known("buff", key.slice(ManKey.Buff_.length), names.buff) : []),
  ],
  [Call.Bag]: itemCheck,
  [Call.Ware]: itemCheck,
  [Call.ManBag]: itemCheck,
  [Call.Spoils]: itemCheck,
  [Call.SafeBox]: itemCheck,
  [Call.SceneCollections]: itemCheck,
  [Call.Eat]: optionalItem,
  [Call.Burn]: optionalItem,
  [Call.AddEvent]: eventCheck,
  [Call.PriorAddEvent]: eventCheck,
  [Call.ImmediateEvent]: eventCheck,
  [Call.DelayEvent]: ({ argument }, names) => known("event", argument.split(",")[0], names.event),
  [Call.GoAdventure]: hero,
  [Call.AddStartMan]: hero,
  [Call.AddDailyStr]: optionalText,
  [Call.PriorAddDailyStr]: optionalText,
  [Call.Memo]: ({ sign, value }, names) => (sign === "=" && value ? known("text", value, names.text) : []),
  [Call.CustomEvent]: ({ argument }, names) => known("deed", argument, names.deed),
  [Call.CheckAchieve]: ({ argument }, names) => known("trigger", argument, names.trigger),
};

export function wrongNames(part: Part, kind: "condition" | "effect", names: Names) {
  const wrong = known(kind, part.name, names[kind]);
  return wrong.length > 0 ? wrong : (checks[part.name]?.(part, names) ?? []);
}

export const wrongValue = ({ name, text }: { name: string; text: string }, names: Names) =>
  name ? known("value", name, names.value) : [`\${${text}} lacks its brackets`];
