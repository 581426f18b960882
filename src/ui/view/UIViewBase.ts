/** Base of all screens and of the layers that hold them: a script on a plain node, which lives as long as the game. */

import { TimeMgr } from "../../core/time/TimeMgr";
import { engine } from "../../engine/Engine";
import { Node } from "../../engine/node/Node";
import { Script } from "../../engine/node/Script";
import type { ScreenName } from "../../start/screens";
import { Packages } from "../../toolkit/Packages";
import { root } from "../../toolkit/Root";
import type { Component } from "../../toolkit/widgets";
import { UIStack } from "./UIStack";

interface ViewTimerEntry {
  /** Real ones. */
  secondsLeft: number;
  target: object;
  fun: () => void;
}

export class UIViewBase extends Script {
  /** Unique: everybody finds the view by it. */
  static UIName = "";

  subUIs: UIViewBase[] = [];
  uiName = "";
  /** Off for overlays and holders: they never count as the view on top. */
  canBeTop = true;
  isShown = false;
  /** Its place in the registry; lower is drawn above. */
  order = 0;
  timedCallbacks: ViewTimerEntry[] = [];

  static CreatUINode<V extends UIViewBase>(this: (new () => V) & { UIName: string }): V {
    const view = new Node(this.UIName).addScript(this);
    view.uiName = this.UIName;
    return view;
  }

  override onAwake() {
    this.InitSubUI();
  }

  /** Below a view that is on the stage, the child's own children are there when this returns. */
  AddSubUI(child: UIViewBase) {
    this.owner.addChild(child.owner);
    this.subUIs.push(child);
  }

  CreatToolkitView(packageName: string, componentName: string) {
    return this.CreatToolkitViewByView(Packages.create(packageName, componentName));
  }
  /** Puts a toolkit object on the screen, as large as it and at this view's depth. */
  CreatToolkitViewByView<C extends Component>(view: C): C {
    root.addChild(view);
    view.order = 10000 - this.order;
    view.setSize(root.width, root.height);
    return view;
  }

  ShowUI(name: ScreenName) {
    UIStack.Instance().UI_Show(name);
  }
  HideUI(name: ScreenName) {
    UIStack.Instance().UI_Hide(name);
  }
  LoadUI(name: ScreenName) {
    UIStack.Instance().UI_Load(name);
  }
  UnLoadUI(name: ScreenName) {
    UIStack.Instance().UI_UnLoad(name);
  }

  /** Holders create their children here. */
  InitSubUI() {}
  Load() {}
  UnLoad() {}

  Show() {
    this.timedCallbacks = [];
    this.isShown = true;
  }
  Hide() {
    this.timedCallbacks = [];
    this.isShown = false;
  }

  AddTimedCallback(seconds: number, target: object, fun: () => void) {
    this.timedCallbacks.push({ secondsLeft: seconds, target, fun });
  }

  /** Called every frame by the views that have such callbacks. */
  DealTimerUpdate() {
    for (const entry of [...this.timedCallbacks]) {
      // One before it may have shown or hidden the view, which empties the list.
      if (!this.timedCallbacks.includes(entry)) continue;
      entry.secondsLeft -= TimeMgr.TimeDeltaNoScale;
      if (entry.secondsLeft > 0) continue;
      this.timedCallbacks.splice(this.timedCallbacks.indexOf(entry), 1);
      engine.clock.guard(() => entry.fun.call(entry.target));
    }
  }
}
