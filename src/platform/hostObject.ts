/** Finds the API object of the mini-game host that the game runs in, such as `wx`. */
import type { MiniGameHost } from "../core/config/HostGlobals";
import { MyGameConfig } from "../core/config/MyGameConfig";
import { PlatformType } from "../core/config/PlatformType";

/** Null on a web page, and in our own app. */
export function hostObject(): MiniGameHost | null {
  const { wx, tt, qq, qg } = PlatformType.globals;
  if (MyGameConfig.IsInWebTest) return null;
  const hosts: Partial<Record<string, MiniGameHost>> = {
    WECHAT: wx,
    TT: tt,
    QQ: qq,
    OPPO: qg,
    VIVO: qg,
    MI: qg,
  };
  return hosts[MyGameConfig.Platform] ?? null;
}
