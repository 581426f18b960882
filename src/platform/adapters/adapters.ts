/** Creates the adapter for the current host. Hosts that aren't listed have none. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { type HostName, PlatformType } from "../../core/config/PlatformType";
import { hostObject } from "../hostObject";
import type { PlatformBase } from "../PlatformBase";
import { AndroidPlatform } from "./AndroidPlatform";
import { IosPlatform } from "./IosPlatform";
import { TtPlatform } from "./TtPlatform";
import { WxPlatform } from "./WxPlatform";
import { XiaoMiPlatform } from "./XiaoMiPlatform";

const miniGameAdapters: Partial<Record<HostName, new (host: MiniGameHost) => PlatformBase>> = {
  WECHAT: WxPlatform,
  TT: TtPlatform,
  MI: XiaoMiPlatform,
};
const appAdapters = { ANDROID: AndroidPlatform, IOS: IosPlatform };

export function createAdapter(name: HostName): PlatformBase | null {
  if (name === "ANDROID" || name === "IOS") return new appAdapters[name](PlatformType.globals);
  const [Adapter, host] = [miniGameAdapters[name], hostObject()];
  return Adapter && host ? new Adapter(host) : null;
}
