/** Red packets on Douyin: they grow with the days that a run lasts, and the host has a page on which they are opened. */
import { settings } from "../../core/config/settings";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TtPlatform } from "../../platform/adapters/TtPlatform";
import { GameHelper } from "../../ui/GameHelper";

/** Null where nobody fills them. */
function host() {
  const { platform, openId } = ModuleCenter.PlatformModule;
  const { redPackets, redPacketsPage } = settings.servers;
  const isFilled = redPackets && redPacketsPage && openId;
  return isFilled && platform instanceof TtPlatform && platform.IsLuckyCoinAvailable() ? platform : null;
}

export const hasRedPackets = () => host() !== null;

export function openRedPackets() {
  host()?.OpenLuckyCoinPage(null, () => GameHelper.ShowTip("红包暂时没有回音。"));
}

/** At the end of a run. */
export function fillRedPacket(days: number) {
  const { openId } = ModuleCenter.PlatformModule;
  const tell = ({ incr_lucky_coin: more }: { incr_lucky_coin: number }) => {
    if (more > 0) GameHelper.ShowTip(`住了${days}天，红包厚了${more}个币。`);
  };
  host()?.redPackets.DoLuckyTask(openId, days, tell, null);
}
