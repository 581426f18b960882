/** Packing before a run: items in the safe box go along, the others stay at home. */
import type { GridBagRecord } from "../../core/vocabulary/records";
import { GuideStep } from "../../data/save/GuideStep";
import { player } from "../../rules/data";
import { gridOf, SafeBoxCreateContainerSaveData, SPOILS_PAGE_ROWS } from "../../rules/grid/bags";
import type { GridBag } from "../../rules/grid/GridBag";
import { SafeBoxUIComponent } from "../../ui/bindings/InGameUI";
import { GridBagPanel } from "../inventory/GridBagPanel";
import { GridScreen } from "../inventory/GridScreen";
import { storePanel } from "../inventory/runPanels";

export class SafeBoxUI extends GridScreen<SafeBoxUIComponent> {
  static override UIName = "SafeBoxUI";
  protected readonly Binding = SafeBoxUIComponent;
  private grids: { safeBox: GridBag; store: GridBag } | null = null;

  protected override wire(view: SafeBoxUIComponent) {
    super.wire(view);
    const save = player();
    view.m_firstTip.visible = !save.GetSaveKey(GuideStep.SafeBoxFirstOpen);
    if (view.m_firstTip.visible) save.AddSaveKey(GuideStep.SafeBoxFirstOpen, "true");
    view.m_finger.visible = !save.GetSaveKey(GuideStep.SafeBox);
    view.m_SaveBtn.m_finger.visible = false;
  }

  /** Exactly one of the callbacks is called, once, after all items have been stored. */
  Init(spoils: GridBagRecord, onConfirm?: () => void, onCancel?: () => void) {
    const { view } = this;
    if (!view) return;
    const [safeBox, store] = [
      gridOf(SafeBoxCreateContainerSaveData(false)),
      gridOf(spoils, SPOILS_PAGE_ROWS),
    ];
    this.grids = { safeBox, store };
    const safePanel = new GridBagPanel(view.m_SafeBox);
    safePanel.slotBgType = "steel";
    safePanel.Show(safeBox);
    this.open(safePanel, storePanel(view, store));
    view.m_SaveBtn.onClick(() => {
      if (!player().GetSaveKey(GuideStep.SafeBox)) player().AddSaveKey(GuideStep.SafeBox, "true");
      this.SaveAndClose(onConfirm);
    });
    view.m_CloseBtn.onClick(() => this.SaveAndClose(onCancel));
  }

  protected override frame(view: SafeBoxUIComponent) {
    super.frame(view);
    if (!view.m_finger.visible || !this.grids?.safeBox.GetItemIDList().length) return;
    view.m_finger.visible = false;
    view.m_SaveBtn.m_finger.visible = true;
  }

  /** Writes both grids into the save before the run begins, since it takes the items from there. */
  private SaveAndClose(then?: () => void) {
    const { grids } = this;
    if (!grids) return;
    this.putBack();
    this.grids = null;
    player().SetSpoils(grids.store.ToJson().items);
    player().SetSafeBox(grids.safeBox.ToJson().items);
    this.Hide();
    then?.();
  }

  /** Items that are thrown away here bring nothing. */
  protected override throwAway() {}
}
