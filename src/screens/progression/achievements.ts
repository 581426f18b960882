/** The deeds that the rules have found done, in the order of their list, and their rewards, each of which is paid once. */
import type { AchieveRow } from "../../data/tables/rows";
import { player, tables } from "../../rules/data";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { GameHelper } from "../../ui/GameHelper";

/** The pages of a medal. */
type State = "Unaccalimed" | "Reached" | "Claimed";

export const recordOf = ({ ID }: AchieveRow) =>
  player()
    .GetData()
    .unlockAchieveList.find(({ achieveID }) => achieveID === ID) ?? null;

const shareOf = (row: AchieveRow) => (recordOf(row)?.degreeCompletion ?? 0) / row.Threshold;
export const isDone = (row: AchieveRow) => shareOf(row) >= 1;
export function stateOf(row: AchieveRow): State {
  if (recordOf(row)?.isRevice) return "Claimed";
  return isDone(row) ? "Reached" : "Unaccalimed";
}

/** Those that may be known of: what can be claimed first, then what was claimed, then what is still to be done. */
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

/** "Diamond_20"; several stand behind commas. */
export const rewardsOf = ({ Reward }: AchieveRow) =>
  Reward.split(",").map((text) => {
    const [kind, amount] = text.split("_");
    return { kind, amount: Number.parseInt(amount, 10) || 0 };
  });

/**
 * Claimed and paid in one step, so that both stand in the same save. What can't be claimed is left out, but for what was
 * `promised` twice and then claimed alone: it has its second half still to come.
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
