/** Actions that turn things of the camp into others, burn them, copy them or let them grow. */

import { tables } from "../../data";
import { gridOf, STORE_PAGE } from "../../grid/bags";
import { runEffect } from "../../language/effectClasses";
import { theRun } from "../../run/now";
import { Call, CustomEvent, EventId, Id, ItemTag, RunKey } from "../../words";
import { BagFunctionHandler } from "../BagFunctionHandler";
import { notesOf, times, valueIn } from "../changing";
import { OccupyFunction } from "../OccupyFunction";
import { storedIds, storedItems } from "../WareFunctionHandler";
import { type Action, note, sp, textIn } from "./action";

const { AddOneItem, SubOneItem } = BagFunctionHandler;

/** All other things of a kind, or all there are, become that one. */
const converting =
  (into: string, tag?: string): Action =>
  (call) => {
    const { gained, lost } = notesOf(call);
    const others = storedIds().filter(
      (id) => id !== into && (!tag || tables().item.GetByKey(id)?.Tags.includes(tag)),
    );
    for (const id of others) note(lost, SubOneItem(id));
    for (const _ of others) note(gained, AddOneItem(into));
  };

/** Only cans are left, put in order. */
const onlyCans: Action = (call) => {
  const { main } = theRun();
  const can = tables().item.GetByKey(Id.Can);
  if (!can) return;
  const others = storedItems().filter(({ id }) => id !== Id.Can);
  notesOf(call).lost.push(...others.map(({ id }) => id));
  const count = valueIn(Call.Ware, Id.Can);
  const grid = gridOf({ ...main.ware, items: [] }, STORE_PAGE);
  times(count, () => grid.AutoAddItem(Id.Can, can.Width, can.Height));
  main.ware = grid.ToJson();
};

/** What the player has chosen, or "". */
const chosen = () => theRun().main.chooseUseItem;

export const things: Record<string, Action> = {
  [CustomEvent.WaterEndorsements]: converting("Water", ItemTag.Drink),
  [CustomEvent.TeaEndorsements]: converting("Tea", ItemTag.Drink),
  [CustomEvent.CanEndorsements]: converting(Id.Can, ItemTag.Food),
  [CustomEvent.PillsEndorsements]: converting("Pills", ItemTag.Medicine),
  [CustomEvent.MidasTouch]: converting("GoldOre"),
  [CustomEvent.ShellTouch]: converting("Shell"),
  [CustomEvent.OnlyCans]: onlyCans,

  [CustomEvent.AutomaticReclaimer]({ eventuuId }) {
    const id = chosen();
    if (id) {
      SubOneItem(id);
      runEffect(Call.Sp, `${RunKey.ReclaimedCount}+1`);
    }
    const next = id ? EventId.Qiyu_AutomaticReclaimer_2 : EventId.Qiyu_AutomaticReclaimer_3;
    runEffect(Call.PriorAddEvent, next, { eventuuId });
  },
  [CustomEvent.BurnChosenItem]({ eventuuId }) {
    if (!chosen()) return;
    SubOneItem(chosen());
    runEffect(Call.PriorAddEvent, EventId.Qiyu_BurnChosenItem_2, { eventuuId });
  },

  /** It can't be used while it lies in the copier. */
  [CustomEvent.ItemCopier]() {
    if (chosen()) OccupyFunction.OccupyItem(chosen(), 0);
    runEffect(Call.Sp, `${RunKey.CopierItem}=${chosen()}`);
  },
  [CustomEvent.ItemCopier_Success](call) {
    const id = textIn(RunKey.CopierItem);
    if (!id) return;
    OccupyFunction.OccupyItem(id, 1);
    note(notesOf(call).gained, AddOneItem(id));
  },
  [CustomEvent.ItemCopier_Fail](call) {
    const id = textIn(RunKey.CopierItem);
    if (!id) return;
    OccupyFunction.OccupyItem(id, 1);
    note(notesOf(call).lost, SubOneItem(id));
  },

  [CustomEvent.PlantItem](call) {
    note(notesOf(call).lost, SubOneItem(chosen()));
    runEffect(Call.Sp, `${RunKey.PlantedItem}=${chosen()}`);
  },
  [CustomEvent.HarvestItem](call) {
    const id = textIn(RunKey.PlantedItem);
    if (id) times(sp(RunKey.PlantedCount), () => note(notesOf(call).gained, AddOneItem(id)));
  },
};
