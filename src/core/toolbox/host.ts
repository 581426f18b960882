/** What testers do to the device, and what it is called. */
import { engine } from "../../engine/Engine";
import { MyGameConfig } from "../config/MyGameConfig";
import { PlatformType } from "../config/PlatformType";

/** The last that fits counts. */
export function GetPlatformName(): string {
  const { wx, qq, qg, tt, nativeRuntime, window, document, location } = PlatformType.globals;
  let name: string = PlatformType.WEB;
  if (wx) name = "WX";
  if (qq) name = PlatformType.QQ;
  else if (qg) name = PlatformType.IS_OPPO_PLATFORM ? PlatformType.OPPO : PlatformType.VIVO;
  if (tt) name = PlatformType.TT;
  if (nativeRuntime) name = PlatformType.IS_Ios ? PlatformType.IOS : PlatformType.ANDROID;
  if (window && document && location) name = PlatformType.H5;
  return name;
}

/** Forgets the player and begins anew, on a web page. Otherwise the running game would write its save again. */
export function GmClearSave() {
  if (!MyGameConfig.IsGM) return;
  engine.storage.clear();
  PlatformType.globals.location?.reload();
}
/** The same on WeChat. */
export function GmClearSaveOnHost() {
  if (!MyGameConfig.IsGM) return;
  engine.storage.clear();
  PlatformType.WX?.restartMiniProgram?.();
}
