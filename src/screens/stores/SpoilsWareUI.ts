/** The store for the next runs. While it is being made larger, the next column lies there as a plan. */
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

  protected override fill(view: SpoilsWareUIComponent) {
    super.fill(view);
    const column = RunHelper.GetSpoilsSize() / COLUMN;
    view.m_plan.x = view.m_Ware.x + column * view.m_plan.width;
  }
}
