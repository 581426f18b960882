/** A bot that chooses everything at random. */
import { tables } from "../../../src/rules/data";
import { nextRandom } from "../../../src/rules/run/now";
import { ShipParts } from "../../../src/rules/space/ShipParts";
import type { Bot } from "../Bot";

const pickOne = <T>(list: readonly T[]) => list[Math.floor(nextRandom() * list.length)];

export const random: Bot = {
  choose: ({ choices }) => pickOne([...choices.keys()].filter((i) => choices[i].isReady)) ?? 0,
  use: ({ items }) => (nextRandom() < 0.9 ? pickOne(items).row.ID : ""),
  putAway: (harvest) => {
    harvest.transferAll();
  },
  goTo: pickOne,
  work(shop, store) {
    const goods = tables()
      .item.GetDatas()
      .filter(({ MakeMat }) => MakeMat > 0);
    for (const [slot, { modeInd }] of shop.making.entries())
      if (modeInd === 0) shop.FillMakeSlot(pickOne(goods), slot);
    const index = pickOne(store.GetAllItemIndexList());
    const isFree = !shop.recycling[0].hasItem;
    if (index !== undefined && isFree) shop.CommitRecycleSlot(store.TakeItem(index), 0);
  },
  repair() {
    const part = pickOne(ShipParts.damaged);
    if (part) ShipParts.repair(part);
  },
  pack(packing) {
    for (const slot of packing.slots.slice(0, packing.openSlots)) {
      const index = pickOne(packing.store.GetAllItemIndexList());
      if (index !== undefined) packing.put(packing.store, index, slot);
    }
  },
};
