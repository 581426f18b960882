/** The player's permission for screen recording, which he grants on the host's settings page. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { GameLog } from "../../core/log/GameLog";
import type { Permissions } from "../HostServices";

type Done = (() => void) | null;

export class RecordPermission {
  isGranted = false;

  constructor(private readonly host: MiniGameHost) {}

  /** Reads the current permission. */
  query(onDone: Done = null) {
    this.read("getSetting", onDone, onDone);
  }
  /** Opens the settings page, unless the permission is granted already. */
  request(onGranted: Done = null, onRefused: Done = null) {
    const report = () => (this.isGranted ? onGranted : onRefused)?.();
    this.query(() => (this.isGranted ? report() : this.read("openSetting", report, report)));
  }

  private read(method: "getSetting" | "openSetting", onRead: Done, onFail: Done) {
    const fail = (error: unknown) => {
      GameLog.Log("不知道能不能录屏", error);
      onFail?.();
    };
    const success = ({ authSetting }: Permissions) => {
      this.isGranted = authSetting["scope.screenRecord"] === true;
      onRead?.();
    };
    if (this.host[method]) this.host[method]({ success, fail });
    else fail("这里没有这一页");
  }
}
