/** WeChat. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { settings } from "../../core/config/settings";
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ServerApi, type TokenReply } from "../../core/net/ServerApi";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { engine } from "../../engine/Engine";
import { DataHubModule } from "../report/DataHubModule";
import { Banner } from "../road/Banner";
import { Grids } from "../road/Grids";
import { HomeButton } from "../road/HomeButton";
import { askForOpenId, setOpenId, storedOpenId } from "../road/login";
import { Profile } from "../road/profile";
import { RewardVideo, type VideoNews } from "../road/RewardVideo";
import { redeem } from "../road/redeem";
import { MiniGamePlatform } from "./MiniGamePlatform";

/** What the developer's server counts, by number. */
const LOGGED_IN = 1000;
const NEW_PLAYER = 1001;
const LEFT_VIDEO = 1004;
/** A video that was asked for is 300 and its place; ten times as much when it was watched. */
const VIDEO = 300;
const places: Partial<Record<string, number>> = {
  [VideoAdPlace.External_VideoAddEnergy]: 1,
  [VideoAdPlace.External_BlackMarketRefresh]: 2,
  [VideoAdPlace.External_AchievementDoubleReward]: 3,
  [VideoAdPlace.InGame_ExpandWareSlot]: 4,
  [VideoAdPlace.InGame_DoubleReward]: 5,
  [VideoAdPlace.External_VideoAddDiamond]: 6,
  [VideoAdPlace.External_VideoAddCoin]: 7,
  [VideoAdPlace.External_ExerciseSpeedUp]: 8,
  [VideoAdPlace.External_ExerciseNoCost]: 9,
  [VideoAdPlace.External_ExerciseSpeedUpAndNoCost]: 10,
  [VideoAdPlace.External_VideoLottery]: 11,
};

export class WxPlatform extends MiniGamePlatform {
  /** Of the advertisement that brought the player; "" for none. */
  clue_token = "";
  private channelId = "";
  /** Since the start, or since the game was hidden. */
  private onlineSince = 0;
  /** New players are told of once, when they are logged in and their save is there. */
  private readonly isReady = { player: false, save: false };

  constructor(host: MiniGameHost) {
    super(host);
    late.WxPlatform = this;
  }

  override Init() {
    super.Init();
    this.onlineSince = engine.device.now();
    const { clue_token = "", channelId } = this.launch.query ?? {};
    this.clue_token = clue_token;
    if (channelId) this.channelId = `wx_${channelId}`;
    this.ReportData("0");
    const { WECHAT_video, WECHAT_banner } = settings.ads;
    this.video = new RewardVideo(this.host, WECHAT_video, (news, place, error) =>
      this.told[news](place, error),
    );
    this.banner = new Banner(this.host, WECHAT_banner, this.systemInfo, () =>
      DataHubModule.Instance.Report("AD_Banner_LoadSucc", "bottom"),
    );
  }
  override GetChanleId() {
    return this.channelId;
  }

  override Login() {
    const ask = () =>
      askForOpenId(this.host, (openId) => {
        setOpenId(openId);
        this.getToken(openId);
      });
    const known = storedOpenId();
    if (!known) return ask();
    setOpenId(known);
    this.getToken(known, ask);
  }

  /** The server may have forgotten a stored id: then the host is asked who it is. */
  private getToken(openId: string, onRefused = () => {}) {
    const onReply = ({ code, data }: TokenReply) => {
      if (code !== 200 || !data?.token || !data.userId) {
        GameLog.Log("登录失败", code);
        return onRefused();
      }
      const { userId, token } = data;
      Object.assign(ModuleCenter.PlatformModule, { userId, token });
      GameLog.Log("登录成功");
      this.ReportEventId(LOGGED_IN);
      this.isReady.player = true;
      this.reportNewPlayer();
    };
    ServerApi.User_GetToken(openId, this, onReply, () => GameLog.Log("登录失败，服务器没有回音"));
  }
  private reportNewPlayer() {
    const { player, save } = this.isReady;
    if (player && save && ModuleCenter.DataModule.GetUser().isNewUser) this.ReportEventId(NEW_PLAYER);
  }

  private readonly profile = new Profile(this.host);
  override GetUserData(_target: object | null = null, onDone: (() => void) | null = null) {
    this.profile.ask(() => onDone?.());
  }
  override Redeem(code: string) {
    redeem(code);
  }

  private readonly grids = new Grids(this.host, this.systemInfo);
  override GridAdPlace(place: number | null) {
    this.grids.place(place);
  }

  private readonly club = new HomeButton(() => {
    const { windowHeight, screenWidth, screenHeight } = this.systemInfo;
    const top = engine.stage.fitted.top + windowHeight / 7 - (screenHeight / screenWidth > 2 ? 20 : 40);
    const style = { left: 20, top, width: 40, height: 43 };
    return this.host.createGameClubButton?.({ type: "image", icon: "green", style }) ?? null;
  });
  override OnHome(isOpen: boolean) {
    this.club.stand(isOpen);
  }

  override OnGameHide() {
    const now = engine.device.now();
    ServerApi.User_PlayLength(Math.floor((now - this.onlineSince) / 1000), this, null);
    this.onlineSince = now;
  }

  // ---------- reports ----------

  /** The save is loaded. */
  override ReportLaunchLogin() {
    const { scene = "", referrerInfo } = this.launch;
    DataHubModule.Instance.Report_SystemInfo(this.systemInfo);
    DataHubModule.Instance.Report_Login(
      String(scene),
      this.channelId,
      referrerInfo?.appId ?? "",
      this.sourceOpenId,
    );
    this.isReady.save = true;
    this.reportNewPlayer();
  }
  ReportEventId(id: number) {
    ServerApi.User_EventReport(id, this, null);
  }
  /** To whoever placed the advertisement: "0" the game began, "1" a new save, "6" a player came back. */
  ReportData(type: string) {
    if (this.clue_token) ServerApi.User_RequestorData(this.clue_token, type, this, null);
  }

  private videoEventLog(place: string, factor = 1) {
    this.ReportEventId(VIDEO * factor + (places[place] ?? 0));
  }
  private readonly told: Record<VideoNews, (place: string, error?: unknown) => void> = {
    loading: (place) => DataHubModule.Instance.Report("AD_Video_Load", place || "default"),
    missing: (place, error) =>
      DataHubModule.Instance.Report("AD_Video_LoadFail", place || "default", JSON.stringify(error) ?? ""),
    asked: (place) => {
      ServerApi.User_Video(settings.ads.WECHAT_video, 2, this, null);
      this.videoEventLog(place);
    },
    shown: (place) => DataHubModule.Instance.Report("AD_Video_Play", place),
    watched: (place) => {
      ServerApi.User_Video(settings.ads.WECHAT_video, 1, this, null);
      this.videoEventLog(place, 10);
      DataHubModule.Instance.Report("AD_Video_Reward", place);
    },
    left: (place) => {
      this.ReportEventId(LEFT_VIDEO);
      DataHubModule.Instance.Report("AD_Video_Skip", place);
    },
  };
}
