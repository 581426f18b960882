/** For every counter: tells that coins are missing, and offers some. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { GameHelper } from "../GameHelper";

export function tooFewCoins() {
  GameHelper.ShowTip("金币不足", GameHelper.GetToolkitImage("Coin"));
  GameHelper.ShowAdVideoGetCoin();
  ModuleCenter.AudioModule.PlayOnce(ResPath.GetSound("Wrong"));
}
