/** Server addresses that depend on the host, or are chosen at random. */
import { joinAddress } from "../config/addresses";
import { MyGameConfig } from "../config/MyGameConfig";
import { settings } from "../config/settings";
import { RandomPick } from "../random/RandomPick";

const isQQ = () => MyGameConfig.Platform === "QQ";

export class ServerConfig {
  /** Address of the remote configuration. */
  static GetConfig() {
    const { configOnQQ, functions } = settings.servers;
    return isQQ() ? configOnQQ : joinAddress(functions, "/2016-08-15/proxy/KAZ_Config.LATEST/GetConfig/");
  }

  /** Address of a randomly chosen time server; "" when none is configured, or the engine is too old to decrypt the answer. */
  static GetClock() {
    if (typeof BigInt === "undefined") return "";
    const { clocksOnQQ, clocks } = settings.servers;
    return RandomPick.RandomGet(isQQ() ? clocksOnQQ : clocks) ?? "";
  }
}
