/** The screens with a player behind them, and a scene flow that only writes down who leaves. */
import { vi } from "vitest";
import { InGameUIBinder } from "../../../../src/ui/bindings/InGameUI";
import { GameHelper } from "../../../../src/ui/GameHelper";
import { UIModule } from "../../../../src/ui/UIModule";
import { AudioModule } from "../../../../src/core/audio/AudioModule";
import { late } from "../../../../src/core/late";
import { ModuleCenter } from "../../../../src/core/modules/ModuleCenter";
import type { HeadlessDevice } from "../../../../src/engine/device/HeadlessDevice";
import { engine } from "../../../../src/engine/Engine";
import { ConditionMgr } from "../../../../src/rules/language/ConditionMgr";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { registerRules } from "../../../../src/rules/registerRules";
import { screens } from "../../../../src/start/screens";
import { Packages } from "../../../../src/toolkit/Packages";
import type { Widget } from "../../../../src/toolkit/widgets";
import { PlatformModule } from "../../../../src/platform/PlatformModule";
import { SceneFlow } from "../../../../src/world/scenes/SceneFlow";
import { startGame } from "../../data/game";

export async function openHome(device?: HeadlessDevice) {
  const game = startGame(device);
  Object.assign(late, { ConditionMgr, RunHelper, GameHelper, SceneFlow });
  registerRules();
  await Packages.load("res/BaseUI.zip");
  await Packages.load("3DRes/res/InGameUI.zip");
  InGameUIBinder.bindAll();
  new PlatformModule().Init();
  new AudioModule().Init();
  const ui = new UIModule(screens);
  ui.Init();
  game.user.Init();
  const started = vi.spyOn(SceneFlow, "StartMainGame").mockImplementation((_check, _seed, onStart) => onStart?.());
  ui.ShowUI("TopBarUI");
  ui.ShowUI("CoverUI");
  return { ...game, ui, started };
}

export function tap(widget: Widget | null | undefined) {
  if (!widget) throw new Error("There is nothing to tap");
  const { x, y } = widget.toStage(widget.width / 2, widget.height / 2);
  engine.touch.press(1, x, y);
  engine.touch.release(1, x, y);
}
export const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 50) engine.tick(50);
};
