/** Our own app: asks its shell by the bridge, and hears from it by the same way. What both systems share. */

import { fixed } from "../../core/config/fixed";
import type { HostGlobals } from "../../core/config/HostGlobals";
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { type ConfigReply, ServerApi } from "../../core/net/ServerApi";
import { AwardItem, AwardType } from "../../core/vocabulary/awards";
import { engine } from "../../engine/Engine";
import { PlatformBase } from "../PlatformBase";
import { setOpenId } from "../road/login";

/** By the names that the shell has for them. */
const currencies: Partial<Record<string, AwardType>> = {
  diamond: AwardType.Diamond,
  energy: AwardType.Energy,
};

/** Diamonds. */
const PRESENT = 200;

/** A remote configuration says by its key under which name the switches are. */
const { GameAuditKey, GameAuditSwitchKey, vivoLineKey } = fixed;
const switchesUnder: Partial<Record<string, string>> = {
  [GameAuditKey]: GameAuditSwitchKey,
  [GameAuditSwitchKey]: GameAuditSwitchKey,
  [vivoLineKey]: vivoLineKey,
};

export abstract class AppPlatform extends PlatformBase {
  private onWatched: (() => void) | null = null;
  private onVerdict: ((verdict: number) => void) | null = null;

  constructor(protected readonly app: HostGlobals) {
    super();
  }

  /** The shell learns who plays whenever it does. */
  override Login() {
    engine.clock.repeat(500, this, this.lookForPlayer);
  }
  private lookForPlayer() {
    const { OpenId } = this.app;
    if (!OpenId) return;
    engine.clock.cancel(this, this.lookForPlayer);
    setOpenId(OpenId);
  }

  /** What is on and off may have changed since this edition came out. */
  override LoadConfig() {
    const fail = () => GameLog.Log("没有远程设置，照原来的来");
    ServerApi.User_GetConfig(`${MyGameConfig.ProjectCode}_${MyGameConfig.Platform}`, this, this.follow, fail);
  }
  private follow({ data }: ConfigReply) {
    const { Config = {} } = data ?? {};
    const table = Config[switchesUnder[Config.KeyStr ?? ""] ?? ""];
    if (!table) return;
    try {
      const { PlatformSettingDataList: rows } = typeof table === "string" ? JSON.parse(table) : table;
      if (!rows.some(({ ID }: { ID: string }) => ID === MyGameConfig.Platform)) throw new Error("没有本平台");
      ModuleCenter.DataModule.GetPlatform().Parse({ PlatformSettingDataList: rows });
    } catch (error) {
      GameLog.Warn("远程设置无法读取", (error as Error).message);
    }
  }

  // ---------- a video ----------

  override WatchVideo(onWatched: () => void, place: string, _button: { greyed: boolean } | null = null) {
    GameLog.Log("开启看视频", place);
    this.onWatched = onWatched;
    late.GameHelper.ShowShortWait();
    this.app.jsCallNative_VideoStart?.(place);
  }
  LoadVideoSuccess() {}
  LoadVideoStop() {
    late.GameHelper.HideShortWait();
  }
  /** Pays once, also when the shell has said before that the video is closed. */
  OnCloseWatchVideo() {
    late.GameHelper.HideShortWait();
    const { onWatched } = this;
    this.onWatched = null;
    onWatched?.();
  }
  LoadVideoError() {
    late.GameHelper.HideShortWait();
    late.GameHelper.ShowTip("这会儿没有片子可放，过会儿再来。");
  }
  PlayVideoError() {
    this.LoadVideoError();
  }

  // ---------- what else the shell can do ----------

  override BannerAdShow() {
    this.app.jsCallNative_ShowBanner?.();
  }
  override BannerAdHide() {
    this.app.jsCallNative_HideBanner?.();
  }
  override ShowInterstitialAd() {
    this.app.jsCallNative_ShowInterstitialAd?.();
  }
  /** An icon of another game, at that part of the screen's height and width. */
  override ShowFlotIconAd(heightRate: number, widthRate: number) {
    this.app.jsCallNative_ShowFlotIconAd?.(heightRate, widthRate);
  }
  override HideFlotIconAd() {
    this.app.jsCallNative_HideFlotIconAd?.();
  }
  override CustomFeedback() {
    this.app.jsCallNative_OpenUserFeedbackCallback?.();
  }
  override VibrateShort() {
    this.app.nativeVibrate?.(30);
  }
  override VibrateLong() {
    this.app.nativeVibrate?.(400);
  }

  OnShow() {
    ModuleCenter.PlatformModule.OnShow();
  }
  OnHide() {
    ModuleCenter.PlatformModule.OnHide();
  }

  /** Whether a text may be seen by others: 0 nobody knows, 1 it may, 2 it may not. */
  CheckSensitiveWords(text: string, onVerdict: (verdict: number) => void) {
    this.onVerdict = onVerdict;
    this.app.jsCallNative_verifySensitiveWords?.(text);
  }
  VerifySensitiveWords(verdict: number) {
    const { onVerdict } = this;
    this.onVerdict = null;
    onVerdict?.(verdict);
  }

  override Redeem(code: string) {
    this.app.jsCallNative_InquireRedeemCode?.(code);
  }
  /** What a gift code has brought: {"items": [{"key": "diamond", "count": 5}]}. Nothing is given for what can't be read. */
  protected giveGifts(answer: string) {
    const awards = readGifts(answer);
    if (awards.length) this.give(awards);
    else late.GameHelper.ShowTip("礼包在路上散了，请再试一次。");
  }
  /** The shell has a present for the player, by itself. */
  GrantDiamondReward() {
    const { Diamond } = AwardType;
    this.give([new AwardItem(Diamond, Diamond, PRESENT)]);
  }
  private give(awards: AwardItem[]) {
    late.GameHelper.GetAwardShow(awards, true, ModuleCenter.UIModule.GetNowTopUIName());
  }
}

function readGifts(answer: string) {
  try {
    const { items } = JSON.parse(answer) as { items: { key: string; count: string | number }[] };
    return items
      .map(({ key, count }) => {
        const kind = currencies[key] ?? AwardType.Coin;
        return new AwardItem(kind, kind, Number(count));
      })
      .filter(({ count }) => Number.isFinite(count) && count > 0);
  } catch (error) {
    GameLog.Warn("礼包内容无法读取", (error as Error).message);
    return [];
  }
}
