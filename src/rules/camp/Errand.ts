/** An errand: a guest searches for items. What he finds is drawn when he returns. */
import { GetWeightRandom } from "../../core/toolbox/random";
import type { EntrustRow } from "../../data/tables/rows";
import { EntrustCondition } from "../conditions/counters";
import { tables } from "../data";
import { RunHelper } from "../RunHelper";
import { amountOf } from "./costs";
import { Order } from "./Order";
import type { Clock } from "./TimedWork";

export class Errand extends Order<EntrustRow> {
  constructor(
    row: EntrustRow,
    now: Clock,
    /** Random number in [0, 1). */
    private readonly nextRandom: () => number,
  ) {
    super(row, now);
  }

  /** The last find, until the next errand is finished. */
  get product() {
    return String(this.read("_Reward") || "");
  }
  /** Only the first cost in the table is used. */
  override get costs() {
    return this.row.Cost.slice(0, 1).map(amountOf);
  }

  protected override finish() {
    const finds = tables()
      .entrustTable.GetDatas()
      .filter(({ ID }) => ID.startsWith(`${this.row.ID}_`));
    const weights = finds.map(({ Weights }) => Weights);
    const find = finds[GetWeightRandom(weights, [], this.nextRandom)];
    if (find) this.write("_Reward", find.Reward);
    super.finish();
  }

  protected read(key: string) {
    return EntrustCondition.GetEntrust(this.row.ID + key);
  }
  protected write(key: string, value: number | string) {
    RunHelper.Fun_Entrust(`${this.row.ID}${key}=${value}`);
  }
}
