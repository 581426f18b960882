/** Which adapter speaks for which host; the others offer nothing that the game could use. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { type HostName, PlatformType } from "../../core/config/PlatformType";
import { hostObject } from "../hostObject";
import type { PlatformBase } from "../PlatformBase";
import { AndroidPlatform } from "./AndroidPlatform";
import { IosPlatform } from "./IosPlatform";
import { TtPlatform } from "./TtPlatform";
import { WxPlatform } from "./WxPlatform";
import { XiaoMiPlatform } from "./XiaoMiPlatform";

const miniGames: Partial<Record<HostName, new (host: MiniGameHost) => PlatformBase>> = {
  WECHAT: WxPlatform,
  TT: TtPlatform,
  MI: XiaoMiPlatform,
};
const apps = { ANDROID: AndroidPlatform, IOS: IosPlatform };

export function adapterFor(name: HostName): PlatformBase | null {
  if (name === "ANDROID" || name === "IOS") return new apps[name](PlatformType.globals);
  const [Adapter, host] = [miniGames[name], hostObject()];
  return Adapter && host ? new Adapter(host) : null;
}
