/** All events of the game, from five files with rows of one kind. */
import { Digest } from "../../core/crypto/Md5";
import { GameLog } from "../../core/log/GameLog";
import { EventType } from "../../core/vocabulary/events";
import type { EventRow, TableFile } from "../../data/tables/rows";
import { EventCard } from "./EventCard";

export class EventCardTable {
  datas: EventRow[] = [];
  dictionary = new Map<string, EventRow>();
  allCards: EventCard[] = [];
  /** Asked for hundreds of times a day. */
  private readonly cardsById = new Map<string, EventCard>();
  private digest = new Digest();
  /** So many rows are in it. */
  private digested = 0;

  Parse(
    daily: TableFile<"EventData">,
    sp: TableFile<"SpEventData">,
    adventure: TableFile<"AdvEventData">,
    end: TableFile<"EndEventData">,
    start: TableFile<"StartEventData">,
  ) {
    this.datas = [
      ...daily.EventDataList,
      ...sp.SpEventDataList,
      ...adventure.AdvEventDataList,
      ...end.EndEventDataList,
      ...start.StartEventDataList,
    ];
    this.dictionary = new Map(this.datas.map((row) => [row.ID, row]));
    this.LoadAllCards();
    this.digest = new Digest();
    this.digested = 0;
  }

  /** Another one after any change of the tables: a run is only continued with the events that it began with. */
  get dataMD5() {
    this.goOnDigesting(this.datas.length);
    return this.digest.hex;
  }
  /** With so many rows: all of them at once would halt a phone. Tells whether there are more. */
  goOnDigesting(rows: number) {
    const next = this.datas.slice(this.digested, this.digested + rows);
    for (const row of next) this.digest.add(JSON.stringify(row)); // one by one, so that it is the same in any pace
    this.digested += next.length;
    return next.length > 0;
  }

  /** An answer belongs to the event above it. */
  LoadAllCards() {
    this.allCards = [];
    for (const row of this.datas) {
      if (row.ChoiceID === "") this.allCards.push(new EventCard(row));
      else this.allCards.at(-1)?.allChoose.push(row);
    }
    this.cardsById.clear();
    for (const card of this.allCards) {
      card.InitChoose();
      const { ID } = card.eventData;
      if (!this.cardsById.has(ID)) this.cardsById.set(ID, card);
    }
  }

  GetEventCard(id: string) {
    return this.cardsById.get(id) ?? null;
  }
  GetEventCards() {
    return [...this.allCards];
  }
  GetDailyEventCards() {
    return this.ofType(EventType.Daily, EventType.Unit);
  }
  GetSpEventCards() {
    return this.ofType(EventType.Sp);
  }
  GetStartChooseEventCards() {
    return this.ofType(EventType.StartChoose, EventType.SaveMan);
  }
  GetAdvEventCards() {
    return this.ofType(EventType.Adventure);
  }
  GetEndEventCards() {
    return this.ofType(EventType.End);
  }
  private ofType(...types: string[]) {
    return this.allCards.filter(({ eventData }) => types.includes(eventData.Type));
  }

  Get(id: string) {
    return this.datas.find(({ ID }) => ID === id) ?? missing(id);
  }
  GetByKey(id: string) {
    return this.dictionary.get(id) ?? missing(id);
  }
  GetDatas() {
    return this.datas;
  }
}

function missing(id: string) {
  GameLog.Warn(`CanNotFind ${id} in EventCardTable`);
  return null;
}
