/** Opens the supply packs, which a run earns by the days that it lasts. */
import { OpenSupplyPackCom } from "../../ui/bindings/InGameUI";
import { OpenPackUI } from "./OpenPackUI";

export class OpenSupplyPackUI extends OpenPackUI<OpenSupplyPackCom> {
  static override UIName = "OpenSupplyPackUI";
  protected readonly Binding = OpenSupplyPackCom;
  protected readonly kind = "supplyPacks";
  protected readonly pool = "SupplyPack1_1";
  protected readonly source = "EventLotteryUI";
}
