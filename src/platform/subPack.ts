/** Loads a subpackage: a part of the game's package that some hosts download only on request. */
import { hostCan } from "../core/config/hostAbilities";
import { GameLog } from "../core/log/GameLog";
import { hostObject } from "./hostObject";

interface SubPackCallbacks {
  onDone(): void;
  onFail(): void;
  onProgress(percent: number): void;
}

export function loadSubPack(name: string, { onDone, onFail, onProgress }: SubPackCallbacks) {
  GameLog.Log("加载子包", name);
  const host = hostCan("load parts") ? hostObject() : null;
  if (!host?.loadSubpackage) {
    onDone(); // other hosts load the parts when a file in them is first needed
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
