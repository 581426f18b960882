/** A bot that reads the hints of most questions, and takes valuable items home in the safe box. */
import { EventType } from "../../../src/core/vocabulary/events";
import { ownedCount } from "../../../src/rules/camp/costs";
import { tables } from "../../../src/rules/data";
import type { GridBag } from "../../../src/rules/grid/GridBag";
import { RunHelper } from "../../../src/rules/RunHelper";
import { nextRandom } from "../../../src/rules/run/now";
import type { Bot } from "../Bot";
import { missingAtHome } from "../career/belongings";
import { careful } from "./careful";
import { random } from "./random";

/** Added to the value of an item that is needed at home; more than any price. */
const NEEDED_AT_HOME = 1e5;
const priceOf = (id: string) => tables().item.GetByKey(id)?.Price ?? 0;
/** Whether the item is used up during the run. */
const isSupply = (id: string) => {
  const row = tables().item.GetByKey(id);
  return !row || row.Water + row.Food + row.Treat > 0;
};
/** Fills the safe box with items that are needed at home, then with the most expensive ones. */
function fillSafeBox(from: GridBag, safeBox: GridBag) {
  const neededAmounts = missingAtHome();
  const valueAtHome = (id = "") =>
    priceOf(id) + ((neededAmounts.get(id) ?? 0) > ownedCount(id) ? NEEDED_AT_HOME : 0);
  const byValue = from
    .GetAllItemIndexList()
    .map((at) => ({ at, item: from.GetItemInfo(at) }))
    .filter(({ item }) => item && !isSupply(item.id))
    .sort((a, b) => valueAtHome(b.item?.id) - valueAtHome(a.item?.id));
  for (const { at, item } of byValue)
    if (item && safeBox.AutoAddItem(item.id, item.width, item.height)) from.TakeItem(at);
}

/** Share of questions whose hints the bot reads; it answers the others at random. */
const READ_SHARE = 0.75;

export const average: Bot = {
  ...careful,
  choose: (choice) => (nextRandom() < READ_SHARE ? careful : random).choose(choice),
  use: (pick) => (nextRandom() < READ_SHARE ? careful : random).use(pick),
  putAway(harvest) {
    fillSafeBox(harvest.bag, harvest.safeBox);
    careful.putAway(harvest);
  },
};
const isDailyEvent = () =>
  tables().event.GetEventCard(RunHelper.GetNowEvent()?.id ?? "")?.eventData.Type === EventType.Daily;
/** Answers the events of every day like the average bot, and follows the hints of all stories. */
export const attentive: Bot = {
  ...average,
  choose: (choice) => (isDailyEvent() ? average : careful).choose(choice),
};
