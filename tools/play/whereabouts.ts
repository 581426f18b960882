/** On which island something happens, as far as its event tells. */
import { EventType } from "../../src/core/vocabulary/events";
import type { EventRow } from "../../src/data/tables/rows";
import type { EventCard } from "../../src/rules/events/EventCard";
import { Chapter } from "../../src/rules/run/chapters";

/** Later visits are told under other conditions, but the island is in their names: "Daily_M3_Tap2". */
const inName = (id: string) => {
  const [, number] = /_M(\d)(_|$)/.exec(id) ?? [];
  return number && `Map${number}`;
};

export const chapterOf = ({ ID, Conditions }: Pick<EventRow, "ID" | "Conditions">) =>
  inName(ID) ?? /Sp\(ChapterID=(\w+)\)/.exec(Conditions)?.[1] ?? Chapter.first;

/** Those that can happen in this chapter: not who belongs to others, nor whom only such events call. */
export function cardsOf(chapter: string, cards: readonly EventCard[]) {
  const isOpen = ({ ID, Conditions }: EventRow) =>
    [undefined, chapter].includes(inName(ID)) &&
    !Conditions.includes(`ChapterID!=${chapter}`) &&
    (!Conditions.includes("ChapterID=") || Conditions.includes(`ChapterID=${chapter}`));
  const callers = new Map(cards.map(({ eventData }) => [eventData.ID, [] as EventCard[]]));
  for (const card of cards)
    for (const { Fun, DayEndFun } of [card.eventData, ...card.allChoose])
      for (const [word] of `${Fun};${DayEndFun}`.matchAll(/\w+/g))
        if (word !== card.eventData.ID) callers.get(word)?.push(card);
  let here = cards.filter(({ eventData }) => isOpen(eventData));
  for (let before = 0; before !== here.length; ) {
    before = here.length;
    const known = new Set(here);
    here = here.filter(({ eventData }) => {
      const calling = eventData.Type === EventType.None ? callers.get(eventData.ID) : null; // others come by themselves
      return !calling?.length || calling.some((card) => known.has(card));
    });
  }
  return here;
}
