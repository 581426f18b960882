/** The game's way to its host: who plays, and what only the host can do. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { PlatformType } from "../core/config/PlatformType";
import { GameLog } from "../core/log/GameLog";
import { ModuleBase } from "../core/modules/ModuleBase";
import { ModuleCenter } from "../core/modules/ModuleCenter";

/** Their packages are whole from the start. */
const WHOLE: string[] = [
  PlatformType.MI,
  PlatformType.TT,
  PlatformType.ANDROID,
  PlatformType.IOS,
  PlatformType.KUAISHOU,
];

export class PlatformModule extends ModuleBase {
  override ModuleName = "平台模块";
  openId = "";
  userId = "";
  token = "";
  /** What is on or off on this host is settled: remote settings come too late. */
  isConfigLoaded = false;

  override Init() {
    ModuleCenter.PlatformModule = this;
    this.InitOver();
  }

  LoadConfig() {
    if (!MyGameConfig.IsInWebTest) return;
    const settings = ModuleCenter.DataModule.GetPlatform().PlatformData;
    if (settings) settings.UseShare = true;
    this.isConfigLoaded = true;
  }

  /** Fetches a part of the game's package that the host keeps back. Progress is told in percent. */
  LoadSubPack<Target>(
    name: string,
    caller: Target,
    onDone: (this: Target) => void,
    onFail: ((this: Target) => void) | null = null,
    onProgress: ((this: Target, percent: number) => void) | null = null,
  ) {
    GameLog.Log("加载子包", name);
    const { wx, qq, qg } = PlatformType.globals;
    const host = { WECHAT: wx, QQ: qq, OPPO: qg, VIVO: qg }[MyGameConfig.Platform as string];
    if (MyGameConfig.IsInWebTest || WHOLE.includes(MyGameConfig.Platform) || !host?.loadSubpackage) {
      onDone.call(caller);
      return;
    }
    const task = host.loadSubpackage({
      name,
      success: () => {
        onDone.call(caller);
        GameLog.Log("子包加载成功");
      },
      fail: (error) => {
        onFail?.call(caller);
        GameLog.Log("子包加载失败", error);
      },
    });
    task?.onProgressUpdate(({ progress }) => {
      onProgress?.call(caller, progress);
      GameLog.Log("子包下载", progress);
    });
  }
}
