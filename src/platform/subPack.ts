/** Some hosts keep a part of the game's package back until it is asked for. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { GameLog } from "../core/log/GameLog";
import { hostObject } from "./hostObject";

const IN_PARTS = ["WECHAT", "QQ", "OPPO", "VIVO"];

interface SubPackNews {
  onDone(): void;
  onFail(): void;
  /** In percent. */
  onProgress(percent: number): void;
}

export function loadSubPack(name: string, { onDone, onFail, onProgress }: SubPackNews) {
  GameLog.Log("加载子包", name);
  const host = IN_PARTS.includes(MyGameConfig.Platform) ? hostObject() : null;
  if (!host?.loadSubpackage) {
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
