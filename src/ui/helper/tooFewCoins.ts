/** For every counter: coins are missing, and the window that opens offers some. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { GameHelper } from "../GameHelper";

export function tooFewCoins() {
  GameHelper.ShowAdVideoGetCoin();
  ModuleCenter.AudioModule.PlayOnce(ResPath.GetSound("Wrong"));
}
