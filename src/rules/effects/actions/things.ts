/** Actions that convert, burn, copy or grow items of the camp. */
import { Harvest } from "../../choices/Harvest";
import { tables } from "../../data";
import { gridOf, STORE_PAGE_ROWS } from "../../grid/bags";
import { runEffect } from "../../language/effectClasses";
import { theRun } from "../../run/now";
import { Call, CustomEvent, EventId, Id, ItemTag, RunKey } from "../../words";
import { BagFunctionHandler } from "../BagFunctionHandler";
import { itemNotesOf, readValue, repeat } from "../changing";
import { OccupyFunction } from "../OccupyFunction";
import { storedIds, storedItems } from "../WareFunctionHandler";
import { type Action, noteItem, spText, spValue } from "./action";

const { AddOneItem, SubOneItem } = BagFunctionHandler;

/** Converts all other items with this tag, or all items, into one kind. */
const convertInto =
  (into: string, tag?: string): Action =>
  (call) => {
    const { gained, lost } = itemNotesOf(call);
    const others = storedIds().filter(
      (id) => id !== into && (!tag || tables().item.GetByKey(id)?.Tags.includes(tag)),
    );
    for (const id of others) noteItem(lost, SubOneItem(id));
    for (const _ of others) noteItem(gained, AddOneItem(into));
  };

/** Removes everything but cans from the store, and sorts it. */
const onlyCans: Action = (call) => {
  const { main } = theRun();
  const can = tables().item.GetByKey(Id.Can);
  if (!can) return;
  const others = storedItems().filter(({ id }) => id !== Id.Can);
  itemNotesOf(call).lost.push(...others.map(({ id }) => id));
  const count = readValue(Call.Ware, Id.Can);
  const grid = gridOf({ ...main.ware, items: [] }, STORE_PAGE_ROWS);
  repeat(count, () => grid.AutoAddItem(Id.Can, can.Width, can.Height));
  main.ware = grid.ToJson();
};

/** What has no room stays among the new items, for the player to decide in the morning. */
const putAway: Action = () => {
  const run = theRun();
  const harvest = new Harvest(run, run.main.ware, run.main.newItem);
  harvest.transferAll();
  harvest.saveLayout();
};

/** Id of the item that the player has chosen, or "". */
const chosenItem = () => theRun().main.chooseUseItem;

export const things: Record<string, Action> = {
  [CustomEvent.WaterEndorsements]: convertInto("Water", ItemTag.Drink),
  [CustomEvent.TeaEndorsements]: convertInto("Tea", ItemTag.Drink),
  [CustomEvent.CanEndorsements]: convertInto(Id.Can, ItemTag.Food),
  [CustomEvent.PillsEndorsements]: convertInto("Pills", ItemTag.Medicine),
  [CustomEvent.MidasTouch]: convertInto("GoldOre"),
  [CustomEvent.ShellTouch]: convertInto("Shell"),
  [CustomEvent.OnlyCans]: onlyCans,
  [CustomEvent.PutAway]: putAway,

  [CustomEvent.AutomaticReclaimer]({ eventuuId }) {
    const id = chosenItem();
    if (id) {
      SubOneItem(id);
      runEffect(Call.Sp, `${RunKey.ReclaimedCount}+1`);
    }
    const next = id ? EventId.Qiyu_AutomaticReclaimer_2 : EventId.Qiyu_AutomaticReclaimer_3;
    runEffect(Call.PriorAddEvent, next, { eventuuId });
  },
  [CustomEvent.BurnChosenItem]({ eventuuId }) {
    if (!chosenItem()) return;
    SubOneItem(chosenItem());
    runEffect(Call.PriorAddEvent, EventId.Qiyu_BurnChosenItem_2, { eventuuId });
  },

  /** The item can't be used while it is in the copier. */
  [CustomEvent.ItemCopier]() {
    if (chosenItem()) OccupyFunction.OccupyItem(chosenItem(), 0);
    runEffect(Call.Sp, `${RunKey.CopierItem}=${chosenItem()}`);
  },
  [CustomEvent.ItemCopier_Success](call) {
    const id = spText(RunKey.CopierItem);
    if (!id) return;
    OccupyFunction.OccupyItem(id, 1);
    noteItem(itemNotesOf(call).gained, AddOneItem(id));
  },
  [CustomEvent.ItemCopier_Fail](call) {
    const id = spText(RunKey.CopierItem);
    if (!id) return;
    OccupyFunction.OccupyItem(id, 1);
    noteItem(itemNotesOf(call).lost, SubOneItem(id));
  },

  [CustomEvent.PlantItem](call) {
    noteItem(itemNotesOf(call).lost, SubOneItem(chosenItem()));
    runEffect(Call.Sp, `${RunKey.PlantedItem}=${chosenItem()}`);
  },
  [CustomEvent.HarvestItem](call) {
    const id = spText(RunKey.PlantedItem);
    if (id) repeat(spValue(RunKey.PlantedCount), () => noteItem(itemNotesOf(call).gained, AddOneItem(id)));
  },
};
