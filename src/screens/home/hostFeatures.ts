/** Features that depend on the host and on its servers: gift codes, endless mode, and ranking. */
import { hostCan } from "../../core/config/hostAbilities";
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { settings } from "../../core/config/settings";
import { ModuleCenter } from "../../core/modules/ModuleCenter";

const { WECHAT, ANDROID, IOS, MI } = PlatformType;

/** Gift codes are checked by the shell of our own app, and on WeChat by the developer's server. `CDKMode` switches them off. */
export function hasGiftCodes() {
  const { Platform } = MyGameConfig;
  if (ModuleCenter.PlatformModule.PlatformSettingData()?.CDKMode === false) return false;
  return Platform === WECHAT ? settings.servers.developer !== "" : Platform === ANDROID || Platform === IOS;
}

/** The endless mode also works without a ranking server, but Xiaomi doesn't want to see a ranking. */
export const hasEndless = () => MyGameConfig.Platform !== MI;
export const hasRanking = () => hasEndless() && settings.servers.ranking !== "";
/** The player is signed in, and may enter his result into the ranking under a name. */
export function canUploadResult() {
  const isKnown = ModuleCenter.PlatformModule.openId !== "";
  return hasRanking() && isKnown && (MyGameConfig.IsInWebTest || hostCan("verify names"));
}
