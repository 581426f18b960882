/** Redeems gift codes at the developer's server. A code pays once, however often it is sent. */
import { joinAddress } from "../../core/config/addresses";
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { settings } from "../../core/config/settings";
import { lateImports } from "../../core/lateImports";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { AwardItem } from "../../core/vocabulary/awards";
import { storageSuffix } from "../../data/save/storageSuffix";
import { escapeMarkup } from "../../toolkit/markup";

interface GiftReply {
  /** 1 for success. */
  code?: number;
  /**
   * On success the items ("Coin_Coin_200") and the time from which the code can be used again, in seconds, -1 for
   * never; otherwise the reason of the refusal.
   */
  data?: { items?: unknown; refreshTime?: unknown } | string;
}
const NEVER = -1;

/** Codes whose answer is still to come. */
const pendingCodes = new Set<string>();

export function redeem(input: string) {
  const code = input.replace(/\s/g, "");
  const { ShowTip } = lateImports.GameHelper;
  const user = ModuleCenter.DataModule.GetUser();
  const used = user.GetData().cdkDataList.find(({ key }) => key === code);
  if (used?.refreshTS === NEVER) return ShowTip("这个瓶子已经回过信了。");
  if (used && TimeMgr.SystemTime < used.refreshTS) return ShowTip("海还在写回信，过些时候再扔。");
  if (!code || pendingCodes.has(code)) return;
  pendingCodes.add(code);
  const place = storageSuffix(user.userId);

  const { ProjectID, v: Version } = MyGameConfig;
  const onReply = ({ code: status, data }: GiftReply) => {
    pendingCodes.delete(code);
    // Another player has logged in since; the code stays valid for the one who sent it.
    if (place !== storageSuffix(user.userId)) return;
    if (status !== 1) return ShowTip(typeof data === "string" ? escapeMarkup(data) : "海没有看懂这个码。");
    const { items, refreshTime } = (typeof data === "object" && data) || {};
    const awards = Array.isArray(items) ? items.map(String).map(parseAward) : [];
    const seconds = Number(refreshTime);
    const isValid = awards.length > 0 && awards.every(({ count }) => count > 0 && Number.isFinite(count));
    if (!isValid || !Number.isFinite(seconds)) return ShowTip("礼包在路上散了，请再试一次。");
    // All items or none: a code with an unknown item stays valid for a later version of the game.
    if (!awards.every(lateImports.GameHelper.CanGive))
      return ShowTip("礼包里有岛上还没有的东西。码留着，更新以后再扔。");
    const save = user.GetData();
    const others = save.cdkDataList.filter(({ key }) => key !== code);
    save.cdkDataList = [...others, { key: code, refreshTS: seconds === NEVER ? NEVER : seconds * 1000 }];
    user.Save();
    lateImports.GameHelper.GetAwardShow(awards, true, ModuleCenter.UIModule.GetNowTopUIName());
  };
  const onError = (error: unknown) => {
    pendingCodes.delete(code);
    GameLog.Log("CDK兑换失败", error);
    ShowTip("浪太大，瓶子漂回来了。过会儿再扔。");
  };
  const address = joinAddress(settings.servers.developer, "/gift");
  ModuleCenter.NetModule.Request({ ProjectID, CDKEY: code, Version }, address, {}, onReply, onError);
}

/** Parses "Diamond_Diamond_50": type, id (which may contain underscores itself) and count. */
function parseAward(text: string) {
  const [kind, ...rest] = text.split("_");
  const count = Number(rest.pop());
  return new AwardItem(rest.join("_"), kind, count);
}
