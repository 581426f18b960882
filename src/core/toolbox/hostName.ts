import { PlatformType } from "../config/PlatformType";

/** Name of the host. Several checks may match; the last one counts. */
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
