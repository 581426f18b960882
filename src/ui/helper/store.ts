/** Things that the player keeps between runs. */
import { SpoilsCondition } from "../../rules/conditions/counters";
import { RunHelper } from "../../rules/RunHelper";

export const store = {
  GetItemCount: SpoilsCondition.GetSpoils,
  ConsumeSpoils(item: string, count: number) {
    RunHelper.Fun_Spoils(`${item}-${count}`);
  },
};
