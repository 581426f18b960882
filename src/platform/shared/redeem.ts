/** Gift codes that the developer's server knows. What a code has brought is given once, however often it is sent. */
import { at } from "../../core/config/addresses";
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { settings } from "../../core/config/settings";
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { AwardItem } from "../../core/vocabulary/awards";
import { storagePlace } from "../../data/save/storagePlace";
import { escapeMarkup } from "../../toolkit/markup";

interface GiftReply {
  /** 1 is good. */
  code?: number;
  /** What it brings ("Coin_Coin_200") and the second from which it can be used again, -1 for never; or why not. */
  data?: { items?: unknown; refreshTime?: unknown } | string;
}
const NEVER = -1;

/** On their way. */
const asked = new Set<string>();

export function redeem(written: string) {
  const code = written.replace(/\s/g, "");
  const { ShowTip } = late.GameHelper;
  const user = ModuleCenter.DataModule.GetUser();
  const used = user.GetData().cdkDataList.find(({ key }) => key === code);
  if (used?.refreshTS === NEVER) return ShowTip("这个瓶子已经回过信了。");
  if (used && TimeMgr.SystemTime < used.refreshTS) return ShowTip("海还在写回信，过些时候再扔。");
  if (!code || asked.has(code)) return;
  asked.add(code);
  const place = storagePlace(user.userId);

  const { ProjectID, v: Version } = MyGameConfig;
  const onReply = ({ code: status, data }: GiftReply) => {
    asked.delete(code);
    if (place !== storagePlace(user.userId)) return; // somebody else has logged in since: it stays good for who threw it
    if (status !== 1) return ShowTip(typeof data === "string" ? escapeMarkup(data) : "海没有看懂这个码。");
    const { items, refreshTime } = (typeof data === "object" && data) || {};
    const awards = Array.isArray(items) ? items.map(String).map(awardOf) : [];
    const seconds = Number(refreshTime);
    const isWhole = awards.length > 0 && awards.every(({ count }) => count > 0 && Number.isFinite(count));
    if (!isWhole || !Number.isFinite(seconds)) return ShowTip("礼包在路上散了，请再试一次。");
    // All of it or nothing: the code stays good for an edition that knows it all.
    if (!awards.every(late.GameHelper.CanGive))
      return ShowTip("礼包里有岛上还没有的东西。码留着，更新以后再扔。");
    const save = user.GetData();
    const others = save.cdkDataList.filter(({ key }) => key !== code);
    save.cdkDataList = [...others, { key: code, refreshTS: seconds === NEVER ? NEVER : seconds * 1000 }];
    user.Save();
    late.GameHelper.GetAwardShow(awards, true, ModuleCenter.UIModule.GetNowTopUIName());
  };
  const onError = (error: unknown) => {
    asked.delete(code);
    GameLog.Log("CDK兑换失败", error);
    ShowTip("浪太大，瓶子漂回来了。过会儿再扔。");
  };
  const address = at(settings.servers.developer, "/gift");
  ModuleCenter.NetModule.Request({ ProjectID, CDKEY: code, Version }, address, {}, onReply, onError);
}

/** "Diamond_Diamond_50": the kind, the id, which may have such lines itself, and how many. */
function awardOf(text: string) {
  const [kind, ...rest] = text.split("_");
  const count = Number(rest.pop());
  return new AwardItem(rest.join("_"), kind, count);
}
