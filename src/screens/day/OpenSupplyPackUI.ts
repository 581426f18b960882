/** Packs for the days that a run has lasted. */
import { OpenSupplyPackCom } from "../../ui/bindings/InGameUI";
import { OpenPackUI } from "./OpenPackUI";

export class OpenSupplyPackUI extends OpenPackUI<OpenSupplyPackCom> {
  static override UIName = "OpenSupplyPackUI";
  protected readonly Binding = OpenSupplyPackCom;
  protected readonly kind = "supplyPacks";
  protected readonly pool = "SupplyPack1_1";
  protected readonly source = "EventLotteryUI";
}
