/**
 * All events of the game, from five files with rows of one kind. They are long: each is read when somebody asks for what is
 * in it, and whoever sets out needs only the last one.
 */
import { Md5 } from "../../core/crypto/Md5";
import { GameLog } from "../../core/log/GameLog";
import { EventType } from "../../core/vocabulary/events";
import type { ArrivalFile, EventRow, TableFile } from "../../data/tables/rows";
import { EventCard } from "./EventCard";

interface Part {
  rows: EventRow[];
  cards: EventCard[];
  /** Asked for hundreds of times a day. */
  cardsById: Map<string, EventCard>;
}

export class EventCardTable {
  /** In their order. */
  private readers: (() => EventRow[])[] = [];
  private parts: (Part | undefined)[] = [];
  private whole: Part | null = null;
  private things: Set<string> | null = null;
  /** Another one after any change of the tables: a run is only continued with the events that it began with. */
  dataMD5 = "";

  Parse(
    daily: TableFile<"EventData">,
    sp: TableFile<"SpEventData">,
    adventure: TableFile<"AdvEventData">,
    end: TableFile<"EndEventData">,
    start: ArrivalFile,
  ) {
    this.readers = [
      () => daily.EventDataList,
      () => sp.SpEventDataList,
      () => adventure.AdvEventDataList,
      () => end.EndEventDataList,
      () => start.StartEventDataList,
    ];
    this.parts = [];
    this.whole = this.things = null;
    // Tables of somebody's own may have none. Of all rows only these are there when a run is looked for.
    this.dataMD5 = start.Digest || Md5.Hex(encodeURI(JSON.stringify(start.StartEventDataList)));
  }

  /** Reads a file that nobody has needed yet, and tells whether there was one. */
  readOn() {
    const next = this.readers.findIndex((_, file) => !this.parts[file]);
    if (next >= 0) this.part(next);
    return next >= 0;
  }
  isRead(file: number) {
    return this.parts[file] !== undefined;
  }
  private part(file: number) {
    const part = this.parts[file] ?? LoadAllCards(this.readers[file]());
    this.parts[file] = part;
    return part;
  }
  /** Who comes along, and what lies where they land. */
  private get arrival() {
    return this.part(this.readers.length - 1);
  }
  private get all() {
    this.whole ??= joined(this.readers.map((_, file) => this.part(file)));
    return this.whole;
  }

  get datas() {
    return this.all.rows;
  }
  get allCards() {
    return this.all.cards;
  }

  /** Ids, and kinds, of all things that something waits for. */
  get asksFor(): ReadonlySet<string> {
    this.things ??= new Set(
      this.datas.flatMap(({ Conditions }) => [...Conditions.matchAll(/\bBag\((\w+)>/g)].map(([, id]) => id)),
    );
    return this.things;
  }

  GetEventCard(id: string) {
    if (!id) return null;
    return this.arrival.cardsById.get(id) ?? this.all.cardsById.get(id) ?? null;
  }
  GetEventCards() {
    return [...this.allCards];
  }
  GetDailyEventCards() {
    return ofType(this.all, EventType.Daily, EventType.Unit);
  }
  GetSpEventCards() {
    return ofType(this.all, EventType.Sp);
  }
  GetStartChooseEventCards() {
    return ofType(this.arrival, EventType.StartChoose, EventType.SaveMan);
  }
  GetAdvEventCards() {
    return ofType(this.all, EventType.Adventure);
  }
  GetEndEventCards() {
    return ofType(this.all, EventType.End);
  }

  Get(id: string) {
    return this.datas.find(({ ID }) => ID === id) ?? missing(id);
  }
  GetByKey(id: string) {
    return this.datas.findLast(({ ID }) => ID === id) ?? missing(id);
  }
  GetDatas() {
    return this.datas;
  }
}

/** An answer belongs to the event above it. */
function LoadAllCards(rows: EventRow[]): Part {
  const cards: EventCard[] = [];
  for (const row of rows) {
    if (row.ChoiceID === "") cards.push(new EventCard(row));
    else cards.at(-1)?.allChoose.push(row);
  }
  for (const card of cards) card.InitChoose();
  return { rows, cards, cardsById: byId(cards) };
}

function joined(parts: Part[]): Part {
  const cards = parts.flatMap((part) => part.cards);
  return { rows: parts.flatMap(({ rows }) => rows), cards, cardsById: byId(cards) };
}

/** Of two with the same id the first one counts. */
const byId = (cards: EventCard[]) =>
  new Map(cards.toReversed().map((card) => [card.eventData.ID, card] as const));

const ofType = ({ cards }: Part, ...types: string[]) =>
  cards.filter(({ eventData }) => types.includes(eventData.Type));

function missing(id: string) {
  GameLog.Warn(`CanNotFind ${id} in EventCardTable`);
  return null;
}
