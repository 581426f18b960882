/** Presses whatever is there. */
import { tables } from "../../../src/rules/data";
import { chance } from "../../../src/rules/run/now";
import { ShipParts } from "../../../src/rules/space/ShipParts";
import type { Player } from "../Player";

const one = <T>(list: readonly T[]) => list[Math.floor(chance() * list.length)];

export const random: Player = {
  choose: ({ choices }) => one([...choices.keys()].filter((i) => choices[i].isReady)) ?? 0,
  use: ({ items }) => (chance() < 0.9 ? one(items).row.ID : ""),
  putAway: (harvest) => {
    harvest.transferAll();
  },
  goTo: one,
  work(shop, store) {
    const goods = tables()
      .item.GetDatas()
      .filter(({ MakeMat }) => MakeMat > 0);
    for (const [slot, { modeInd }] of shop.making.entries())
      if (modeInd === 0) shop.FillMakeSlot(one(goods), slot);
    const index = one(store.GetAllItemIndexList());
    const isFree = !shop.recycling[0].hasItem;
    if (index !== undefined && isFree) shop.CommitRecycleSlot(store.TakeItem(index), 0);
  },
  mend() {
    const part = one(ShipParts.damaged);
    if (part) ShipParts.repair(part);
  },
  pack(packing) {
    for (const slot of packing.slots.slice(0, packing.openSlots)) {
      const index = one(packing.store.GetAllItemIndexList());
      if (index !== undefined) packing.put(packing.store, index, slot);
    }
  },
};
