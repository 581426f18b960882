/** Starts the game without display and sound: only its tables and a player, for any number of runs. */
import { MyGameConfig } from "../../src/core/config/MyGameConfig";
import { GameLog } from "../../src/core/log/GameLog";
import { ModuleCenter } from "../../src/core/modules/ModuleCenter";
import { ResLoadList } from "../../src/core/res/ResLoadList";
import { ResModule } from "../../src/core/res/ResModule";
import { ResPath } from "../../src/core/res/ResPath";
import { DataModule } from "../../src/data/DataModule";
import { UserDataMgr } from "../../src/data/save/UserDataMgr";
import { HeadlessDevice } from "../../src/engine/device/HeadlessDevice";
import { engine, startEngine } from "../../src/engine/Engine";
import { PlatformModule } from "../../src/platform/PlatformModule";
import { player, tables } from "../../src/rules/data";
import { fillLateImports } from "../../src/start/fillLateImports";

/** Must be called once in a process; the player is a new one. */
export async function openGame() {
  startEngine(new HeadlessDevice());
  fillLateImports();
  MyGameConfig.encryptUserData = false;
  const { log } = console;
  console.log = () => {}; // hides the messages of the modules
  for (const module of [new ResModule(), new PlatformModule(), new DataModule()]) module.Init();
  console.log = log;
  const list = new ResLoadList();
  for (const table of [ResPath.UserData, ...ResPath.GameData, ...ResPath.Events]) list.AddDataFile(table);
  await new Promise<void>((go) => ModuleCenter.ResModule.StartLoad(list, list, () => go()));
  tables().Init();
  startPlayer();
}

/**
 * Begins with a new player, who has no save. Saving the run each morning takes a fifth of its time, so it is only on for
 * callers that continue saved runs.
 */
export function startPlayer({ savesRuns = false } = {}) {
  engine.storage.clear();
  const user = player();
  user.SetGameSaved = savesRuns ? UserDataMgr.prototype.SetGameSaved : () => true;
  user.LoadLocalSave();
}

/** Only errors are logged from now on. */
export const quietLog = () => GameLog.SetDebugFilter(3, "");
