/** Modules that have nothing to do on a web page; each is here from the start, in its place in the order. */
import { ModuleBase } from "../core/modules/ModuleBase";

const quiet = (name: string) =>
  class extends ModuleBase {
    override ModuleName = name;
    override Init() {
      this.InitOver();
    }
  };

/** Counts what players do. */
export class DataHubModule extends quiet("数据上报模块") {}
/** Sends warnings and errors home. */
export class LogModule extends quiet("远程日志模块") {}
/** Videos, shares, and what the operators switch. */
export class OperationsModule extends quiet("运营模块") {}
/** Matches of several players, which are switched off. */
export class MGOBEModule extends quiet("数据模块") {}
