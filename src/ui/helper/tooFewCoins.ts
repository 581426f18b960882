/** For every counter: coins are missing, and the window that opens offers some. */
import { play } from "../../core/audio/play";
import { GameHelper } from "../GameHelper";

export function tooFewCoins() {
  GameHelper.ShowAdVideoGetCoin();
  play("Wrong");
}
