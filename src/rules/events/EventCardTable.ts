/**
 * All events of the game, from five files with the same kind of rows. The files are large, so each is only read when its
 * events are needed; the start of a run needs only the last one.
 */
import { Md5 } from "../../core/crypto/Md5";
import { GameLog } from "../../core/log/GameLog";
import { EventType } from "../../core/vocabulary/events";
import type { ArrivalFile, EventRow, TableFile } from "../../data/tables/rows";
import { EventCard } from "./EventCard";

interface CardSet {
  rows: EventRow[];
  cards: EventCard[];
  /** Events by id, as they are looked up hundreds of times a day. */
  cardsById: Map<string, EventCard>;
}

export class EventCardTable {
  /** Functions that return the rows of each file, in the order of the files. */
  private fileReaders: (() => EventRow[])[] = [];
  private fileCards: (CardSet | undefined)[] = [];
  private allFilesCards: CardSet | null = null;
  private requestedItemsCache: Map<string, number> | null = null;
  /** Digest of the tables. A run can only be continued with the events that it began with. */
  dataMD5 = "";

  Parse(
    daily: TableFile<"EventData">,
    sp: TableFile<"SpEventData">,
    adventure: TableFile<"AdvEventData">,
    end: TableFile<"EndEventData">,
    start: ArrivalFile,
  ) {
    this.fileReaders = [
      () => daily.EventDataList,
      () => sp.SpEventDataList,
      () => adventure.AdvEventDataList,
      () => end.EndEventDataList,
      () => start.StartEventDataList,
    ];
    this.fileCards = [];
    this.allFilesCards = this.requestedItemsCache = null;
    // Custom tables may have no digest. When a saved run is looked for, only the rows of this file have been read.
    this.dataMD5 = start.Digest || Md5.Hex(encodeURI(JSON.stringify(start.StartEventDataList)));
  }

  /** Reads the next file that hasn't been read yet. Returns false if there was none. */
  readNextFile() {
    const next = this.fileReaders.findIndex((_, file) => !this.fileCards[file]);
    if (next >= 0) this.cardsOfFile(next);
    return next >= 0;
  }
  isFileRead(file: number) {
    return this.fileCards[file] !== undefined;
  }
  private cardsOfFile(file: number) {
    const cards = this.fileCards[file] ?? LoadAllCards(this.fileReaders[file]());
    this.fileCards[file] = cards;
    return cards;
  }
  /** Events of the start: the choice of companions, and the items on the beach. */
  private get startCards() {
    return this.cardsOfFile(this.fileReaders.length - 1);
  }
  private get all() {
    this.allFilesCards ??= joinCardSets(this.fileReaders.map((_, file) => this.cardsOfFile(file)));
    return this.allFilesCards;
  }

  get datas() {
    return this.all.rows;
  }
  get allCards() {
    return this.all.cards;
  }

  /** The highest number that some event requires of an item or a tag. */
  get requestedItems(): ReadonlyMap<string, number> {
    this.requestedItemsCache ??= this.datas.reduce((counts, { Conditions }) => {
      for (const [, id, isEnough, limit] of Conditions.matchAll(/\bBag\((\w+)>(=?)(\d+)/g))
        counts.set(id, Math.max(counts.get(id) ?? 0, Number(limit) + (isEnough ? 0 : 1)));
      return counts;
    }, new Map<string, number>());
    return this.requestedItemsCache;
  }

  GetEventCard(id: string) {
    if (!id) return null;
    return this.startCards.cardsById.get(id) ?? this.all.cardsById.get(id) ?? null;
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
    return ofType(this.startCards, EventType.StartChoose, EventType.SaveMan);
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

/** Rows without a `ChoiceID` are events; the rows below are their answers. */
function LoadAllCards(rows: EventRow[]): CardSet {
  const cards: EventCard[] = [];
  for (const row of rows) {
    if (row.ChoiceID === "") cards.push(new EventCard(row));
    else cards.at(-1)?.allChoose.push(row);
  }
  for (const card of cards) card.InitChoose();
  return { rows, cards, cardsById: byId(cards) };
}

function joinCardSets(parts: CardSet[]): CardSet {
  const cards = parts.flatMap((part) => part.cards);
  return { rows: parts.flatMap(({ rows }) => rows), cards, cardsById: byId(cards) };
}

/** If two events have the same id, the first one is used. */
const byId = (cards: EventCard[]) =>
  new Map(cards.toReversed().map((card) => [card.eventData.ID, card] as const));

const ofType = ({ cards }: CardSet, ...types: string[]) =>
  cards.filter(({ eventData }) => types.includes(eventData.Type));

function missing(id: string) {
  GameLog.Warn(`CanNotFind ${id} in EventCardTable`);
  return null;
}
