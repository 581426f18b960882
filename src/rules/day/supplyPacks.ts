/** Supply packs, which are earned with the points of survived days and opened after the run. */
import { tables } from "../data";
import type { MainDataComponent } from "../state/MainDataComponent";

/** Mark in the text of the diary page that shows the progress towards the next pack. */
export const PACK_PAGE_MARK = "[SupplyPackProgress]";

/**
 * Points towards the next pack: before and after yesterday's were added. A pack that earlier days have filled already is shown
 * from its first point on. `need` is the number that a pack takes, or -1 if there are no more packs.
 */
export function packProgress({ rewardSupplyPack, supplyPackScore, addSupplyPackScore }: MainDataComponent) {
  const need = tables().gameRule.GetSupplyPackNeedScore(rewardSupplyPack);
  const before = supplyPackScore - addSupplyPackScore;
  return { before: before < need ? before : 0, score: supplyPackScore, need };
}

export function isPackFull(main: MainDataComponent) {
  const { score, need } = packProgress(main);
  return need >= 0 && score >= need;
}

/** Awards one pack, and keeps the remaining points for the next one. */
export function awardPack(main: MainDataComponent) {
  main.supplyPackScore -= packProgress(main).need;
  main.addSupplyPackScore = main.supplyPackScore;
  main.rewardSupplyPack++;
}
/** Awards all packs that have enough points, even if the player hasn't seen the bar fill. */
export function awardFullPacks(main: MainDataComponent) {
  while (isPackFull(main)) awardPack(main);
}
