/** Finds out from an event's id and conditions in which chapter it can happen. */
import { EventType } from "../../src/core/vocabulary/events";
import type { EventRow } from "../../src/data/tables/rows";
import type { EventCard } from "../../src/rules/events/EventCard";
import { Chapter } from "../../src/rules/run/chapters";

/** Chapter in the name of an event, such as "Daily_M3_Tap2": its conditions don't always name the chapter. */
const chapterInId = (id: string) => {
  const [, number] = /_M(\d)(_|$)/.exec(id) ?? [];
  return number && `Map${number}`;
};

export const chapterOf = ({ ID, Conditions }: Pick<EventRow, "ID" | "Conditions">) =>
  chapterInId(ID) ?? /Sp\(ChapterID=(\w+)\)/.exec(Conditions)?.[1] ?? Chapter.first;

/** Events that can happen in a chapter. Events that are only called by events of other chapters are left out, too. */
export function cardsOf(chapter: string, cards: readonly EventCard[]) {
  const isOpen = ({ ID, Conditions }: EventRow) =>
    [undefined, chapter].includes(chapterInId(ID)) &&
    !Conditions.includes(`ChapterID!=${chapter}`) &&
    (!Conditions.includes("ChapterID=") || Conditions.includes(`ChapterID=${chapter}`));
  const callers = new Map(cards.map(({ eventData }) => [eventData.ID, [] as EventCard[]]));
  for (const card of cards)
    for (const { Fun, DayEndFun } of [card.eventData, ...card.allChoose])
      for (const [word] of `${Fun};${DayEndFun}`.matchAll(/\w+/g))
        if (word !== card.eventData.ID) callers.get(word)?.push(card);
  let possible = cards.filter(({ eventData }) => isOpen(eventData));
  for (let lengthBefore = 0; lengthBefore !== possible.length; ) {
    lengthBefore = possible.length;
    const callable = new Set(possible);
    possible = possible.filter(({ eventData }) => {
      const calling = eventData.Type === EventType.None ? callers.get(eventData.ID) : null; // events of other types are drawn, and need no caller
      return !calling?.length || calling.some((card) => callable.has(card));
    });
  }
  return possible;
}
