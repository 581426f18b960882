/** Module that gives access to the tables and the player's save. */
import { ModuleBase } from "../core/modules/ModuleBase";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { LocalData } from "./LocalData";
import { UserDataMgr } from "./save/UserDataMgr";

export class DataModule extends ModuleBase {
  static Instance: DataModule | null = null;

  override ModuleName = "数据模块";
  private readonly saveStore = new UserDataMgr();
  private readonly tables = new LocalData();

  /** Registers the module. The start reads the tables and the save later, when their files are loaded. */
  override Init() {
    DataModule.Instance = this;
    ModuleCenter.DataModule = this;
    this.InitOver();
  }

  GetUser() {
    return this.saveStore;
  }
  GetLocal() {
    return this.tables;
  }
  GetPlatform() {
    return this.tables.platform;
  }
  GetTextTable() {
    return this.tables.localizationTable;
  }
}
