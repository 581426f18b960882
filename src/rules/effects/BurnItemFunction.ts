/**
 * `Burn(Wood)`: burns an item of the camp. Without an id it is the one that the player chose. With `Burn(Wood,0)` the
 * item has been removed already.
 */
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
