/** Douyin and its sisters. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { settings } from "../../core/config/settings";
import { GameLog } from "../../core/log/GameLog";
import { LuckyCoinTaskClient } from "../LuckyCoinTaskClient";
import { Banner } from "../road/Banner";
import { HomeButton } from "../road/HomeButton";
import { askForOpenId, setOpenId, storedOpenId } from "../road/login";
import { Recorder } from "../road/Recorder";
import { RewardVideo } from "../road/RewardVideo";
import { MiniGamePlatform } from "./MiniGamePlatform";

/** A server that doesn't answer is asked so often again. */
const AGAIN = 5;

/** Of the button to other games; the host wants all of it. */
const LOOK = {
  left: 1,
  width: 40,
  height: 50,
  lineHeight: 40,
  textColor: "#ffffff",
  fontSize: 16,
  borderRadius: 4,
  borderWidth: 0,
};

export class TtPlatform extends MiniGamePlatform {
  private channelId = "";
  private recorder: Recorder | null = null;

  override Init() {
    super.Init();
    const { krq_xxts: channel } = this.launch.query ?? {};
    if (channel) this.channelId = `tt_${channel}`;
    const { TT_video, TT_banner } = settings.ads;
    this.video = new RewardVideo(this.host, TT_video, (news) => {
      const { partnerAds } = PlatformType.globals;
      if (news === "watched") partnerAds?.checkVideoReport?.(true);
      if (news === "left") partnerAds?.checkVideoFailReport?.(true);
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

  private readonly moreGames = new HomeButton(() => {
    const { ttappidList } = MyGameConfig;
    if (!ttappidList.length || !this.host.createMoreGamesButton) return null;
    return this.host.createMoreGamesButton({
      type: "image",
      image: "icon.png",
      style: { ...LOOK, top: this.systemInfo.windowHeight / 2 },
      appLaunchOptions: ttappidList.map((appId) => ({ appId })),
      onNavigateToMiniGame: (answer) => GameLog.Log("去看别的游戏", answer),
    });
  });
  override OnHome(isOpen: boolean) {
    this.moreGames.stand(isOpen);
  }

  readonly redPackets = new LuckyCoinTaskClient(this.host, this.systemInfo);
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
