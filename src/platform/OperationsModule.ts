/**
 * What the operators of the game decide from day to day: when a reward asks for a share in place of a video, how long that
 * has to take, and what is on or off. As long as they say nothing, videos are asked for, and the standard holds.
 */
import { at } from "../core/config/addresses";
import { MyGameConfig } from "../core/config/MyGameConfig";
import { PlatformType } from "../core/config/PlatformType";
import { settings } from "../core/config/settings";
import { GameLog } from "../core/log/GameLog";
import { ModuleBase } from "../core/modules/ModuleBase";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { ShareRuleKind } from "../core/vocabulary/offers";
import type { ReportEvent } from "../core/vocabulary/reports";
import { engine } from "../engine/Engine";
import { countOf, countUp } from "./counts";

interface ShareTag {
  tag: string;
  /** In turn: two shares, then a video, and from the start. */
  rule: { kind: ShareRuleKind; count: number }[];
  /** Seconds away from the game, by how often it has failed; and percent of shares that count in any case. */
  times: number[];
  rates: number[];
}
/** Its rules are for tags without any. */
const STANDARD = "SCORE_STRATEGY";
/** So many rounds of rules say no more than one. */
const ROUNDS = 1000;

/** "0" is off, too. */
export class RemoteSwitches {
  TouchOnOff = false;
  BannerOnOff = false;
  RedirectGameLineSwitch = false;
  cheatBoxNewOld = "0";
  /** Icons of other games. */
  GridAdOnOff = "0";
}

const isWeChat = () => MyGameConfig.Platform === PlatformType.WECHAT && !MyGameConfig.IsInWebTest;
/** Where it is counted how often a tag has asked for one. */
const keys = { share: "ShareCount", video: "VideoCount" };

export class OperationsModule extends ModuleBase {
  /** Before the start, one to whom nobody has said anything. */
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

  // ---------- what the operators say ----------

  /** Who is known may hear something else, so it is asked again after a login. */
  RequestRemote() {
    this.GetLoadConfig();
    this.User_ReqShareStrategy();
  }
  GetLoadConfig() {
    const { VersionKey, MpCheckChannelKey, GameAuditSwitchKey, vivoLineKey } = MyGameConfig;
    const keys = [VersionKey, MpCheckChannelKey, GameAuditSwitchKey, vivoLineKey];
    this.ask<object>("switches", { keys }, (given) => {
      const { remoteSwitches: known } = this;
      const isOurs = ([name, value]: [string, unknown]) =>
        Object.hasOwn(known, name) && typeof value === typeof known[name as keyof RemoteSwitches];
      Object.assign(known, Object.fromEntries(Object.entries(given).filter(isOurs)));
    });
  }
  User_ReqShareStrategy() {
    const { openId } = ModuleCenter.PlatformModule;
    this.ask<ShareTag[]>("shares", { openId }, (tags) => {
      this.ShareTagList = tags.filter(isWhole);
    });
  }

  /** True when the next reward of this kind asks for a share. */
  GetShareStrategy(tag: string) {
    if (!isWeChat()) return false;
    this.nowTag = tag;
    const found = this.ShareTagList.find((one) => one.tag === tag);
    if (!found) return false;
    this.nowShareTimeList = found.times;
    this.nowShareRateList = found.rates;
    const standard = this.ShareTagList.find((one) => one.tag === STANDARD)?.rule ?? [];
    const rules = found.rule.length ? found.rule : standard;
    if (!found.rule.length && standard.length < 2) return false;
    const left = { share: countOf(tag + keys.share), video: countOf(tag + keys.video) };
    for (let round = 0; round < ROUNDS; round++)
      for (const { kind, count } of rules) {
        left[kind] -= count;
        if (left[kind] < 0) return kind === ShareRuleKind.share;
      }
    return false;
  }
  CountShareResult(tag: string, isShare: boolean) {
    countUp(tag + (isShare ? keys.share : keys.video));
  }

  // ---------- friends, and other games ----------

  /** How many have come by this player's cards; `position` says who asks. */
  GetInviteCount(position: string, onCount: (count: number) => void, onFail: () => void) {
    const { openId } = ModuleCenter.PlatformModule;
    this.ask<number>("invites", { openId, position }, (count) => onCount(Number(count) || 0), onFail);
  }

  ReportRedirectClick(Type: string, TargetAppid: string, Path: string) {
    const { PlatformModule } = ModuleCenter;
    const who = { Openid: PlatformModule.openId, Channel: PlatformModule.GetChannelId() };
    this.ask("redirectClick", { ...who, Appid: MyGameConfig.appid, Type, TargetAppid, Path });
  }

  // ---------- reports ----------

  StatisticsEvent(event: ReportEvent, extra = "", number = -1, key = "key") {
    if (isWeChat()) this.ask("event", { event, extra, number, key });
  }
  /** To the shell of the publisher's edition. */
  SendNativeStat(event: number) {
    if (!MyGameConfig.IsInWebTest && PlatformType.IS_VELMOR) PlatformType.globals.jsCallNative_stats?.(event);
  }

  private ask<Data>(
    what: string,
    body: object,
    onData: (data: Data) => void = () => {},
    onFail: () => void = () => {},
  ) {
    const address = at(settings.servers.operations, `/operations/${what}`);
    if (!address || MyGameConfig.IsInWebTest) return onFail();
    const onReply = ({ status, data }: { status?: number; data?: Data }) => {
      if (status !== 1 || data === undefined) throw new Error(`运营没有答应${what}`);
      onData(data);
    };
    ModuleCenter.NetModule.Request(body, address, this, onReply, (error) => {
      GameLog.Log("运营没有回音", error);
      onFail();
    });
  }
}

const isWhole = ({ tag, rule, times, rates }: ShareTag) =>
  typeof tag === "string" &&
  [times, rates].every((list) => Array.isArray(list) && list.every(Number.isFinite)) &&
  Array.isArray(rule) &&
  rule.every(({ kind, count }) => Object.hasOwn(ShareRuleKind, kind) && count > 0);
