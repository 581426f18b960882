/** Tells the player that coins or diamonds are missing, and offers some for a video. */
import { playSound } from "../../core/audio/playSound";
import { GameHelper } from "../GameHelper";

export function showNotEnoughCoins() {
  GameHelper.ShowTip("金币不足", GameHelper.GetToolkitImage("Coin"));
  GameHelper.ShowAdVideoGetCoin();
  playSound("Wrong");
}
export function showNotEnoughDiamonds() {
  GameHelper.ShowTip("钻石不足！", GameHelper.GetToolkitImage("Diamond"));
  GameHelper.ShowAdVideoGetDiamond();
  playSound("Wrong");
}
