/** Base of the screens for store and safe box: they sort items, upgrade the facility, and are saved when the player leaves. */
import { player } from "../../rules/data";
import { gridOf, SPOILS_PAGE_ROWS } from "../../rules/grid/bags";
import type { GridBag } from "../../rules/grid/GridBag";
import { RunHelper } from "../../rules/RunHelper";
import type { Button, Component, List } from "../../toolkit/widgets";
import type { GridLayer, PageBtn } from "../../ui/bindings/InGameUI";
import { GridScreen, type GridView } from "../inventory/GridScreen";
import { storePanel } from "../inventory/runPanels";
import { StoreUpgradePanel, type StoreUpgradeView } from "./StoreUpgradePanel";

interface StoreView extends GridView, StoreUpgradeView {
  readonly m_Ware: List<GridLayer>;
  readonly m_PageBtnList: Component & { readonly m_List: List<PageBtn> };
  readonly m_CloseBtn: Button;
}

export abstract class StoreScreen<V extends StoreView> extends GridScreen<V> {
  /** Type of the facility that can be upgraded here. */
  protected abstract readonly facility: string;
  private store: GridBag | null = null;
  private upgradePanel: StoreUpgradePanel | null = null;

  protected override wire(view: V) {
    super.wire(view);
    view.m_CloseBtn.onClick(() => this.leave());
    // Items for the next level are taken out of the save, so it must be up to date.
    view.m_levelUpBtn.on("press", () => this.save());
  }

  override Show() {
    super.Show();
    this.upgradePanel?.Update(); // shows the screen anew if an upgrade has just ended
  }
  override Hide() {
    super.Hide();
    this.store = this.upgradePanel = null;
  }
  protected override frame(view: V) {
    super.frame(view);
    this.upgradePanel?.Update();
  }

  /** Whether the screen may offer the upgrade already. */
  protected get canOfferUpgrade() {
    return true;
  }

  /** Shows the store as it is in the save. */
  protected override fill(view: V) {
    this.store = gridOf(RunHelper.GetSpoilsData(), SPOILS_PAGE_ROWS);
    this.open(storePanel(view, this.store));
    const reopen = () => {
      this.Hide();
      this.Show();
    };
    this.upgradePanel = new StoreUpgradePanel(view, this.facility, reopen, () => this.canOfferUpgrade);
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

  /** There is no fire here in which items could be burnt. */
  protected override throwAway() {}
}
