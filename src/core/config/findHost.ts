/**
 * Detects the host on which the game runs. Some hosts also provide the objects of other hosts, so the order of the
 * checks matters.
 */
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
