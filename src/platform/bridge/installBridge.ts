/**
 * Installs the bridge between the game and the native shell of our own app; does nothing on other hosts. It must run before
 * the configuration is set up, which depends on the shell's `ProjectSubCode`.
 */
import type { HostGlobals } from "../../core/config/HostGlobals";
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { GameLog } from "../../core/log/GameLog";
import { shellCallbacks } from "./callbacks";
import { shellCalls } from "./calls";

export function installBridge(globals: HostGlobals) {
  const { nativeRuntime, nativeClasses } = globals;
  if (!nativeRuntime || !nativeClasses) return;
  const { os } = nativeRuntime;
  const shell = nativeClasses.createClass(os === "Android" ? "demo.JSBridge" : "JSBridge");
  Object.assign(globals, shellCalls(shell, os, globals.alert), shellCallbacks(os, globals));
  globals.OpenId = "";
  globals.RestartAPPTip = false;

  globals.ProjectSubCode = String(shell.call("getProjectSubCode") ?? "");
  globals.ProjectOverseas = globals.ProjectSubCode === "zelt";
  GameLog.Log("版本", MyGameConfig.v, globals.ProjectSubCode);
  try {
    globals.LoadOk = shell.call("jsLoadOk");
    GameLog.Log("jsLoadOk", globals.LoadOk);
  } catch (error) {
    GameLog.Warn("jsLoadOk", error);
  }
}
