/**
 * Types that check rule texts while they are written: the compiler underlines a misspelt function, item, survivor or
 * attribute, and names it. tools/content/check.ts checks everything else.
 */
import type { PrefabName } from "../../src/ecs/prefabs/PrefabName";
import type { conditions } from "../../src/rules/conditions/registered";
import type { effects } from "../../src/rules/effects/registered";
import type { UnitComponent } from "../../src/rules/state/UnitComponent";
import type { ManDeed, Who } from "../../src/rules/words";
import type { ItemId } from "../tables/ItemData";

type Words<All> = All[keyof All];
export type HeroId = PrefabName extends infer Name ? (Name extends `Unit_${infer Id}` ? Id : never) : never;

type ConditionName = (typeof conditions)[number][0]["Name"];
type EffectName = (typeof effects)[number]["FunName"];

/** The part of a text before the first occurrence of a sign. */
type Cut<Text extends string, Sign extends string> = Text extends `${infer Before}${Sign}${string}`
  ? Before
  : Text;
type Key<Text extends string> = Cut<
  Cut<Cut<Cut<Cut<Cut<Cut<Cut<Text, "!">, "=">, "<">, ">">, "+">, "-">, "@">,
  "&"
>;

type ItemFault<Word extends string> = Word extends ItemId | `Tag_${string}` | "Count" | "CellCount" | "Clear"
  ? never
  : `there is no item ${Word}`;
type HeroFault<Word extends string> = string extends Word
  ? never
  : Word extends HeroId | Words<typeof Who>
    ? never
    : `there is nobody called ${Word}`;
type QualityFault<Word extends string> = Word extends keyof UnitComponent | "ID" | Words<typeof ManDeed>
  ? never
  : `nobody has ${Word}`;
/** Checks a list such as "Mood+1,Energy-2". */
type QualitiesFault<Text extends string> = Text extends `${infer One},${infer More}`
  ? QualityFault<Key<One>> | QualitiesFault<More>
  : QualityFault<Key<Text>>;

type ArgumentFault<Name extends string, Text extends string> = Name extends "Bag" | "Ware"
  ? ItemFault<Key<Text>>
  : Name extends "ManBag"
    ? Text extends `${infer Hero},${infer Item}`
      ? HeroFault<Hero> | ItemFault<Key<Item>>
      : ItemFault<Key<Text>>
    : Name extends "GoAdventure" | "AddStartMan"
      ? HeroFault<Text>
      : Name extends "Man"
        ? Text extends `${infer First},${infer More}`
          ? (Key<First> extends First ? HeroFault<First> : QualityFault<Key<First>>) | QualitiesFault<More>
          : QualityFault<Key<Text>>
        : never;

type CallFault<Text extends string, Known extends string> = Text extends ""
  ? never
  : Text extends `${infer Name}(${infer Argument})`
    ? Name extends Known
      ? ArgumentFault<Name, Argument>
      : `nothing is called ${Name}`
    : `${Text} lacks its brackets`;

type EffectsFault<Text extends string> = Text extends `${infer One};${infer More}`
  ? CallFault<One, EffectName> | EffectsFault<More>
  : CallFault<Text, EffectName>;
type ConditionFault<Text extends string> = Text extends `${infer One}&&${infer More}`
  ? ConditionFault<One> | ConditionFault<More>
  : Text extends `${infer One}||${infer More}`
    ? ConditionFault<One> | ConditionFault<More>
    : CallFault<Text, ConditionName>;

/** The text itself if it is valid, else the message. Texts that are put together at run time aren't checked. */
type ValidText<Text extends string, Fault> = string extends Text
  ? Text
  : [Fault] extends [never]
    ? Text
    : Fault;
export type Effects<Text extends string> = ValidText<Text, EffectsFault<Text>>;
export type Condition<Text extends string> = ValidText<Text, ConditionFault<Text>>;
