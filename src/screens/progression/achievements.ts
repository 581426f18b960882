/** State, order and rewards of the player's achievements. Each reward is paid once. */
import type { AchieveRow } from "../../data/tables/rows";
import { player, tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { GameHelper } from "../../ui/GameHelper";

/** Also the names of a medal's pages. */
type State = "Unaccalimed" | "Reached" | "Claimed";

export const recordOf = ({ ID }: AchieveRow) =>
  player()
    .GetData()
    .unlockAchieveList.find(({ achieveID }) => achieveID === ID) ?? null;

/** Reached share of the threshold; 1 or more when the achievement is done. */
const shareOf = (row: AchieveRow) => (recordOf(row)?.degreeCompletion ?? 0) / row.Threshold;
export const isDone = (row: AchieveRow) => shareOf(row) >= 1;
export function stateOf(row: AchieveRow): State {
  if (recordOf(row)?.isRevice) return "Claimed";
  return isDone(row) ? "Reached" : "Unaccalimed";
}

/** Achievements that the player may see: first those with a reward to claim, then the claimed ones, then all others. */
export function shownAchievements() {
  const rank = (row: AchieveRow) => {
    const record = recordOf(row);
    if (!record) return -1;
    return record.isRevice ? Math.min(shareOf(row), 1) : 2;
  };
  return tables()
    .achieve.GetDataList()
    .filter((row) => (row.Visible !== "" && ConditionMgr.IsOK(row.Visible)) || isDone(row))
    .map((row) => ({ row, rank: rank(row) }))
    .sort((a, b) => b.rank - a.rank)
    .map(({ row }) => row);
}

/** Reads rewards such as "Diamond_20,Coin_30". */
export const rewardsOf = ({ Reward }: AchieveRow) =>
  Reward.split(",").map((text) => {
    const [kind, amount] = text.split("_");
    return { kind, amount: Number.parseInt(amount, 10) || 0 };
  });

/**
 * Marks achievements as claimed and pays their rewards `times` times, in one step, so that both are in the same save. Rows that
 * can't be claimed are skipped, except `promised` ones: their double reward was promised, but they have been claimed singly
 * since then, and now get the second half. Returns whether anything was paid.
 */
export function claimAchievements(
  rows: readonly AchieveRow[],
  times: 1 | 2,
  promised: readonly AchieveRow[] = [],
) {
  const awards = rows.flatMap((row) => {
    const state = stateOf(row);
    const isHalf = state === "Claimed" && promised.includes(row);
    if (state !== "Reached" && !isHalf) return [];
    const record = recordOf(row);
    if (record && !isHalf) player().UnlockAchieve({ ...record, isRevice: true });
    const share = isHalf ? 1 : times;
    return rewardsOf(row).map(({ kind, amount }) => GameHelper.PackageAwardData(kind, kind, amount * share));
  });
  GameHelper.GetAwardShow(awards, true, "AchievementInfoView");
  return awards.length > 0;
}
