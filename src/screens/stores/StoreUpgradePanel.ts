/** The upgrade panel of a store, together with the sign that shows the store's level. */
import { engine } from "../../engine/Engine";
import { camp } from "../../rules/camp/Camp";
import type { Button, Component, Controller, TextField, Widget } from "../../toolkit/widgets";
import { UpgradePanel } from "../camp/UpgradePanel";

export interface StoreUpgradeView {
  readonly m_UpgradeState: Controller;
  readonly m_levelSign: Component & { readonly m_level: TextField };
  readonly m_upLevelInfoText: TextField;
  readonly m_levelUpBtn: Button;
  readonly m_UpgradeReady: Widget;
  readonly m_nothing: Widget;
  readonly m_leftTimeText: TextField;
  readonly m_finishOnceBtn: Button & { readonly m_price: TextField };
}

const REFRESH_INTERVAL_MS = 200;

export class StoreUpgradePanel {
  private readonly panel: UpgradePanel;
  /** Time of the next refresh, in ms of the engine's clock. */
  private nextTime = 0;

  /** `type` is that of the facility. `onUpgraded` has to show the screen anew. */
  constructor(
    private readonly view: StoreUpgradeView,
    type: string,
    onUpgraded: () => void,
    canOffer?: () => boolean,
  ) {
    const widgets = {
      state: view.m_UpgradeState,
      level: view.m_levelSign.m_level,
      info: view.m_upLevelInfoText,
      upgrade: view.m_levelUpBtn,
      timeLeft: view.m_leftTimeText,
      finish: view.m_finishOnceBtn,
      price: view.m_finishOnceBtn.m_price,
    };
    this.panel = new UpgradePanel(camp.facility(type), widgets, onUpgraded, canOffer);
  }

  Update() {
    if (engine.clock.now < this.nextTime) return;
    this.nextTime = engine.clock.now + REFRESH_INTERVAL_MS;
    if (this.panel.refresh()) return; // the screen was shown anew, with another view
    const { m_levelUpBtn, m_UpgradeReady, m_nothing } = this.view;
    m_UpgradeReady.alpha = m_levelUpBtn.visible ? 1 : 0;
    m_nothing.visible = !m_levelUpBtn.visible;
  }
}
