/** What the home offers on this host: nothing that would find nobody to answer. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { settings } from "../../core/config/settings";
import { ModuleCenter } from "../../core/modules/ModuleCenter";

const { WECHAT, ANDROID, IOS, MI } = PlatformType;
/** Xiaomi doesn't want to see a ranking. */
const withoutRanking: readonly string[] = [MI];
/** There the host, or our app's shell, vouches for a name that others see. */
const withNames: readonly string[] = [WECHAT, ANDROID, IOS];

/** The shell of our own app knows them, and on WeChat the developer's server. Whoever runs the game can switch them off. */
export function hasGiftCodes() {
  const { Platform } = MyGameConfig;
  if (ModuleCenter.PlatformModule.PlatformSettingData()?.CDKMode === false) return false;
  return Platform === WECHAT ? settings.servers.developer !== "" : Platform === ANDROID || Platform === IOS;
}

/** To stay for good can be played alone. */
export const hasEndless = () => !withoutRanking.includes(MyGameConfig.Platform);
export const hasRanking = () => hasEndless() && settings.servers.ranking !== "";
/** Somebody known has a result, and may give it a name. */
export function canQueueUp() {
  const { Platform, IsInWebTest } = MyGameConfig;
  const isKnown = ModuleCenter.PlatformModule.openId !== "";
  return hasRanking() && isKnown && (IsInWebTest || withNames.includes(Platform));
}
