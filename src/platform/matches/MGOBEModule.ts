/**
 * Two players in one run: everybody's game makes the same steps with the same chance, as the match server gives them. It is
 * switched off, and nothing in the game offers it.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { settings } from "../../core/config/settings";
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleBase } from "../../core/modules/ModuleBase";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { SeededRandom } from "../../core/random/SeededRandom";
import { GameCore } from "../../ecs/GameCore";
import { engine } from "../../engine/Engine";
import { MatchClient, OK, type Socket } from "./MatchClient";
import { openSocket } from "./openSocket";
import { RandomPlayerInfo } from "./RandomPlayerInfo";
import type { Frame, News, Question } from "./wire";

export const MatchMode = { Match: "Match", InviteFriend: "InviteFriend", Group: "Group" } as const;
type MatchMode = (typeof MatchMode)[keyof typeof MatchMode];

/** Whom `chooseMode` lets play with whom. */
const matchCodes = ["any", "first", "second", "third"];
const TOGETHER = 2;
/** Seconds that the player may be kept waiting: for the first line, and for one that broke. */
const [ENTERING, COMING_BACK] = [10_000, 100_000];

export class MGOBEModule extends ModuleBase {
  static Instance: MGOBEModule;
  override ModuleName = "数据模块";

  client: MatchClient | null = null;
  matchType: MatchMode | "" = "";
  chooseMode: 0 | 1 | 2 | 3 = 0;
  /** The room or the group to join next. */
  joinTarget = "";
  /** Frames that came before the first one, and how many were run. */
  frames: Frame[] = [];
  frame = 0;
  startFrame = 0;
  hasGetFirstFrame = false;
  seed = 0;
  waitConnect = false;
  aiIcon = "";
  private isLoginStarted = false;
  private isConnected = false;
  private isLeavingGroup = false;
  private readonly random = new SeededRandom();

  /** Tests bring their own line. */
  constructor(private readonly open: (url: string) => Socket = openSocket) {
    super();
  }

  override Init() {
    MGOBEModule.Instance = this;
    ModuleCenter.MGOBEModule = this;
    this.InitOver();
  }

  // ---------- the line ----------

  Login() {
    if (!MyGameConfig.useMatches || !settings.servers.matches) return;
    late.GameHelper.ShowShortWait("正在找船上的人", ENTERING);
    engine.clock.everyFrame(this, this.UpdateConnection);
  }
  UpdateConnection() {
    const { userId } = ModuleCenter.DataModule.GetUser();
    if (!this.isLoginStarted && userId) {
      this.isLoginStarted = true;
      late.GameHelper.HideShortWait();
      this.StartOnlineService(userId);
    }
    if (this.isConnected && !this.client?.isOnline) this.disconnect();
    else if (this.isConnected && this.isBroken) this.breakUp();
    if (this.waitConnect && this.client?.isOnline) {
      late.GameHelper.HideShortWait();
      this.isConnected = true;
      this.waitConnect = false;
    }
  }
  StartOnlineService(openId: string) {
    const { matchGame: gameId, matchSecret: secretKey } = settings.keys;
    this.client = new MatchClient(
      () => this.open(settings.servers.matches),
      { openId, gameId, secretKey },
      (news) => this.hear(news),
      (code) => {
        GameLog.Log("联机服务", code);
        if (code === OK) this.isConnected = !this.waitConnect;
        else late.GameHelper.ShowTip("连不上别的船，先自己过。");
      },
    );
  }

  /** One of the two has gone while they played. */
  private get isBroken() {
    const room = this.client?.room;
    if (!room?.isSynced || room.group === "") return false;
    return room.players.length < TOGETHER || room.players.some(({ isOnline }) => !isOnline);
  }
  private disconnect() {
    this.isConnected = false;
    this.waitConnect = true;
    if (this.client) this.client.room = null;
    ModuleCenter.ResetGame();
    late.GameHelper.ShowTip("网络走开了一会儿。");
    late.GameHelper.ShowShortWait("等网络回来", COMING_BACK);
  }
  private breakUp() {
    void this.LeaveRoom();
    void this.LeaveGroup();
    ModuleCenter.ResetGame();
    late.GameHelper.ShowTip("同船的人先下船了。");
  }

  // ---------- rooms ----------

  /** True when it went well; else the log tells why it didn't. */
  private async ask(what: string, question: Question, given: object = {}) {
    const { code } = (await this.client?.ask(question, given)) ?? { code: -1 };
    GameLog.Log(code === OK ? `${what}成功` : `${what}失败`, code);
    return code === OK;
  }
  private forgetFrames() {
    Object.assign(this, { aiIcon: "", hasGetFirstFrame: false, frames: [], frame: 0 });
  }
  private get own() {
    const { name } = ModuleCenter.DataModule.GetUser().GetData();
    return { name: name || "玩家", status: 1, profile: this.CreatMyData() };
  }

  MatchPlayers() {
    this.forgetFrames();
    return this.ask("匹配", "match", { ...this.own, kind: matchCodes[this.chooseMode] });
  }
  async CreateRoom() {
    this.forgetFrames();
    const isMade = await this.ask("创建房间", "createRoom", { ...this.own, properties: "1" });
    if (!isMade) late.GameHelper.ShowTip("房间创建失败...");
    return isMade;
  }
  async JoinRoom() {
    const isIn = await this.ask("加入房间", "joinRoom", { ...this.own, id: this.joinTarget });
    if (!isIn) late.GameHelper.ShowTip("这条船已经满了。");
    this.joinTarget = "";
    return isIn;
  }
  async LeaveRoom() {
    late.GameHelper.ShowShortWait();
    const isOut = await this.ask("离开房间", "leaveRoom");
    late.GameHelper.HideShortWait();
    return isOut;
  }
  EndMM = () => this.ask("取消匹配", "cancelMatch");
  GetRoomID = async () => GameLog.Log("所在房间", (await this.client?.ask("getRoom"))?.room?.id ?? "");
  ChangedRoomData = (value: unknown) =>
    this.IsRoomOwner() && this.ask("修改房间", "changeRoom", { properties: String(value) });
  UpDataPlayerProfilePara = () => this.ask("更新资料", "changePlayer", { profile: this.CreatMyData() });
  SetRoomPlayerStatus = (status: number) => this.ask("更新状态", "changePlayer", { status });

  // ---------- groups ----------

  CreateGroup() {
    this.forgetFrames();
    return this.ask("创建队伍", "createGroup", { ...this.own, properties: "1" });
  }
  async JoinGroup() {
    const isIn = await this.ask("加入队伍", "joinGroup", { ...this.own, id: this.joinTarget });
    this.joinTarget = "";
    return isIn;
  }
  async LeaveGroup() {
    this.isLeavingGroup = true;
    late.GameHelper.ShowShortWait();
    const isOut = await this.ask("离开队伍", "leaveGroup");
    late.GameHelper.HideShortWait();
    this.isLeavingGroup = false;
    return isOut;
  }
  async MatchGroup() {
    const isAsked = await this.ask("发起匹配", "matchGroup", { kind: matchCodes[this.chooseMode] });
    if (isAsked) await this.SendGroupMatchMsg();
    return isAsked;
  }
  SendGroupMatchMsg = () => this.ask("通知队伍", "sendToGroup", { text: "开始匹配" });
  ChangeGroupData = (value: unknown) =>
    this.IsGroupMaster() && this.ask("修改队伍", "changeGroup", { properties: String(value) });
  UpdateGroupProfile = () => this.ask("更新队伍资料", "changePlayer", { profile: this.CreatMyData() });
  SetGroupPlayerStatus = (status: number) => this.ask("更新队伍状态", "changePlayer", { status });
  RemoveGroupPlayer = (id: string) => this.ask("请出队伍", "removePlayer", { id });

  // ---------- who is there ----------

  IsConnect = () => this.isConnected;
  IsLoginStarted = () => this.isLoginStarted;
  IsInRoom = () => Boolean(this.GetRoomInfo()?.owner);
  IsInGroup = () => !this.isLeavingGroup && Boolean(this.GetGroupInfo()?.owner);
  GetRoomInfo = () => this.client?.room ?? null;
  GetGroupInfo = () => this.client?.group ?? null;
  IsMe = (id = "") => id !== "" && id === this.client?.playerId;
  IsRoomOwner = () => this.IsMe(this.GetRoomInfo()?.owner);
  IsGroupMaster = () => this.IsMe(this.GetGroupInfo()?.owner);
  FindRoomPlayer = (wanted: string) => this.GetRoomInfo()?.players.find(({ id }) => id === wanted) ?? null;

  /** What others see of this player, as a text; and what a text says of them. */
  CreatMyData() {
    const user = ModuleCenter.DataModule.GetUser();
    return JSON.stringify({ diamond: user.diamond, icon: user.GetData().icon });
  }
  GetPlayerCustomProfile(text = ""): { diamond: number; icon: string } {
    const { diamond = 0, icon = "" } = text ? JSON.parse(text) : {};
    return { diamond: Number(diamond), icon: String(icon) };
  }

  // ---------- steps that all make together ----------

  StartFrameSync = () => this.ask("开始帧同步", "startSync");
  SendFrame = (data: unknown) => this.client?.ask("sendFrame", { data });

  private hear(news: News) {
    if (news.news === "frame") return this.takeFrame(news.frame);
    GameLog.Log("联机", news.news);
    if (news.news === "matched" && news.code !== OK) GameLog.Log("匹配失败", news.code);
    if (news.news !== "room") return;
    for (const player of news.room?.players ?? []) {
      if (!player.isRobot) continue;
      this.aiIcon ||= RandomPlayerInfo.getRandomIcon();
      player.profile = JSON.stringify({ icon: this.aiIcon, diamond: 100_000_000 });
    }
  }
  /** Whoever comes later makes up for what he has missed. */
  private takeFrame(frame: Frame) {
    if (this.hasGetFirstFrame) return this.RunFrame(frame);
    this.frames.push(frame);
    if (this.frames.length > 1) return;
    if (frame.id > 1) return void this.RequestFrames(1, frame.id - 1);
    this.hasGetFirstFrame = true;
    this.frames = [];
    this.RunFrame(frame);
  }
  async RequestFrames(from: number, to: number) {
    const { frames: missed = [] } = (await this.client?.ask("getFrames", { from, to })) ?? {};
    const waiting = this.frames;
    this.frames = [];
    this.hasGetFirstFrame = true;
    for (const frame of [...missed, ...waiting]) this.RunFrame(frame);
  }
  RunFrame({ id, seed }: Frame) {
    this.frame++;
    if (this.frame !== id) this.startFrame = id;
    if (this.frame === 1) this.SetRandomSeed(seed);
    this.seed = seed;
    GameCore.Instance?.NetUpdate();
  }

  /** [0, 1), the same for all in the room. */
  NetRandom = () => this.random.Random();
  SetRandomSeed = (seed: number) => this.random.SetSeed(seed);

  SetToMatchType = () => this.play(MatchMode.Match);
  SetToInviteFriendType = () => this.play(MatchMode.InviteFriend);
  SetToGroupType = () => this.play(MatchMode.Group);
  private play(type: MatchMode) {
    this.matchType = type;
    if (GameCore.Instance) GameCore.Instance.netFrame = true;
  }
}
