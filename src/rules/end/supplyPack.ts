/** What lies in the packs that a run has earned. */

import { draw } from "../../core/random/draw";
import { AwardType } from "../../core/vocabulary/awards";
import type { LotteryRow } from "../../data/tables/rows";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { tables } from "../data";
import { anyOf, chance } from "../run/now";
import { StatKey } from "../words";

/** One prize of the pool, by weight. */
export function drawPrize(pool: string): LotteryRow {
  const rows = tables().lotteryTable.GetListRows(pool);
  return draw(rows, ({ Weight }) => Weight, chance) ?? rows[0];
}

/** What awards are packed from. It is settled when the prize is handed over, so that no thing is unlocked twice. */
export function prizeOf({ Bonus, Amount1 }: LotteryRow): { text: string; count: number } {
  if (Bonus !== AwardType.Item) return { text: Bonus, count: Amount1 };
  const isLocked = (id: string) => Number(StatGlobalCondition.GetStatGlobal(StatKey.Unlock_Item_ + id)) <= 0;
  const locked = tables()
    .item.GetDatas()
    .filter(({ ID, Unlock }) => Unlock === 1 && isLocked(ID));
  const drawn = anyOf(locked);
  return drawn ? { text: `Item_${drawn.ID}`, count: Amount1 } : { text: AwardType.Diamond, count: 50 };
}
