/** Describes how far the run is, by values that no tap can set back. */
import { RunHelper } from "../../../src/rules/RunHelper";

export function gameProgress() {
  const main = RunHelper.GetMainCom();
  const deal = RunHelper.GetEventDealCom();
  return main ? `day ${main.day}, event ${deal?.nowIndex} of ${deal?.events.length}` : "home";
}
