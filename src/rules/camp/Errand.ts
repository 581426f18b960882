/** Somebody goes and looks for things. What he has found is drawn when he comes back. */
import { GetWeightRandom } from "../../core/toolbox/chance";
import type { EntrustRow } from "../../data/tables/rows";
import { EntrustCondition } from "../conditions/counters";
import { tables } from "../data";
import { RunHelper } from "../RunHelper";
import { Order } from "./Order";
import type { Clock } from "./TimedWork";
import { amountOf } from "./things";

export class Errand extends Order<EntrustRow> {
  constructor(
    row: EntrustRow,
    now: Clock,
    /** From 0 to below 1. */
    private readonly chance: () => number,
  ) {
    super(row, now);
  }

  /** Of the last time, until the next one is over. */
  get product() {
    return String(this.read("_Reward") || "");
  }
  /** Only the first one is asked for. */
  override get costs() {
    return this.row.Cost.slice(0, 1).map(amountOf);
  }

  protected override finish() {
    const finds = tables()
      .entrustTable.GetDatas()
      .filter(({ ID }) => ID.startsWith(`${this.row.ID}_`));
    const weights = finds.map(({ Weights }) => Weights);
    const find = finds[GetWeightRandom(weights, [], this.chance)];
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
