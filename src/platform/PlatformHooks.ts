/** What follows for the host at fixed points of the game's life. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { engine } from "../engine/Engine";

export class PlatformHooks {
  /** All modules are there. */
  static ModuleLoadOver() {}

  /** The save is loaded, and the home is about to open. */
  static UpNetData() {
    if (new Date(engine.device.now()).getTime() >= Date.UTC(2021, 1, 1)) MyGameConfig.use2021NewYear = false;
  }
}
