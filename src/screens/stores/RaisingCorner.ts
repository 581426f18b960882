/** The corner of a store that makes it better, and its sign with the level. */
import { engine } from "../../engine/Engine";
import { camp } from "../../rules/camp/Camp";
import type { Button, Component, Controller, TextField, Widget } from "../../toolkit/widgets";
import { RaisingPart } from "../camp/RaisingPart";

export interface RaisingView {
  readonly m_UpgradeState: Controller;
  readonly m_levelSign: Component & { readonly m_level: TextField };
  readonly m_upLevelInfoText: TextField;
  readonly m_levelUpBtn: Button;
  readonly m_UpgradeReady: Widget;
  readonly m_nothing: Widget;
  readonly m_leftTimeText: TextField;
  readonly m_finishOnceBtn: Button & { readonly m_price: TextField };
}

/** ms */
const PACE = 200;

export class RaisingCorner {
  private readonly part: RaisingPart;
  private next = 0;

  /** `onRaised`: the screen shows itself anew. */
  constructor(
    private readonly view: RaisingView,
    type: string,
    onRaised: () => void,
    mayOffer?: () => boolean,
  ) {
    const widgets = {
      state: view.m_UpgradeState,
      level: view.m_levelSign.m_level,
      info: view.m_upLevelInfoText,
      raise: view.m_levelUpBtn,
      timeLeft: view.m_leftTimeText,
      finish: view.m_finishOnceBtn,
      price: view.m_finishOnceBtn.m_price,
    };
    this.part = new RaisingPart(camp.facility(type), widgets, onRaised, mayOffer);
  }

  Update() {
    if (engine.clock.now < this.next) return;
    this.next = engine.clock.now + PACE;
    if (this.part.refresh()) return; // this view is gone
    const { m_levelUpBtn, m_UpgradeReady, m_nothing } = this.view;
    m_UpgradeReady.alpha = m_levelUpBtn.visible ? 1 : 0;
    m_nothing.visible = !m_levelUpBtn.visible;
  }
}
