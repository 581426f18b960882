/** The corner of a facility's own screen that makes it better: level, what the next one gives, time left, finish now. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { Facility } from "../../rules/camp/Facility";
import { Guides } from "../../rules/Guides";
import type { Button, Controller, TextField } from "../../toolkit/widgets";
import { GameHelper } from "../../ui/GameHelper";
import { open } from "../../ui/helper/open";
import { hurry } from "./hurry";
import { gives, priceOf } from "./look";

interface RaisingWidgets {
  /** Its pages: "idle", "ready" and "upgrade". */
  state: Controller;
  level: TextField;
  /** What the next level gives. */
  info: TextField;
  raise: Button;
  timeLeft: TextField;
  finish: Button;
  price: TextField;
}

/** Opens the card of what has just got better. */
export function celebrate(types: readonly string[]) {
  ModuleCenter.UIModule.GetUI("ResearchLevelUpUI").celebrate(types);
}

export class RaisingPart {
  /** `onRaised`: the screen shows itself anew. */
  constructor(
    private readonly facility: Facility,
    private readonly widgets: RaisingWidgets,
    private readonly onRaised: () => void,
    /** There are screens that offer it only later. */
    private readonly mayOffer = () => true,
  ) {
    const { raise, finish } = widgets;
    raise.onClick(() => {
      if (facility.isFree) Guides.UpgradeSpoilsWareStep = 2;
      open("ResearchSubUI", "setNowResearch", facility.type);
    });
    finish.onClick(() => {
      if (facility.isFree) Guides.UpgradeSpoilsWareStep = 4;
      if (hurry(facility)) this.raised();
    });
  }

  /** Call it before the screen is drawn, and a few times a second. True when the facility has just got better. */
  refresh() {
    const { facility, widgets } = this;
    if (facility.finishWhenDue()) {
      this.raised();
      return true;
    }
    const { isRunning, row } = facility;
    const isOffered = facility.isOffered && this.mayOffer();
    widgets.state.page = facility.state;
    widgets.level.text = `Lv.${facility.level}`;
    widgets.info.text = isOffered && row ? gives(row, true) : "";
    widgets.raise.visible = isOffered && !isRunning;
    widgets.finish.visible = isRunning;
    if (!isRunning) return false;
    widgets.timeLeft.text = GameHelper.getTimeStr(facility.secondsLeft);
    widgets.price.text = priceOf(facility);
    return false;
  }

  private raised() {
    celebrate([this.facility.type]);
    this.onRaised();
  }
}
