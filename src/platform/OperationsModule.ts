/**
 * What the operators of the game decide from day to day: when a reward asks for a share in place of a video, and how long
 * that has to take. As long as they say nothing, videos are asked for.
 */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { PlatformType } from "../core/config/PlatformType";
import { ModuleBase } from "../core/modules/ModuleBase";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { ShareRuleKind } from "../core/vocabulary/offers";
import { engine } from "../engine/Engine";

export interface ShareTag {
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

const isWeChat = () => MyGameConfig.Platform === PlatformType.WECHAT && !MyGameConfig.IsInWebTest;
const [shares, videos] = ["ShareCount", "VideoCount"].map((end) => ({
  read: (tag: string) => Number(engine.storage.get(tag + end)) || 0,
  add: (tag: string) =>
    engine.clock.guard(() =>
      engine.storage.set(tag + end, String((Number(engine.storage.get(tag + end)) || 0) + 1)),
    ),
}));

export class OperationsModule extends ModuleBase {
  /** Before the start, one to whom nobody has said anything. */
  static Instance = new OperationsModule();
  override ModuleName = "运营模块";
  ShareTagList: ShareTag[] = [];
  nowTag = "";
  nowShareTimeList: number[] = [];
  nowShareRateList: number[] = [];

  override Init() {
    OperationsModule.Instance = this;
    ModuleCenter.OperationsModule = this;
    this.InitOver();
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
    const left = { share: shares.read(tag), video: videos.read(tag) };
    for (let round = 0; round < ROUNDS; round++)
      for (const { kind, count } of rules) {
        left[kind] -= count;
        if (left[kind] < 0) return kind === ShareRuleKind.share;
      }
    return false;
  }
  CountShareResult(tag: string, isShare: boolean) {
    (isShare ? shares : videos).add(tag);
  }

  /** To the shell of the publisher's edition. */
  SendNativeStat(event: number) {
    if (!MyGameConfig.IsInWebTest && PlatformType.IS_VELMOR) PlatformType.globals.jsCallNative_stats?.(event);
  }
}
