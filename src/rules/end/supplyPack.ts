/** Contents of the packs that a run has earned. */
import { drawWeighted } from "../../core/random/drawWeighted";
import { AwardType } from "../../core/vocabulary/awards";
import type { LotteryRow } from "../../data/tables/rows";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { tables } from "../data";
import { nextRandom, pickRandom } from "../run/now";
import { StatKey } from "../words";

/** Draws one prize from the pool, by weight. */
export function drawPrize(pool: string): LotteryRow {
  const rows = tables().lotteryTable.GetListRows(pool);
  return drawWeighted(rows, ({ Weight }) => Weight, nextRandom) ?? rows[0];
}

/**
 * Converts a prize into an award. A locked item is only chosen here, when the prize is handed over, so that none is
 * unlocked twice.
 */
export function awardOf({ Bonus, Amount1 }: LotteryRow): { text: string; count: number } {
  if (Bonus !== AwardType.Item) return { text: Bonus, count: Amount1 };
  const isLocked = (id: string) => Number(StatGlobalCondition.GetStatGlobal(StatKey.Unlock_Item_ + id)) <= 0;
  const locked = tables()
    .item.GetDatas()
    .filter(({ ID, Unlock }) => Unlock === 1 && isLocked(ID));
  const drawn = pickRandom(locked);
  return drawn ? { text: `Item_${drawn.ID}`, count: Amount1 } : { text: AwardType.Diamond, count: 50 };
}
