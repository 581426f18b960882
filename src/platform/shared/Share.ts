/**
 * Shares the game with a friend. Hosts don't report reliably whether a card was sent, so a share counts when the player was
 * away from the game for long enough; otherwise the player may try again.
 */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { publicNameOf } from "../../core/crypto/publicNameOf";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { GetRandomValue } from "../../core/toolbox/random";
import { secondsSince } from "../../core/toolbox/time";
import { engine } from "../../engine/Engine";
import type { ShareContent } from "../HostServices";
import { OperationsModule } from "../OperationsModule";

/** Seconds that the player must be away, unless the operators have set other times. */
const MIN_AWAY_SECONDS = 3;
/** Random explanations for a share that didn't count. */
const FAILURE_TEXTS = [
  "才走开一会儿，朋友还没看清岛在哪里。",
  "分享失败，请不要打扰同一个群",
  "这次没有送到，换一位朋友试试。",
];

/** Whether an error means that the player cancelled; some hosts have no other way to report it. */
export const isCancelError = (error: unknown) =>
  /cancel/.test((error as { errMsg?: string } | undefined)?.errMsg ?? "");

type Done = (() => void) | null;

export class Share {
  private pending: { onShared: Done; onFail: Done; since: number } | null = null;
  private isCancelled = false;
  /** Shares in a row that didn't count. It selects the operators' time limit, and stops at the last one. */
  private failures = 0;
  /** Reward tag that `failures` belongs to. */
  private tag = "";

  constructor(
    private readonly host: MiniGameHost,
    private readonly onCounted: () => void = () => {},
  ) {}

  /** Builds the card. Its query tells the friend's game who has sent it, but not by the open id. */
  createCard(): ShareContent {
    const entry = ModuleCenter.DataModule.GetPlatform().GetRandomShare();
    const { openId } = ModuleCenter.PlatformModule;
    const id = `0_${Math.floor(TimeMgr.SystemTime)}`;
    return {
      title: entry?.shareTitle ?? "今天也没船",
      imageUrl: entry ? engine.loader.source.address(entry.path) : "",
      query: `ShareId=${id}&sourceOpenid=${publicNameOf(openId)}`,
    };
  }

  share(onShared: Done, onFail: Done = null) {
    const { nowTag } = OperationsModule.Instance;
    if (nowTag !== this.tag) this.failures = 0;
    this.tag = nowTag;
    this.isCancelled = false;
    this.pending = { onShared, onFail, since: engine.device.now() };
    const cancel = () => {
      GameLog.Warn("玩家不分享了");
      this.isCancelled = true;
    };
    this.host.shareAppMessage?.({
      ...this.createCard(),
      cancel,
      success: () => GameLog.Log("分享出去了"),
      fail(error) {
        GameLog.Log("分享没有成功", error);
        if (isCancelError(error)) cancel();
      },
    });
  }

  /** Decides whether the share counts. Called when the player is back in the game. */
  checkResult() {
    const { pending } = this;
    if (!pending) return;
    this.pending = null;
    const { nowShareTimeList: times, nowShareRateList: rates } = OperationsModule.Instance;
    const isLucky = this.failures < rates.length && GetRandomValue(rates[this.failures]);
    const isShared =
      isLucky ||
      (secondsSince(pending.since) > (times[this.failures] ?? MIN_AWAY_SECONDS) && !this.isCancelled);
    this.failures = isShared ? 0 : Math.min(this.failures + 1, Math.max(0, times.length - 1));
    if (isShared) {
      this.onCounted();
      pending.onShared?.();
      return;
    }
    this.host.showModal?.({
      title: "提示",
      content: FAILURE_TEXTS[Math.floor(Math.random() * FAILURE_TEXTS.length)],
      cancelText: "取消",
      confirmText: "再来一次",
      success: ({ confirm }) => (confirm ? this.share(pending.onShared, pending.onFail) : pending.onFail?.()),
    });
  }
}
