/** On which host the game runs. Some hosts also have the objects of others, so the order counts. */
import type { HostGlobals } from "./HostGlobals";
import type { HostName } from "./PlatformType";

export function findHost({ wx, tt, qq, getAdapterInfo, qg, nativeRuntime }: HostGlobals): HostName {
  if (nativeRuntime) return nativeRuntime.os === "Android" ? "ANDROID" : "IOS";
  if (qg?.setLoadingProgress) return "OPPO";
  if (qg?.getMenuButtonBoundingClientRect) return "MI";
  if (qg) return "VIVO";
  if (getAdapterInfo) return "KUAISHOU";
  if (qq) return "QQ";
  if (tt) return "TT";
  return wx ? "WECHAT" : "WEB";
}
