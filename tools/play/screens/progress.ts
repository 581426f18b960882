/** How far the game is: only what no other tap undoes. */
import { RunHelper } from "../../../src/rules/RunHelper";

export function progress() {
  const main = RunHelper.GetMainCom();
  const deal = RunHelper.GetEventDealCom();
  return main ? `day ${main.day}, event ${deal?.nowIndex} of ${deal?.events.length}` : "home";
}
