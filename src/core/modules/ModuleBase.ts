/** Base class of the modules: services that are created once at the start and live as long as the game. */
export class ModuleBase {
  ModuleName = "模块";
  isInited = false;

  /** Overridden by every module: registers the module in ModuleCenter, then calls InitOver. */
  Init() {}

  protected InitOver() {
    console.log(`${this.ModuleName}_初始化完毕`);
    this.isInited = true;
  }
}
