/** The lottery table: groups of pools, and the prizes in each pool. */
import { WeightedRandomTable } from "../../core/random/WeightedRandomTable";
import { GameCore } from "../../ecs/GameCore";
import type { LotteryRow, TableFile } from "./rows";
import { TableHandler } from "./TableHandler";

/** The pools of a group such as "ChestRare1", in the order of the table. */
interface LotteryGroup {
  lists: { datas: LotteryRow[] }[];
}

export class LotteryDataHandler extends TableHandler<"LotteryData"> {
  lotteryLists = new Map<string, LotteryGroup>();

  constructor() {
    super("LotteryData", { key: "LotteryID" });
  }

  override Parse(table: TableFile<"LotteryData">) {
    super.Parse(table);
    this.lotteryLists = new Map();
    for (const pool of new Set(this.datas.map(({ LotteryID }) => LotteryID))) {
      const name = pool.slice(0, pool.lastIndexOf("_"));
      const group = this.lotteryLists.get(name) ?? { lists: [] };
      group.lists.push({ datas: this.GetListRows(pool) });
      this.lotteryLists.set(name, group);
    }
  }

  GetListRows(pool: string) {
    return this.datas.filter(({ LotteryID }) => LotteryID === pool);
  }
  GetRowOfList(pool: string, index: number): LotteryRow | null {
    return this.GetListRows(pool)[index] ?? null;
  }

  /** Draws one prize from each pool of a group. Each is a text such as "Coin|3888". */
  DrawGroup(name: string) {
    const { lists } = this.lotteryLists.get(name) ?? { lists: [] };
    return lists.flatMap(({ datas }) => {
      const table = new WeightedRandomTable<LotteryRow>();
      for (const row of datas) table.AddWeightItem(row.Bonus, row.Weight, row);
      table.Calculate();
      const row = table.RandomItemData();
      return row ? [`${row.Bonus}|${drawAmount(row)}`] : [];
    });
  }
}

const drawAmount = ({ Amount1, Amount2 }: LotteryRow) =>
  Amount2 ? Amount1 + Math.floor(GameCore.Random() * (Amount2 - Amount1)) : Amount1;
