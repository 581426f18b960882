/**
 * Connects the game with the shell of our own app; on every other host there is none. The start does it before it sets up
 * the configuration, which depends on the edition.
 */
import type { HostGlobals } from "../../core/config/HostGlobals";
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { GameLog } from "../../core/log/GameLog";
import { shellCalls } from "./calls";
import { shellNotices } from "./notices";

export function installBridge(globals: HostGlobals) {
  const { nativeRuntime, nativeClasses } = globals;
  if (!nativeRuntime || !nativeClasses) return;
  const { os } = nativeRuntime;
  const shell = nativeClasses.createClass(os === "Android" ? "demo.JSBridge" : "JSBridge");
  Object.assign(globals, shellCalls(shell, os, globals.alert), shellNotices(os, globals));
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
