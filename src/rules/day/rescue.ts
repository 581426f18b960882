/** Choice of companions before a run: the player is repeatedly offered two survivors, and one of them comes along. */
import { EventType } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { finishedRuns } from "../career";
import { player, tables } from "../data";
import { takeRandom } from "../run/now";
import type { Run } from "../run/Run";
import { textOf } from "../text/variants";
import { Call } from "../words";

/** Stands beside the last survivor who is left. */
const emptyOffer = { ChooseIcon: "EmptyPlace", Choose: "没有别人了", ChooseDecs: "", Fun: "" };

/** Text that a survivor says when sitting down on the raft. */
export const raftGreetingOf = (id: string) => textOf(`Raft_${id}`);

/**
 * Fills the first two answers of the current event with one survivor each. Returns whether that is a choice: it isn't when all
 * who are left come along anyway, unless it introduces them to a new player.
 */
export function offerSurvivors({ main: { startMan }, deal, isInSpace }: Run) {
  const { unlockHeroList } = player().GetData();
  const available = tables()
    .hero.GetDatas()
    .map(({ ID }) => ID)
    .filter((id) => unlockHeroList.includes(id) && !startMan.includes(id));
  const places = deal.events.slice(deal.nowIndex).filter(({ id }) => isOffer(id)).length;
  const isChoice = available.length > (finishedRuns() > 0 ? places : 1);
  for (const { eventData } of deal.chooseCards.slice(0, 2))
    eventData[0] = { ...eventData[0], ...createOffer(available, isInSpace) };
  return isChoice;
}
const isOffer = (event: string) => tables().event.GetEventCard(event)?.eventData.Type === EventType.SaveMan;

function createOffer(available: string[], isInSpace: boolean): Partial<EventRow> {
  const id = takeRandom(available);
  const hero = id === undefined ? null : tables().hero.GetByKey(id);
  if (!hero) return emptyOffer;
  const { ID, Name, Decs, Space_Decs } = hero;
  return {
    ChooseIcon: ID,
    Choose: Name,
    ChooseDecs: isInSpace ? Space_Decs : Decs,
    Fun: `${Call.AddStartMan}(${ID})`,
  };
}
