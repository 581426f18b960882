/**
 * Turns the texts of events, choices and the diary into what is shown: who and what they speak of is filled in, and what
 * was won or lost is added. The result is markup for rich text, with the marks of the diary's pages: "\n" a line break,
 * "\p" a page break.
 *
 *   [Char1] [He]                             whom the event is about
 *   [RandomIndoorChar1] [RandomIndoorChar1_He]  somebody in the camp, 1 to 4
 *   [Limei]                                  a survivor
 *   [Item] [TakeOutItems]                    what he is busy with, and what he carries
 *   [LostItems] [AddItems]                   what was lost and won, which else stands at the end
 *   [or]                                     stands between texts of which one is told
 *   [again]                                  stands before what is told when the event comes back in the same run
 *   ${Sp(Day)} [Sp(Day)]                     a value of the rules; of the run
 *   Random(Status_Ill)                       in place of the whole text: one of the texts with that id
 *   [any other word]                         what the run keeps under it, or the text with that id
 *   #{Wood}                                  a picture in the task book
 */

import { tables } from "../data";
import { ParseFun } from "../language/text";
import { nowRun } from "../run/now";
import type { EventRecord } from "../state/records";
import { EventId, Value, Who } from "../words";
import { type Form, fillIn } from "./forms";
import { itemName, nameOf, pronounOf } from "./names";
import { face, itemList, memoMark } from "./pictures";
import { ruleValues } from "./values";
import { alternative, retold, textOf } from "./variants";

/** Tags of markup begin like this; the last one is the page of the diary that counts towards the supply packs. */
const markup = ["color", "/color", "b", "/b", "SupplyPackProgress"];
/** What they carry away is told of this event, and of no other. */
const packing: string = EventId.OutSide_Pack;

const replace = (text: string, words: Record<string, string>) =>
  Object.entries(words).reduce((so, [word, value]) => so.replaceAll(`[${word}]`, () => value), text);

const runValues: Form = {
  open: "[Sp(",
  close: ")]",
  read: (key) => String(nowRun()?.value(key)),
};
const savedTexts: Form = {
  open: "[",
  close: "]",
  read(key) {
    if (markup.some((tag) => key.startsWith(tag))) return null;
    return nowRun()?.main.keyStrSave[key] || tables().infoStr.GetByKey(key)?.Info || "";
  },
};
const memoMarks: Form = { open: "#{", close: "}", read: memoMark, skipsStrayEnds: true };

export class EventTextFormatter {
  static readonly GetItemName = itemName;
  static readonly GetTargetName = nameOf;
  static readonly GetTargetPronoun = pronounOf;

  static GetInfoByTarget(text: string, target: string) {
    const [name, pronoun] = [nameOf(target), pronounOf(target)];
    return replace(text, { Target: name, Char1: name, He: pronoun, He1: pronoun, Char1_He: pronoun });
  }

  /** Without `appendItems`, what was won and lost is only told where the text asks for it. */
  static GetEventStr(text: string, event: EventRecord, appendItems = true) {
    let told = alternative(retold(text, event), event);
    told = fillIn(told, ruleValues);
    if (told.includes(Value.Random)) told = textOf(ParseFun(told)[1], event);
    told = EventTextFormatter.GetInfoByTarget(told, event.target);
    told = withHeroes(told);
    told = replace(told, { Item: itemName(event.item), ...peopleInCamp(event) });
    told = told.replaceAll("\n", "\\n");
    told = told.replaceAll("[TakeOutItems]", () => carriedBy(event.target));
    told = withItems(told, "[LostItems]", event, appendItems);
    told = withItems(told, "[AddItems]", event, appendItems);
    return fillIn(fillIn(told, runValues), savedTexts);
  }

  static GetItemListStr(entries: readonly string[], isGain: boolean, isCarried = false) {
    return itemList(entries, isGain, isCarried);
  }

  /** Of a day in the diary. */
  static DayTitle(day: number) {
    const style = "color:#2F343E;font-size:34px;white-space:pre-wrap;";
    return `<span style='${style}'>${" ".repeat(11)}第${day}天</span>`;
  }

  /** In the colour, or bold when there is none. */
  static AddBold(text: string, colour = "") {
    return `<span style='${colour ? `color:${colour}` : "font-weight:bold"}'>${text}</span>`;
  }

  /** `names` are ids of survivors, or words for those who play a part in the event. */
  static AutoAddCharIcon(text: string, event: EventRecord, names: readonly string[] = []) {
    const parts = new Map([
      ["Char1", event.target],
      ["Target", event.target],
      ["He", event.target],
      ...inCamp(event).map(([word, id]): [string, string] => [word, id]),
    ]);
    return EventTextFormatter.AddCharIcon(
      text,
      names.map((name) => parts.get(name) ?? name),
    );
  }
  /** The last one comes first. */
  static AddCharIcon(text: string, ids: readonly string[] = []) {
    return ids.filter(Boolean).reduce((so, id) => face(id) + so, text);
  }

  // ---------- the task book ----------

  static AddMemoIcon(text: string) {
    return fillIn(text, memoMarks);
  }
  static AddMemoValue(text: string) {
    return withHeroes(fillIn(text, { ...ruleValues, skipsStrayEnds: true }));
  }
  static GetInfoStrByKey(key: string) {
    const text = tables().infoStr.GetByKey(key)?.Info ?? key;
    return EventTextFormatter.AddMemoValue(text).replaceAll("\\n", "\n");
  }
}

/** Who plays a part in the event at home, by the word for him. */
const inCamp = (event: EventRecord): [word: string, id: string][] => [
  [Who.RandomIndoorChar1, event.indoorChar1Id],
  [Who.RandomIndoorChar2, event.indoorChar2Id],
  [Who.RandomIndoorChar3, event.indoorChar3Id],
  [Who.RandomIndoorChar4, event.indoorChar4Id],
];
const peopleInCamp = (event: EventRecord) =>
  Object.fromEntries(
    inCamp(event).flatMap(([word, id], i) => [
      [word, nameOf(id)],
      [`He${i + 1}`, pronounOf(id)],
      [`${word}_He`, pronounOf(id)],
    ]),
  );

const withHeroes = (text: string) =>
  replace(
    text,
    Object.fromEntries(
      tables()
        .hero.GetDatas()
        .map(({ ID, Name }) => [ID, Name]),
    ),
  );

function carriedBy(id: string) {
  const items = nowRun()?.unit(id)?.takeOutItemList ?? [];
  return ` ${items.map((item) => `${itemName(item)} `).join("")}`;
}

function withItems(text: string, place: "[LostItems]" | "[AddItems]", event: EventRecord, append: boolean) {
  const isGain = place === "[AddItems]";
  const items = isGain ? event.addItemIDList : event.lostItemIDList;
  if (text.includes(place)) return text.replaceAll(place, () => itemList(items, isGain, false));
  const isCarried = event.id === (isGain ? EventId.OutSideDeal : packing);
  return append ? text + itemList(items, isGain, isCarried) : text;
}
