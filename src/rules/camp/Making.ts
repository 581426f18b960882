/** The production of an item at the workbench. */
import type { FormulaRow } from "../../data/tables/rows";
import { FormulaCondition } from "../conditions/counters";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { Guides } from "../Guides";
import { RunHelper } from "../RunHelper";
import { StatKey } from "../words";
import { amountOf } from "./costs";
import { Order } from "./Order";

/** The item that the guide lets new players make. The reward of their second task covers its cost. */
export const GUIDED_FORMULA = "Formula_Axe";

export class Making extends Order<FormulaRow> {
  get product() {
    return this.row.Reward;
  }
  override collect() {
    const isTaken = super.collect();
    const { id, count } = amountOf(this.product);
    if (isTaken) RunHelper.StatGlobal(`${StatKey.MakeItem_}${id}+${count}`);
    return isTaken;
  }

  /** Only the first one, during the guide, is free. */
  override get isFree() {
    const isLed =
      this.row.ID === GUIDED_FORMULA && Guides.isLeading("UseWorkbench") && Guides.getIsUseWorkbench();
    if (!isLed) return false;
    return !Number(StatGlobalCondition.GetStatGlobal(StatKey.MakeItem_ + amountOf(this.product).id));
  }

  protected read(key: string) {
    return FormulaCondition.GetFormula(this.row.ID + key);
  }
  protected write(key: string, value: number) {
    RunHelper.Fun_Formula(`${this.row.ID}${key}=${value}`);
  }
}
