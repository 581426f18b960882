/** Before a run, two people at a time stand on the beach: one of them comes along. */
import { EventType } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { player, tables } from "../data";
import { takeOne, theRun } from "../run/now";
import type { Run } from "../run/Run";
import type { EventDealComponent } from "../state/EventDealComponent";
import type { EventRecord } from "../state/records";
import { nameOf } from "../text/names";
import { textOf } from "../text/variants";
import { Call } from "../words";

/** Where nobody is left to be asked; it can't be chosen. */
export const emptyPlace = { ChooseIcon: "EmptyPlace", Choose: "没有别人了", ChooseDecs: "", Fun: "" };

/** Says who has just sat down on the raft. */
export const saidOnRaft = (id: string) => textOf(`Raft_${id}`);
/** With his name; or, in the ship, what is told of him. */
export const raftLine = (id: string) =>
  (theRun().isInSpace && tables().hero.GetByKey(id)?.Space_Info) || `${nameOf(id)}：“${saidOnRaft(id)}”`;

/** Who comes along in any case, so that nobody is asked: there are no more people than places. */
export const comesAnyway = ({ chooseCards }: EventDealComponent) =>
  chooseCards.length === 1 ? chooseCards[0].GetData().ChooseIcon : null;

/** The first two answers of the event that is dealt are for somebody each. */
export function offerPeople({ main: { startMan }, deal, isInSpace }: Run) {
  const { unlockHeroList } = player().GetData();
  const free = tables()
    .hero.GetDatas()
    .map(({ ID }) => ID)
    .filter((id) => unlockHeroList.includes(id) && !startMan.includes(id));
  const places = deal.events.slice(deal.nowIndex).filter(isPlace).length;
  if (free.length > 0 && free.length <= places) deal.chooseCards = deal.chooseCards.slice(0, 1);
  for (const { eventData } of deal.chooseCards.slice(0, 2))
    eventData[0] = { ...eventData[0], ...offer(free, isInSpace) };
}

const isPlace = ({ id }: EventRecord) =>
  tables().event.GetEventCard(id)?.eventData.Type === EventType.SaveMan;

function offer(free: string[], isInSpace: boolean): Partial<EventRow> {
  const id = takeOne(free);
  const hero = id === undefined ? null : tables().hero.GetByKey(id);
  if (!hero) return emptyPlace;
  const { ID, Name, Decs, Space_Decs } = hero;
  return {
    ChooseIcon: ID,
    Choose: Name,
    ChooseDecs: isInSpace ? Space_Decs : Decs,
    Fun: `${Call.AddStartMan}(${ID})`,
  };
}
