/** Some hosts keep a part of the game's package back until it is asked for. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { PlatformType } from "../core/config/PlatformType";
import { GameLog } from "../core/log/GameLog";

export interface SubPackNews {
  onDone(): void;
  onFail(): void;
  /** In percent. */
  onProgress(percent: number): void;
}

export function loadSubPack(name: string, { onDone, onFail, onProgress }: SubPackNews) {
  GameLog.Log("加载子包", name);
  const { wx, qq, qg } = PlatformType.globals;
  const host = { WECHAT: wx, QQ: qq, OPPO: qg, VIVO: qg }[MyGameConfig.Platform as string];
  if (MyGameConfig.IsInWebTest || !host?.loadSubpackage) {
    onDone(); // the package is whole
    return;
  }
  const task = host.loadSubpackage({
    name,
    success: () => {
      onDone();
      GameLog.Log("子包加载成功");
    },
    fail: (error) => {
      onFail();
      GameLog.Log("子包加载失败", error);
    },
  });
  task?.onProgressUpdate(({ progress }) => {
    onProgress(progress);
    GameLog.Log("子包下载", progress);
  });
}
