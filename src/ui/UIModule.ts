/** Module that owns all screens: creates them at the start, and opens, closes and finds them by name. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { GameLog } from "../core/log/GameLog";
import { ModuleBase } from "../core/modules/ModuleBase";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { engine } from "../engine/Engine";
import type { ScreenName, Screens } from "../start/screens";
import { Packages } from "../toolkit/Packages";
import { startRoot } from "../toolkit/Root";
import { cullCoveredScreens } from "./cullCoveredScreens";
import { UIStack } from "./view/UIStack";
import { UIViewBase } from "./view/UIViewBase";

interface ScreenClass {
  UIName: string;
  CreatUINode(): UIViewBase;
}
/** The classes of all screens. Later ones are drawn above earlier ones, and `top` above `mainWindow`. */
export interface ScreenList {
  mainWindow: readonly ScreenClass[];
  top: readonly ScreenClass[];
}

class Layer extends UIViewBase {
  screens: readonly ScreenClass[] = [];

  override InitSubUI() {
    for (const screen of this.screens) this.AddSubUI(screen.CreatUINode());
  }
}
class MainWindowLayer extends Layer {
  static override UIName = "MainWindowLayer";
}
class TopLayer extends Layer {
  static override UIName = "TopLayer";
}

class RootUI extends UIViewBase {
  static override UIName = "RootUI";
  override canBeTop = false;
  screens: ScreenList = { mainWindow: [], top: [] };

  override InitSubUI() {
    const [mainWindow, top] = [MainWindowLayer.CreatUINode(), TopLayer.CreatUINode()];
    mainWindow.screens = this.screens.mainWindow;
    top.screens = this.screens.top;
    this.AddSubUI(mainWindow);
    this.AddSubUI(top);
  }
}

export class UIModule extends ModuleBase {
  static Instance: UIModule;
  override ModuleName = "界面模块";

  constructor(private readonly screens: ScreenList) {
    super();
  }

  override Init() {
    if (MyGameConfig.language === "EN") Packages.setBranch("EN");
    if (MyGameConfig.Platform === "TT") Packages.setBranch("TT");
    UIModule.Instance = this;
    ModuleCenter.UIModule = this;
    super.Init();

    startRoot();

    const rootView = RootUI.CreatUINode();
    rootView.screens = this.screens;
    rootView.owner.depth = 1;
    engine.stage.addChild(rootView.owner); // creates all screens before it returns
    this.MasterUI().Rebuild(rootView);
    GameLog.Log(`界面已就位：${this.MasterUI().uis.length}`);
    engine.clock.everyFrame(this, this.UpdateFrame);
    this.InitOver();
  }

  UpdateFrame() {
    this.MasterUI().DealSortFun();
    cullCoveredScreens();
  }

  ShowUI(name: ScreenName) {
    this.MasterUI().UI_Show(name);
  }
  HideUI(name: ScreenName) {
    this.MasterUI().UI_Hide(name);
  }
  /** The screen with this name, with the type of its class. */
  GetUI<N extends ScreenName>(name: N): Screens[N] {
    return this.MasterUI().GetUI(name) as Screens[N];
  }
  GetNowTopUIName() {
    return this.MasterUI().GetNowTopUIName();
  }
  /** The topmost visible screen; overlays such as tips don't count. */
  GetTopUI() {
    return this.MasterUI().GetTopUI();
  }
  /** Calls `fun` once when this screen is on top; see `UIStack.AddSortFun`. */
  AddSortFun(viewName: ScreenName, target: object, fun: () => void, prepare?: (onDone: () => void) => void) {
    this.MasterUI().AddSortFun(viewName, target, fun, prepare);
  }
  HideAllUI() {
    this.MasterUI().UI_ALLHide();
  }
  MasterUI() {
    return UIStack.Instance();
  }
}
