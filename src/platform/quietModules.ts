/** Modules that have nothing to do on a web page; each is here from the start, in its place in the order. */
import { ModuleBase } from "../core/modules/ModuleBase";
import { ModuleCenter } from "../core/modules/ModuleCenter";

/** Videos, shares, and what the operators switch. */
export class OperationsModule extends ModuleBase {
  override ModuleName = "运营模块";
  override Init() {
    ModuleCenter.OperationsModule = this;
    this.InitOver();
  }
}

/** Matches of several players, which are switched off. */
export class MGOBEModule extends ModuleBase {
  override ModuleName = "数据模块";
  override Init() {
    ModuleCenter.MGOBEModule = this;
    this.InitOver();
  }
  Random() {
    return Math.random();
  }
}
