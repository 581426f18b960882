/** What both stores of the camp share: they are put in order, get better, and are saved when one leaves. */
import { player } from "../../rules/data";
import { gridOf, SPOILS_PAGE } from "../../rules/grid/bags";
import type { GridBag } from "../../rules/grid/GridBag";
import { RunHelper } from "../../rules/RunHelper";
import type { Button, Component, List } from "../../toolkit/widgets";
import type { GridLayer, PageBtn } from "../../ui/bindings/InGameUI";
import { GridScreen, type GridView } from "../inventory/GridScreen";
import { storePanel } from "../inventory/runPanels";
import { RaisingCorner, type RaisingView } from "./RaisingCorner";

interface StoreView extends GridView, RaisingView {
  readonly m_Ware: List<GridLayer>;
  readonly m_PageBtnList: Component & { readonly m_List: List<PageBtn> };
  readonly m_CloseBtn: Button;
}

export abstract class StoreScreen<V extends StoreView> extends GridScreen<V> {
  protected abstract readonly facility: string;
  private store: GridBag | null = null;
  private corner: RaisingCorner | null = null;

  protected override wire(view: V) {
    super.wire(view);
    view.m_CloseBtn.onClick(() => this.leave());
    // What is handed over for the next level comes out of the save.
    view.m_levelUpBtn.on("press", () => this.save());
  }

  override Show() {
    super.Show();
    this.corner?.Update(); // may begin all of it anew
  }
  override Hide() {
    super.Hide();
    this.store = this.corner = null;
  }
  protected override frame(view: V) {
    super.frame(view);
    this.corner?.Update();
  }

  /** Whether it can get better here by now. */
  protected get mayOffer() {
    return true;
  }

  /** As the save has it. */
  protected override fill(view: V) {
    this.store = gridOf(RunHelper.GetSpoilsData(), SPOILS_PAGE);
    this.open(storePanel(view, this.store));
    const renew = () => {
      this.Hide();
      this.Show();
    };
    this.corner = new RaisingCorner(view, this.facility, renew, () => this.mayOffer);
  }
  protected save() {
    this.putBack();
    if (this.store) player().SetSpoils(this.store.ToJson().items);
  }
  protected leave() {
    this.save();
    this.Hide();
    this.ShowUI("CoverUI");
  }

  /** Nobody sits by a fire here. */
  protected override throwAway() {}
}
