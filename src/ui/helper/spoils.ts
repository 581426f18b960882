/** Access to the items that the player keeps between runs, called spoils. */
import { SpoilsCondition } from "../../rules/conditions/counters";
import { RunHelper } from "../../rules/RunHelper";

export const spoils = {
  GetItemCount: SpoilsCondition.GetSpoils,
  ConsumeSpoils(item: string, count: number) {
    RunHelper.Fun_Spoils(`${item}-${count}`);
  },
};
