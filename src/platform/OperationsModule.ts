/**
 * Remote settings that the operators change from day to day: which rewards ask for a share in place of a video, how long a
 * share has to take, and feature switches. Without an answer from the server, rewards ask for videos.
 */
import { joinAddress } from "../core/config/addresses";
import { MyGameConfig } from "../core/config/MyGameConfig";
import { PlatformType } from "../core/config/PlatformType";
import { settings } from "../core/config/settings";
import { GameLog } from "../core/log/GameLog";
import { ModuleBase } from "../core/modules/ModuleBase";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { ShareRuleKind } from "../core/vocabulary/offers";
import type { ReportEvent } from "../core/vocabulary/reports";
import { engine } from "../engine/Engine";
import { incrementCounter, readCounter } from "./counters";

interface ShareTag {
  tag: string;
  /** Repeating sequence, such as two shares, then one video. */
  rule: { kind: ShareRuleKind; count: number }[];
  /**
   * `times`: seconds that a share has to take, by failures in a row. `rates`: percent of shares that count regardless
   * of their time.
   */
  times: number[];
  rates: number[];
}
/** Tag whose rules apply to tags without rules of their own. */
const DEFAULT_TAG = "SCORE_STRATEGY";
/** Limit for walking through the rules, in case they never reach a decision. */
const MAX_ROUNDS = 1000;

/** Feature switches, with their defaults. Texts are switches too: "0" is off. */
export class RemoteSwitches {
  TouchOnOff = false;
  BannerOnOff = false;
  RedirectGameLineSwitch = false;
  cheatBoxNewOld = "0";
  /** Grid ads: icons of other games. */
  GridAdOnOff = "0";
}

const isWeChat = () => MyGameConfig.Platform === PlatformType.WECHAT && !MyGameConfig.IsInWebTest;
/** Suffixes of the storage keys that count how often a tag has asked for a share or a video. */
const counterSuffixes = { share: "ShareCount", video: "VideoCount" };

export class OperationsModule extends ModuleBase {
  /** Until `Init` an instance with the defaults, so that callers need no check. */
  static Instance = new OperationsModule();
  override ModuleName = "运营模块";
  remoteSwitches = new RemoteSwitches();
  ShareTagList: ShareTag[] = [];
  nowTag = "";
  nowShareTimeList: number[] = [];
  nowShareRateList: number[] = [];

  override Init() {
    OperationsModule.Instance = this;
    ModuleCenter.OperationsModule = this;
    this.InitOver();
    engine.clock.once(1000, this, this.RequestRemote);
  }

  // ---------- remote settings ----------

  /** Fetches all remote settings. Called again after a login, since settings may differ by player. */
  RequestRemote() {
    this.GetLoadConfig();
    this.User_ReqShareStrategy();
  }
  GetLoadConfig() {
    const { VersionKey, MpCheckChannelKey, GameAuditSwitchKey, vivoLineKey } = MyGameConfig;
    const keys = [VersionKey, MpCheckChannelKey, GameAuditSwitchKey, vivoLineKey];
    this.post<object>("switches", { keys }, (received) => {
      const { remoteSwitches } = this;
      const isKnownSwitch = ([name, value]: [string, unknown]) =>
        Object.hasOwn(remoteSwitches, name) &&
        typeof value === typeof remoteSwitches[name as keyof RemoteSwitches];
      Object.assign(remoteSwitches, Object.fromEntries(Object.entries(received).filter(isKnownSwitch)));
    });
  }
  User_ReqShareStrategy() {
    const { openId } = ModuleCenter.PlatformModule;
    this.post<ShareTag[]>("shares", { openId }, (tags) => {
      this.ShareTagList = tags.filter(isValidTag);
    });
  }

  /** Whether the next reward with this tag asks for a share (and not for a video). */
  GetShareStrategy(tag: string) {
    if (!isWeChat()) return false;
    this.nowTag = tag;
    const entry = this.ShareTagList.find((item) => item.tag === tag);
    if (!entry) return false;
    this.nowShareTimeList = entry.times;
    this.nowShareRateList = entry.rates;
    const defaultRules = this.ShareTagList.find((item) => item.tag === DEFAULT_TAG)?.rule ?? [];
    const rules = entry.rule.length ? entry.rule : defaultRules;
    if (!entry.rule.length && defaultRules.length < 2) return false;
    const remaining = {
      share: readCounter(tag + counterSuffixes.share),
      video: readCounter(tag + counterSuffixes.video),
    };
    for (let round = 0; round < MAX_ROUNDS; round++)
      for (const { kind, count } of rules) {
        remaining[kind] -= count;
        if (remaining[kind] < 0) return kind === ShareRuleKind.share;
      }
    return false;
  }
  CountShareResult(tag: string, isShare: boolean) {
    incrementCounter(tag + (isShare ? counterSuffixes.share : counterSuffixes.video));
  }

  // ---------- friends, and other games ----------

  /** Counts the friends who joined by this player's share cards; `position` names the place in the game that asks. */
  GetInviteCount(position: string, onCount: (count: number) => void, onFail: () => void) {
    const { openId } = ModuleCenter.PlatformModule;
    this.post<number>("invites", { openId, position }, (count) => onCount(Number(count) || 0), onFail);
  }

  ReportRedirectClick(Type: string, TargetAppid: string, Path: string) {
    const { PlatformModule } = ModuleCenter;
    const who = { Openid: PlatformModule.openId, Channel: PlatformModule.GetChannelId() };
    this.post("redirectClick", { ...who, Appid: MyGameConfig.appid, Type, TargetAppid, Path });
  }

  // ---------- reports ----------

  StatisticsEvent(event: ReportEvent, extra = "", number = -1, key = "key") {
    if (isWeChat()) this.post("event", { event, extra, number, key });
  }
  /** Reports to the app's shell, in the publisher's edition only. */
  SendNativeStat(event: number) {
    if (!MyGameConfig.IsInWebTest && PlatformType.IS_VELMOR) PlatformType.globals.jsCallNative_stats?.(event);
  }

  private post<Data>(
    endpoint: string,
    body: object,
    onData: (data: Data) => void = () => {},
    onFail: () => void = () => {},
  ) {
    const address = joinAddress(settings.servers.operations, `/operations/${endpoint}`);
    if (!address || MyGameConfig.IsInWebTest) return onFail();
    const onReply = ({ status, data }: { status?: number; data?: Data }) => {
      if (status !== 1 || data === undefined) throw new Error(`运营没有答应${endpoint}`);
      onData(data);
    };
    ModuleCenter.NetModule.Request(body, address, this, onReply, (error) => {
      GameLog.Log("运营没有回音", error);
      onFail();
    });
  }
}

const isValidTag = ({ tag, rule, times, rates }: ShareTag) =>
  typeof tag === "string" &&
  [times, rates].every((list) => Array.isArray(list) && list.every(Number.isFinite)) &&
  Array.isArray(rule) &&
  rule.every(({ kind, count }) => Object.hasOwn(ShareRuleKind, kind) && count > 0);
