/** All who are at home empty their bags into the store: `UnpackBags()`. */

import { GameLog } from "../../core/log/GameLog";
import { tables } from "../data";
import { SaveRecordFactory } from "../events/SaveRecordFactory";
import { gridOf, STORE_PAGE } from "../grid/bags";
import { theRun } from "../run/now";
import type { UnitComponent } from "../state/UnitComponent";
import { Call } from "../words";
import { effect } from "./effect";

/** What finds no room there waits with the other new things. */
function AddOneItem(id: string) {
  const { main } = theRun();
  const row = tables().item.GetByKey(id);
  if (!row) GameLog.Warn(`没有这个物品：${id}`);
  if (!row) return;
  const place = gridOf(main.ware, STORE_PAGE).AutoAddItem(id, row.Width, row.Height);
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
