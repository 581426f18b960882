/** Presses whatever is there. */
import { chance } from "../../../src/rules/run/now";
import type { Player } from "../Player";

const one = <T>(list: readonly T[]) => list[Math.floor(chance() * list.length)];

export const random: Player = {
  choose: ({ choices }) => one([...choices.keys()].filter((i) => choices[i].isReady)) ?? 0,
  use: ({ items }) => (chance() < 0.9 ? one(items).row.ID : ""),
  putAway: (harvest) => {
    harvest.transferAll();
  },
  goTo: one,
  pack(packing) {
    for (const slot of packing.slots.slice(0, packing.openSlots)) {
      const index = one(packing.store.GetAllItemIndexList());
      if (index !== undefined) packing.put(packing.store, index, slot);
    }
  },
};
