/** The rules of the whole game without anything to see or hear: tables, a new player, and days that a loop moves on. */
import { prefabs } from "../../content/scenes/prefabs";
import { MyGameConfig } from "../../src/core/config/MyGameConfig";
import { late } from "../../src/core/late";
import { GameLog } from "../../src/core/log/GameLog";
import { ModuleCenter } from "../../src/core/modules/ModuleCenter";
import { TimeMgr } from "../../src/core/time/TimeMgr";
import { DataModule } from "../../src/data/DataModule";
import { UserDataMgr } from "../../src/data/save/UserDataMgr";
import { EcsWorld } from "../../src/ecs/EcsWorld";
import { GameCore } from "../../src/ecs/GameCore";
import { PrefabResHelper } from "../../src/ecs/prefabs/PrefabResHelper";
import { SystemManager } from "../../src/ecs/SystemManager";
import { HeadlessDevice } from "../../src/engine/device/HeadlessDevice";
import { engine, startEngine } from "../../src/engine/Engine";
import { EventCardTable } from "../../src/rules/events/EventCardTable";
import { SaveRecordFactory } from "../../src/rules/events/SaveRecordFactory";
import { ConditionMgr } from "../../src/rules/language/ConditionMgr";
import { KeyboardCarried, MiniGame_HasLinke } from "../../src/rules/linke";
import { RunHelper } from "../../src/rules/RunHelper";
import { fillRegistries } from "../../src/start/fillRegistries";
import { EventDealSystemSystem } from "../../src/world/systems/EventDealSystemSystem";
import { FunctionSystem } from "../../src/world/systems/FunctionSystem";
import { GameRuleSystem } from "../../src/world/systems/GameRuleSystem";
import { tableJobs } from "../content/tables";
import { chanceFrom } from "./chance";

/** Whatever is asked of it, it is there and does nothing: screens, sounds, reports. */
const quiet: never = new Proxy(() => quiet, {
  get: (_, name) => (name === Symbol.toPrimitive ? () => 0 : quiet),
  apply: () => quiet,
}) as never;

/** Once in a process; `startPlayer` begins with a new save. */
export async function openGame() {
  startEngine(new HeadlessDevice());
  const files: Record<string, Uint8Array> = {};
  for (const job of tableJobs())
    for (const [path, file] of Object.entries(await job.make())) files[path] = Buffer.from(file);
  MyGameConfig.encryptUserData = false;
  Object.assign(ModuleCenter, {
    ResModule: {
      GetBufferRes: (path: string) => files[path] ?? null,
      GetJson: (path: string) => JSON.parse(Buffer.from(files[path]).toString()),
    },
    UIModule: quiet,
    AudioModule: quiet,
    PlatformModule: { isConfigLoaded: false, openId: "", userId: "", token: "", ShowInterstitialAd() {} },
    LogModule: quiet,
    NetModule: quiet,
  });
  Object.assign(late, {
    GameCore,
    EventCardTable,
    ConditionMgr,
    RunHelper,
    GetUI: quiet,
    GameHelper: { ShowTip() {}, GetAwardShow() {}, MiniGame_HasLinke, KeyboardCarried },
    GuidanceUI: quiet,
    PublisherTracker: quiet,
    WxPlatform: { clue_token: "", ReportData() {} },
  });
  fillRegistries();
  ModuleCenter.DataModule = new DataModule();
  ModuleCenter.DataModule.GetLocal().Init();
}

/** Nothing was played before. To save a run each morning takes a fifth of its time: only those do it that go on with it. */
export function startPlayer({ savesRuns = false } = {}) {
  engine.storage.clear();
  const user = ModuleCenter.DataModule.GetUser();
  user.SetGameSaved = savesRuns ? UserDataMgr.prototype.SetGameSaved : () => {};
  user.LoadLocalSave();
}

/** A day scene with the systems that know the rules; everything else would only be seen. */
export function startScene(chapterID: string) {
  const world = new EcsWorld();
  const systemMgr = new SystemManager(world);
  const gameElementCreator = { GetPrefabData: prefab };
  GameCore.Instance = {
    EcsGameManager: () => ({ nowGame: { world, systemMgr, gameElementCreator } }),
  } as never;
  RunHelper.chapterID = chapterID;
  RunHelper.isOnInGame = true;
  for (const system of [new GameRuleSystem(), new EventDealSystemSystem(), new FunctionSystem()])
    systemMgr.AddSystem(system);
  systemMgr.InitSystems();
  PrefabResHelper.CreatPrefabEntity("RuleDay");
  const step = () => {
    engine.tick(TimeMgr.FixedTime * 1000);
    systemMgr.FixedUpdateSystems();
  };
  return { world, systemMgr, step };
}

/** The rules as they are authored; of all that is seen, only where it stands. */
function prefab(name: string) {
  const own = name === "RuleDay" ? prefabs.RuleDay : { TransformComponent: {} };
  return { list: Object.entries(own).map(([name, component]) => ({ name, component })) };
}

/** All chance comes from the seed: one player's run can be played again. */
export function setChance(seed: number) {
  Math.random = chanceFrom(seed);
  SaveRecordFactory.eventuuid = SaveRecordFactory.itemuuid = 0;
}

export const quietLog = () => GameLog.SetDebugFilter(3, "");
