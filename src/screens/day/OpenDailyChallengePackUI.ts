/** Opens the packs for a daily challenge that was won. */
import { OpenDailyChallengePackCom } from "../../ui/bindings/InGameUI";
import { OpenPackUI } from "./OpenPackUI";

export class OpenDailyChallengePackUI extends OpenPackUI<OpenDailyChallengePackCom> {
  static override UIName = "OpenDailyChallengePackUI";
  protected readonly Binding = OpenDailyChallengePackCom;
  protected readonly kind = "challengePacks";
  protected readonly pool = "DailyChallengePack_1";
  protected readonly source = "LotteryUI";
}
