/** Writes what must outlive the game. When the device refuses that is told once, and tried again until it works. */
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { engine } from "../../engine/Engine";

export class DeviceStore {
  /** What is still to be written, by its key. */
  private readonly waiting = new Map<string, string>();

  write(key: string, text: string) {
    try {
      engine.storage.set(key, text);
      this.waiting.delete(key);
    } catch (error) {
      if (this.waiting.size === 0) tell(key, error);
      this.waiting.set(key, text);
    }
  }

  retry() {
    for (const [key, text] of this.waiting) this.write(key, text);
  }
}

function tell(key: string, error: unknown) {
  GameLog.Warn("存档写入失败", key, error);
  ModuleCenter.LogModule.Error(`存档写入失败 ${key} ${error}`, "存档", true);
  // Not at once: the first save is written before there is any screen.
  engine.clock.once(3000, tell, () =>
    late.GameHelper.ShowTip("手机存满了，进度还没存上。腾出一点空间就好。"),
  );
}
