/** The game without anything to see or hear: its tables, a player, and as many runs as anybody likes. */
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
import { fillLate } from "../../src/start/fillLate";
import { tableJobs } from "../content/tables";

/** Once in a process, with somebody who has never played. */
export async function openGame() {
  const files: Record<string, string | Uint8Array> = {};
  for (const job of tableJobs()) Object.assign(files, await job.make());
  const device = new HeadlessDevice();
  device.readFile = async (url) => Buffer.from(files[url]);
  startEngine(device);
  fillLate();
  MyGameConfig.encryptUserData = false;
  const { log } = console;
  console.log = () => {}; // nobody wants to read that each module is there
  for (const module of [new ResModule(), new PlatformModule(), new DataModule()]) module.Init();
  console.log = log;
  const list = new ResLoadList();
  for (const table of [ResPath.UserData, ...ResPath.GameData, ...ResPath.Events]) list.AddDataFile(table);
  await new Promise<void>((go) => ModuleCenter.ResModule.StartLoad(list, list, () => go()));
  tables().Init();
  startPlayer();
}

/** Nothing was played before. To save a run each morning takes a fifth of its time: only those do it that go on with it. */
export function startPlayer({ savesRuns = false } = {}) {
  engine.storage.clear();
  const user = player();
  user.SetGameSaved = savesRuns ? UserDataMgr.prototype.SetGameSaved : () => true;
  user.LoadLocalSave();
}

export const quietLog = () => GameLog.SetDebugFilter(3, "");
