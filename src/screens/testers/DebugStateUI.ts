/**
 * Testers' screen with the state of the run and its people, as it was when the screen was opened. F8 opens it, the space bar
 * closes it.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { InputNames } from "../../core/input/InputNames";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { nowRun } from "../../rules/run/now";
import { DebugStateUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { describeRun } from "./describeRun";

export class DebugStateUI extends Screen<DebugStateUIComponent> {
  static override UIName = "DebugStateUI";
  override canBeTop = false;
  protected readonly Binding = DebugStateUIComponent;

  protected override wire(view: DebugStateUIComponent) {
    const run = nowRun();
    if (!run) return;
    GameLog.Log("【这一局】", run.main, run.main.sp);
    view.m_text.text = describeRun(run);
    view.onClick(() => this.Hide());
  }

  override onUpdate() {
    if (!MyGameConfig.IsGM) return;
    const { InputModule } = ModuleCenter;
    if (InputModule.IsKeyDown(InputNames.JumpBtn) && nowRun()) this.Show();
    if (InputModule.IsKeyUp("Space") && this.isShown) this.Hide();
  }
}
