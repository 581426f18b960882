/** The start splash: a bar that fills in three seconds, and waits while somebody reads the notice on ages. */

import { late } from "../../core/late";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { InitStage } from "../../core/vocabulary/reports";
import { StartUIComponent } from "../bindings/BaseUI";
import { Screen } from "../view/Screen";
import { showProgress, wireNotice } from "./progress";

const SECONDS = 3;

export class StartUI extends Screen<StartUIComponent> {
  static override UIName = "StartUI";
  protected readonly Binding = StartUIComponent;
  time = SECONDS;
  stopTime = false;
  simulationValue = 0;

  protected override wire(view: StartUIComponent) {
    this.time = SECONDS;
    this.stopTime = false;
    wireNotice(view, (open) => {
      this.stopTime = open;
    });
  }

  override Show() {
    super.Show();
    this.simulationValue = 0;
  }

  protected override frame() {
    if (this.stopTime) return;
    this.time -= TimeMgr.TimeDelta;
    this.simulationValue = Math.min(SECONDS, SECONDS - this.time);
    this.SetProgress(this.simulationValue / SECONDS);
    if (this.time >= 0) return;
    ModuleCenter.UIModule.HideUI("StartUI");
    late.PublisherTracker.TrackInitStage(InitStage.Cover);
  }

  SetProgress(fraction: number) {
    if (this.view) showProgress(this.view, fraction);
  }
}
