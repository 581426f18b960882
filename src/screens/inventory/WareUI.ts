/** Shows the camp's store and safe box during a run, so that the player can put them in order. */
import { GameLog } from "../../core/log/GameLog";
import type { GridBagRecord } from "../../core/vocabulary/records";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { gridOf, SafeBoxCreateContainerSaveData, STORE_PAGE_ROWS } from "../../rules/grid/bags";
import type { GridBag } from "../../rules/grid/GridBag";
import { StockSnapshot } from "../../rules/grid/StockSnapshot";
import { RunHelper } from "../../rules/RunHelper";
import { theRun } from "../../rules/run/now";
import { WareUIComponent } from "../../ui/bindings/InGameUI";
import { showShoreAndWeather } from "../../ui/common/shore";
import { GridScreen } from "./GridScreen";
import { safePanel, storePanel } from "./runPanels";

export class WareUI extends GridScreen<WareUIComponent> {
  static override UIName = "WareUI";
  override canBeTop = false;
  protected readonly Binding = WareUIComponent;
  private grids: { ware: GridBag; safeBox: GridBag } | null = null;
  private stock: StockSnapshot | null = null;
  private hasThrown = false;
  /** Called when the screen is left after an item was thrown away. */
  onThrown: (() => void) | null = null;

  protected override wire(view: WareUIComponent) {
    super.wire(view);
    view.m_CloseBtn.onClick(() => this.Hide());
    PublisherTracker.TrackAdButton(VideoAdPlace.InGame_ExpandWareSlot);
  }

  Init(record: GridBagRecord) {
    const { view } = this;
    if (!view) return;
    GameLog.Log("WareUI.Init");
    view.m_Mode.page = RunHelper.GetNowIsSpaceMode() ? "Space" : "Normal";
    if (view.m_Mode.page === "Normal") showShoreAndWeather(view.m_day);
    const [ware, safeBox] = [gridOf(record, STORE_PAGE_ROWS), gridOf(SafeBoxCreateContainerSaveData(true))];
    this.grids = { ware, safeBox };
    this.stock = new StockSnapshot(theRun().main);
    this.open(storePanel(view, ware), safePanel(view, safeBox));
  }

  /** Saves the new order, however the screen is left. */
  override Hide() {
    super.Hide();
    this.store();
    this.grids = this.stock = null;
    if (this.hasThrown) this.onThrown?.();
    this.hasThrown = false;
  }
  private store() {
    const main = RunHelper.GetMainCom();
    if (!main || !this.grids || !this.stock?.isCurrent) return;
    main.ware = this.grids.ware.ToJson();
    main.safeBox = this.grids.safeBox.ToJson().items;
  }

  protected override throwAway(id: string, view: WareUIComponent) {
    this.stock?.change(() => super.throwAway(id, view));
    this.hasThrown = true;
  }
}
