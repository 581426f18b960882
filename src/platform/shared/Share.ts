/**
 * Shows the game to a friend. No host tells for sure whether somebody really did; so it counts when the player was away
 * long enough for it, and else may be tried again.
 */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { GetRandomValue } from "../../core/toolbox/chance";
import { secondsSince } from "../../core/toolbox/time";
import { engine } from "../../engine/Engine";
import type { ShareContent } from "../HostServices";
import { OperationsModule } from "../OperationsModule";

/** Seconds away from the game that it takes, as long as the operators say nothing else. */
const NEEDED = 3;
const WHY = [
  "才走开一会儿，朋友还没看清岛在哪里。",
  "分享失败，请不要打扰同一个群",
  "这次没有送到，换一位朋友试试。",
];

/** Some hosts tell by a failure that the player has changed his mind. */
export const saysCancel = (error: unknown) =>
  /cancel/.test((error as { errMsg?: string } | undefined)?.errMsg ?? "");

type Done = (() => void) | null;

export class Share {
  private pending: { onShared: Done; onFail: Done; since: number } | null = null;
  private isCancelled = false;
  /** Times in a row that it didn't count, as far as the operators have a rule for it, and for what. */
  private failures = 0;
  private tag = "";

  constructor(
    private readonly host: MiniGameHost,
    private readonly onCounted: () => void = () => {},
  ) {}

  /** The friend's game begins with the query, and so knows who has sent it. */
  content(): ShareContent {
    const entry = ModuleCenter.DataModule.GetPlatform().GetRandomShare();
    const { openId } = ModuleCenter.PlatformModule;
    const id = `0_${Math.floor(TimeMgr.SystemTime)}`;
    return {
      title: entry?.shareTitle ?? "今天也没船",
      imageUrl: entry ? engine.loader.source.address(entry.path) : "",
      query: `ShareId=${id}&sourceOpenid=${encodeURIComponent(openId)}`,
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
      ...this.content(),
      cancel,
      success: () => GameLog.Log("分享出去了"),
      fail(error) {
        GameLog.Log("分享没有成功", error);
        if (saysCancel(error)) cancel();
      },
    });
  }

  /** The player is back in the game. */
  judge() {
    const { pending } = this;
    if (!pending) return;
    this.pending = null;
    const { nowShareTimeList: times, nowShareRateList: rates } = OperationsModule.Instance;
    const isLucky = this.failures < rates.length && GetRandomValue(rates[this.failures]);
    const isShared =
      isLucky || (secondsSince(pending.since) > (times[this.failures] ?? NEEDED) && !this.isCancelled);
    this.failures = isShared ? 0 : Math.min(this.failures + 1, Math.max(0, times.length - 1));
    if (isShared) {
      this.onCounted();
      pending.onShared?.();
      return;
    }
    this.host.showModal?.({
      title: "提示",
      content: WHY[Math.floor(Math.random() * WHY.length)],
      cancelText: "取消",
      confirmText: "再来一次",
      success: ({ confirm }) => (confirm ? this.share(pending.onShared, pending.onFail) : pending.onFail?.()),
    });
  }
}
