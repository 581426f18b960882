/** The start splash: its bar fills in three seconds, and stops while the age rating notice is open. */
import { lateImports } from "../../core/lateImports";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { InitStage } from "../../core/vocabulary/reports";
import { StartUIComponent } from "../bindings/BaseUI";
import { Screen } from "../view/Screen";
import { showProgress, wireAgeNotice } from "./loadingBar";

const DURATION_SECONDS = 3;

export class StartUI extends Screen<StartUIComponent> {
  static override UIName = "StartUI";
  protected readonly Binding = StartUIComponent;
  time = DURATION_SECONDS;
  stopTime = false;
  simulationValue = 0;

  protected override wire(view: StartUIComponent) {
    this.time = DURATION_SECONDS;
    this.stopTime = false;
    wireAgeNotice(view, (open) => {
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
    this.simulationValue = Math.min(DURATION_SECONDS, DURATION_SECONDS - this.time);
    this.SetProgress(this.simulationValue / DURATION_SECONDS);
    if (this.time >= 0) return;
    ModuleCenter.UIModule.HideUI("StartUI");
    lateImports.PublisherTracker.TrackInitStage(InitStage.Cover);
  }

  SetProgress(fraction: number) {
    if (this.view) showProgress(this.view, fraction);
  }
}
