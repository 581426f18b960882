/** Before a run, two people at a time stand on the beach: one of them comes along. */
import { RandomPick } from "../../core/random/RandomPick";
import type { EventRow } from "../../data/tables/rows";
import { player, tables } from "../data";
import type { EventCard } from "../events/EventCard";
import { RunHelper } from "../RunHelper";
import { Call } from "../words";

/** Where nobody is left to be asked; it can't be chosen. */
export const emptyPlace = { ChooseIcon: "EmptyPlace", Choose: "没有别人了", ChooseDecs: "", Fun: "" };

export function offerPeople({ choose }: EventCard) {
  const { startMan = [] } = RunHelper.GetMainCom() ?? {};
  const { unlockHeroList } = player().GetData();
  const free = tables()
    .hero.GetDatas()
    .map(({ ID }) => ID)
    .filter((id) => unlockHeroList.includes(id) && !startMan.includes(id));
  for (const group of choose.slice(0, 2)) Object.assign(group.GetData(), offer(free));
}

function offer(free: string[]): Partial<EventRow> {
  const id = RandomPick.RandomGetAndClear(free);
  const hero = id === undefined ? null : tables().hero.GetByKey(id);
  if (!hero) return emptyPlace;
  const { ID, Name, Decs, Space_Decs } = hero;
  return {
    ChooseIcon: ID,
    Choose: Name,
    ChooseDecs: RunHelper.GetNowIsSpaceMode() ? Space_Decs : Decs,
    Fun: `${Call.AddStartMan}(${ID})`,
  };
}
