/** Screen of the player's store. While it is upgraded, its next column is shown as a plan. */
import { player } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { SpoilsWareUIComponent } from "../../ui/bindings/InGameUI";
import { StoreScreen } from "./StoreScreen";

const CELLS_PER_COLUMN = 4;

export class SpoilsWareUI extends StoreScreen<SpoilsWareUIComponent> {
  static override UIName = "SpoilsWareUI";
  static readonly ResearchType = "SpoilsWare";
  protected readonly Binding = SpoilsWareUIComponent;
  protected readonly facility = SpoilsWareUI.ResearchType;

  /** A guide gives the first upgrade for free. It isn't offered before, so that no player pays for it just before that. */
  protected override get canOfferUpgrade() {
    return player().GetSaveKey("ReivceTaskReward2");
  }

  protected override fill(view: SpoilsWareUIComponent) {
    super.fill(view);
    const column = RunHelper.GetSpoilsSize() / CELLS_PER_COLUMN;
    view.m_plan.x = view.m_Ware.x + column * view.m_plan.width;
  }
}
