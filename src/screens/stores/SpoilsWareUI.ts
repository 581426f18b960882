/** The store for the next runs. While it is being made larger, the next column lies there as a plan. */
import { player } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { SpoilsWareUIComponent } from "../../ui/bindings/InGameUI";
import { StoreScreen } from "./StoreScreen";

/** Cells of a column. */
const COLUMN = 4;

export class SpoilsWareUI extends StoreScreen<SpoilsWareUIComponent> {
  static override UIName = "SpoilsWareUI";
  static readonly ResearchType = "SpoilsWare";
  protected readonly Binding = SpoilsWareUIComponent;
  protected readonly facility = SpoilsWareUI.ResearchType;

  /** The first time is free for whoever has been led so far: nobody shall pay for it just before. */
  protected override get mayOffer() {
    return player().GetSaveKey("ReivceTaskReward2");
  }

  protected override fill(view: SpoilsWareUIComponent) {
    super.fill(view);
    const column = RunHelper.GetSpoilsSize() / COLUMN;
    view.m_plan.x = view.m_Ware.x + column * view.m_plan.width;
  }
}
