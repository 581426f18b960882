/** What some hosts don't want to see on the home. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";

const withoutGiftCodes: readonly string[] = [PlatformType.TT, PlatformType.KUAISHOU];
const withoutRanking: readonly string[] = [PlatformType.MI];

export const hasGiftCodes = () => !withoutGiftCodes.includes(MyGameConfig.Platform);
export const hasRanking = () => !withoutRanking.includes(MyGameConfig.Platform);
