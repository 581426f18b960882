/** A thing of the camp keeps the fire going: `Burn(Wood)`; without an id what the player chose; `Burn(Wood,0)` is gone already. */

import { GameLog } from "../../core/log/GameLog";
import type { ItemRow } from "../../data/tables/rows";
import { tables } from "../data";
import { runEffect } from "../language/effectClasses";
import { theRun } from "../run/now";
import { Call, EventId, RunKey, StatKey } from "../words";
import { BagFunctionHandler } from "./BagFunctionHandler";
import { effect } from "./effect";

function burn({ ID, Fuel }: ItemRow, isThere: boolean, eventuuId: number) {
  if (isThere && !BagFunctionHandler.SubOneItem(ID)) return;
  if (Fuel > 0) runEffect(Call.Sp, `${RunKey.Fire}+${Fuel}`);
  runEffect(Call.Stat, `${StatKey.Burn_}${ID}+1`, { eventuuId });
  runEffect(Call.AddEvent, EventId.Fire_Burnt, { eventuuId });
}

export const BurnItemFunction = effect(Call.Burn, ({ funStr, eventuuId }) => {
  const { main } = theRun();
  const [named, isThere = "1"] = funStr.split(",");
  const item = tables().item.GetByKey(named || main.chooseUseItem);
  if (item) {
    burn(item, Number.parseInt(isThere, 10) > 0, eventuuId);
    GameLog.Log(named, "使用", item.ID);
  }
  main.chooseUseItem = "";
});
