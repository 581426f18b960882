/** Addresses that depend on the host, or on chance. */
import { at } from "../config/addresses";
import { MyGameConfig } from "../config/MyGameConfig";
import { settings } from "../config/settings";
import { RandomPick } from "../random/RandomPick";

const isQQ = () => MyGameConfig.Platform === "QQ";

export class ServerConfig {
  /** The remote configuration. */
  static GetConfig() {
    const { configOnQQ, functions } = settings.servers;
    return isQQ() ? configOnQQ : at(functions, "/2016-08-15/proxy/KAZ_Config.LATEST/GetConfig/");
  }

  /** One of the clocks, each time anew; "" when there is none. */
  static GetClock() {
    const { clocksOnQQ, clocks } = settings.servers;
    return RandomPick.RandomGet(isQQ() ? clocksOnQQ : clocks) ?? "";
  }
}
