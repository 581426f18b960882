/** Douyin and its sisters. */
import { PlatformType } from "../../core/config/PlatformType";
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import { LuckyCoinTaskClient } from "../LuckyCoinTaskClient";
import { Banner } from "../road/Banner";
import { askForOpenId, setOpenId, storedOpenId } from "../road/login";
import { Recorder } from "../road/Recorder";
import { RewardVideo } from "../road/RewardVideo";
import { MiniGamePlatform } from "./MiniGamePlatform";

/** A server that doesn't answer is asked so often again. */
const AGAIN = 5;

export class TtPlatform extends MiniGamePlatform {
  private channelId = "";
  private recorder: Recorder | null = null;

  override Init() {
    super.Init();
    const { krq_xxts: channel } = this.launch.query ?? {};
    if (channel) this.channelId = `tt_${channel}`;
    const { TT_video, TT_banner } = settings.ads;
    this.video = new RewardVideo(this.host, TT_video, (news) => {
      if (news === "watched") PlatformType.globals.partnerAds?.checkVideoReport?.(true);
    });
    this.banner = new Banner(this.host, TT_banner, this.systemInfo);
    this.recorder = new Recorder(this.host);
  }
  override GetChanleId() {
    return this.channelId;
  }

  /** The host is asked each time, for another player may sit before it by now. */
  override Login(force = false) {
    const known = storedOpenId();
    if (known) setOpenId(known);
    askForOpenId(this.host, setOpenId, force, AGAIN);
  }

  override ShowInterstitialAd() {
    const { TT_interstitial: adUnitId } = settings.ads;
    if (!adUnitId || !this.host.createInterstitialAd) return;
    const ad = this.host.createInterstitialAd({ adUnitId });
    const fail = (error: unknown) => GameLog.Log("插屏没有来", error);
    ad.onError(fail);
    ad.load()
      .then(() => ad.show(), fail)
      .catch(fail);
  }

  readonly redPackets = new LuckyCoinTaskClient(this.host, this.systemInfo.appName);
  OpenLuckyCoinPage(onOk: ((result: unknown) => void) | null, onFail: ((error: unknown) => void) | null) {
    this.redPackets.OpenLuckySchema(onOk, onFail);
  }

  override recordScreenStart() {
    this.recorder?.start();
  }
  override recordScreenEnd() {
    this.recorder?.stop();
  }
  override shareRecordVideo(onShared: (() => void) | null, onFail: (() => void) | null = null) {
    this.recorder?.share(onShared, onFail);
  }
}
