/** `UnpackBags()`: moves the items of everybody at home into the store. */
import { GameLog } from "../../core/log/GameLog";
import { tables } from "../data";
import { SaveRecordFactory } from "../events/SaveRecordFactory";
import { gridOf, STORE_PAGE_ROWS } from "../grid/bags";
import { theRun } from "../run/now";
import type { UnitComponent } from "../state/UnitComponent";
import { Call } from "../words";
import { effect } from "./effect";

/** Puts an item into the store; without room it waits among the newly gained items. */
function AddOneItem(id: string) {
  const { main } = theRun();
  const row = tables().item.GetByKey(id);
  if (!row) GameLog.Warn(`没有这个物品：${id}`);
  if (!row) return;
  const place = gridOf(main.ware, STORE_PAGE_ROWS).AutoAddItem(id, row.Width, row.Height);
  if (!place) main.newItem.push(id);
  else {
    const { posX, posY, width, height } = place;
    main.ware.items.push(SaveRecordFactory.CreatInGameItemData(id, posX, posY, width, height));
  }
}

function AddItem(unit: UnitComponent) {
  if (unit.isOutside) return;
  for (const id of unit.bag) AddOneItem(id);
  unit.bag = [];
}

export const UnpackBagsFunction = effect(Call.UnpackBags, () => {
  for (const unit of theRun().people) AddItem(unit);
});
