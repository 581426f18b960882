/** Whether the player lets the host film the game. He says so on a page of the host's own. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { GameLog } from "../../core/log/GameLog";
import type { Allowed } from "../HostServices";

type Done = (() => void) | null;

export class RecordRight {
  isGranted = false;

  constructor(private readonly host: MiniGameHost) {}

  /** Finds out what he has said before. */
  look(onSeen: Done = null) {
    this.read("getSetting", onSeen, onSeen);
  }
  /** Opens the page, unless he has agreed already. */
  ask(onGranted: Done = null, onRefused: Done = null) {
    const answer = () => (this.isGranted ? onGranted : onRefused)?.();
    this.look(() => (this.isGranted ? answer() : this.read("openSetting", answer, answer)));
  }

  private read(page: "getSetting" | "openSetting", onRead: Done, onFail: Done) {
    const fail = (error: unknown) => {
      GameLog.Log("不知道能不能录屏", error);
      onFail?.();
    };
    const success = ({ authSetting }: Allowed) => {
      this.isGranted = authSetting["scope.screenRecord"] === true;
      onRead?.();
    };
    if (this.host[page]) this.host[page]({ success, fail });
    else fail("这里没有这一页");
  }
}
