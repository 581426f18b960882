/** All tables of the game, in the order in which the start reads them. */
import { unzlibSync } from "fflate";
import { MyGameConfig } from "../core/config/MyGameConfig";
import { late } from "../core/late";
import { MathTools } from "../core/maths/MathTools";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { ResPath } from "../core/res/ResPath";
import { engine } from "../engine/Engine";
import { AchieveDataHandler } from "./tables/AchieveDataHandler";
import { Ani2DDataHandler } from "./tables/Ani2DDataHandler";
import { DailyChallengeDataHandler } from "./tables/DailyChallengeDataHandler";
import { GameRuleDataHandler } from "./tables/GameRuleDataHandler";
import { InfoStrDataHandler } from "./tables/InfoStrDataHandler";
import { ItemDataHandler } from "./tables/ItemDataHandler";
import { LocalizationDataHandler } from "./tables/LocalizationDataHandler";
import { LotteryDataHandler } from "./tables/LotteryDataHandler";
import { MapDataHandler } from "./tables/MapDataHandler";
import { MapScenesDataHandler } from "./tables/MapScenesDataHandler";
import { OutsideTalentDataHandler } from "./tables/OutsideTalentDataHandler";
import { PlatformSettingDataHandler } from "./tables/PlatformSettingDataHandler";
import { ResearchDataHandler } from "./tables/ResearchDataHandler";
import type { TableName } from "./tables/rows";
import { SkinDataHandler } from "./tables/SkinDataHandler";
import { TableHandler } from "./tables/TableHandler";

const paths = { ...ResPath, LocalizationData: ResPath.localizationJsonData };
/** One table with events in five files: these, and the one with those of the arrival. */
const eventFiles = ["EventData", "SpEventData", "AdvEventData", "EndEventData"] as const;

export class LocalData {
  readonly localizationTable = new LocalizationDataHandler();
  readonly gameRule = new GameRuleDataHandler();
  readonly platform = new PlatformSettingDataHandler();
  readonly skillTable = new TableHandler("SkillData", { key: "SkillID" });
  readonly item = new ItemDataHandler();
  readonly ani2D = new Ani2DDataHandler();
  readonly lotteryTable = new LotteryDataHandler();
  readonly hero = new TableHandler("HeroData");
  readonly skin = new SkinDataHandler();
  readonly infoStr = new InfoStrDataHandler();
  readonly functionTable = new TableHandler("FunctionData");
  readonly event = new late.EventCardTable();
  readonly conditions = new TableHandler("ConditionsData");
  readonly achieve = new AchieveDataHandler();
  readonly buff = new TableHandler("BuffData", { onlyEnabled: true });
  readonly research = new ResearchDataHandler();
  readonly map = new MapDataHandler();
  readonly formula = new TableHandler("FormulaData");
  readonly task = new TableHandler("TaskData");
  readonly entrustTable = new TableHandler("EntrustData");
  readonly signIn = new TableHandler("SignInData");
  readonly pveEnemyTable = new TableHandler("PveEnemyData");
  readonly outsideTalent = new OutsideTalentDataHandler();
  readonly mapScenes = new MapScenesDataHandler();
  readonly activeTaskTable = new TableHandler("ActiveTaskData");
  readonly globalBuff = new TableHandler("GlobalBuffData");
  readonly dailyChallenge = new DailyChallengeDataHandler();

  /** Throws at the first table that is missing or broken. */
  Init() {
    const tables: { file?: TableName; Parse(...files: unknown[]): void }[] = Object.values(this);
    for (const table of tables) {
      if (table.file) table.Parse(this.GetGameData(paths[table.file]));
      else table.Parse(...eventFiles.map((name) => this.later(name)), this.GetGameData(paths.StartEventData));
    }
  }

  /** What is in a file that the start has loaded; some hosts have them deflated. */
  GetGameData(path: string) {
    const bytes = ModuleCenter.ResModule.GetBufferRes(path);
    if (!bytes) throw new Error(`${path} was not loaded`);
    // The sandbox plays such a host with the files of a web page.
    const isDeflated = MyGameConfig.GameDataCompressSW && bytes[0] !== "{".charCodeAt(0);
    try {
      return JSON.parse(MathTools.Utf8ArrayToStr(isDeflated ? unzlibSync(bytes) : bytes));
    } catch (error) {
      throw new Error(`${path} can't be read: ${error instanceof Error ? error.message : error}`);
    }
  }

  /** Files with events that nobody has looked into yet: no run can do without them. */
  get unreadEvents() {
    return eventFiles.flatMap((name, file) => (this.event.isRead(file) ? [] : [paths[name]]));
  }
  /** Read when somebody looks into it: it is long, and comes when a run begins. */
  private later(name: (typeof eventFiles)[number]) {
    const list = `${name}List`;
    const read = () => {
      try {
        return this.GetGameData(paths[name])[list];
      } finally {
        engine.loader.freeBytes(paths[name]); // nobody reads it twice, and a broken one is fetched anew
      }
    };
    return {
      get [list]() {
        return read();
      },
    };
  }
}
