/**
 * The part of a facility's screen that upgrades it: its level, what the next level changes, the time left, and a button to
 * finish.
 */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { Facility } from "../../rules/camp/Facility";
import { Guides } from "../../rules/Guides";
import type { Button, Controller, TextField } from "../../toolkit/widgets";
import { GameHelper } from "../../ui/GameHelper";
import { openScreen } from "../../ui/helper/openScreen";
import { finishPriceText, levelUpText } from "./campDisplay";
import { payToFinish } from "./payToFinish";

interface UpgradeWidgets {
  /** Has the pages "idle", "ready" and "upgrade". */
  state: Controller;
  level: TextField;
  /** What the next level changes. */
  info: TextField;
  upgrade: Button;
  timeLeft: TextField;
  /** Finishes a running upgrade at once, for `price`. */
  finish: Button;
  price: TextField;
}

/** Shows a card for each facility that has just reached a new level. */
export function showLevelUps(types: readonly string[]) {
  ModuleCenter.UIModule.GetUI("ResearchLevelUpUI").showLevelUps(types);
}

export class UpgradePanel {
  /** `onUpgraded` has to show the screen anew. */
  constructor(
    private readonly facility: Facility,
    private readonly widgets: UpgradeWidgets,
    private readonly onUpgraded: () => void,
    /** Whether the screen may offer the upgrade already. */
    private readonly canOffer = () => true,
  ) {
    const { upgrade, finish } = widgets;
    upgrade.onClick(() => {
      if (facility.isFree) Guides.UpgradeSpoilsWareStep = 2;
      openScreen("ResearchSubUI", "setNowResearch", facility.type);
    });
    finish.onClick(() => {
      if (facility.isFree) Guides.UpgradeSpoilsWareStep = 4;
      if (payToFinish(facility)) this.finishUpgrade();
    });
  }

  /** Call it before the screen is drawn, and a few times a second. True when the facility has just reached its next level. */
  refresh() {
    const { facility, widgets } = this;
    if (facility.finishWhenDue()) {
      this.finishUpgrade();
      return true;
    }
    const { isRunning, row } = facility;
    const isOffered = facility.isOffered && this.canOffer();
    widgets.state.page = facility.state;
    widgets.level.text = `Lv.${facility.level}`;
    widgets.info.text = isOffered && row ? levelUpText(row, true) : "";
    widgets.upgrade.visible = isOffered && !isRunning;
    widgets.finish.visible = isRunning;
    if (!isRunning) return false;
    widgets.timeLeft.text = GameHelper.getTimeStr(facility.secondsLeft);
    widgets.price.text = finishPriceText(facility);
    return false;
  }

  private finishUpgrade() {
    showLevelUps([this.facility.type]);
    this.onUpgraded();
  }
}
