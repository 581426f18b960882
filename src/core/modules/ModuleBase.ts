/** Base of the long-lived services: each is made once by the start, puts itself into ModuleCenter and says so. */
export class ModuleBase {
  ModuleName = "模块";
  isInited = false;

  /** Overridden by every module: registers itself, then calls InitOver. */
  Init() {}

  protected InitOver() {
    console.log(`${this.ModuleName}_初始化完毕`);
    this.isInited = true;
  }
}
