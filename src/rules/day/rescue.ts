/** Before a run, two people at a time stand on the beach: one of them comes along. */
import type { EventRow } from "../../data/tables/rows";
import { player, tables } from "../data";
import { takeOne } from "../run/now";
import type { Run } from "../run/Run";
import { textOf } from "../text/variants";
import { Call } from "../words";

/** Where nobody is left to be asked; it can't be chosen. */
export const emptyPlace = { ChooseIcon: "EmptyPlace", Choose: "没有别人了", ChooseDecs: "", Fun: "" };

/** Says who has just sat down on the raft. */
export const saidOnRaft = (id: string) => textOf(`Raft_${id}`);

/** The first two answers of the event that is dealt are for somebody each. */
export function offerPeople({ main: { startMan }, deal, isInSpace }: Run) {
  const { unlockHeroList } = player().GetData();
  const free = tables()
    .hero.GetDatas()
    .map(({ ID }) => ID)
    .filter((id) => unlockHeroList.includes(id) && !startMan.includes(id));
  for (const { eventData } of deal.chooseCards.slice(0, 2))
    eventData[0] = { ...eventData[0], ...offer(free, isInSpace) };
}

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
