/** Red packets on Douyin: each run adds coins by its days, and the player opens them on a page of the host. */
import { settings } from "../../core/config/settings";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TtPlatform } from "../../platform/adapters/TtPlatform";
import { GameHelper } from "../../ui/GameHelper";

/** The host, if it has red packets and a server fills them; else null. */
function redPacketHost() {
  const { platform, openId } = ModuleCenter.PlatformModule;
  const { redPackets, redPacketsPage } = settings.servers;
  const isFilled = redPackets && redPacketsPage && openId;
  return isFilled && platform instanceof TtPlatform && platform.IsLuckyCoinAvailable() ? platform : null;
}

export const hasRedPackets = () => redPacketHost() !== null;

export function openRedPackets() {
  redPacketHost()?.OpenLuckyCoinPage(null, () => GameHelper.ShowTip("红包暂时没有回音。"));
}

/** To be called at the end of a run. */
export function fillRedPacket(days: number) {
  const { openId } = ModuleCenter.PlatformModule;
  const showTip = ({ incr_lucky_coin: more }: { incr_lucky_coin: number }) => {
    if (more > 0) GameHelper.ShowTip(`住了${days}天，红包厚了${more}个币。`);
  };
  redPacketHost()?.redPackets.DoLuckyTask(openId, days, showTip, null);
}
