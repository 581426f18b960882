/** Base class of all screens, and of the layers that hold them: a script on a node that lives as long as the game. */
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
  /** Remaining seconds of real time. */
  secondsLeft: number;
  target: object;
  fun: () => void;
}

export class UIViewBase extends Script {
  /** Unique name by which the view is found. */
  static UIName = "";

  subUIs: UIViewBase[] = [];
  uiName = "";
  /** False for overlays and layers, which never count as the view on top. */
  canBeTop = true;
  isShown = false;
  /** Position in the drawing order; views with lower numbers are drawn above. */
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

  /** Adds a child view. If this view is on the stage, the child's own children are created before this returns. */
  AddSubUI(child: UIViewBase) {
    this.owner.addChild(child.owner);
    this.subUIs.push(child);
  }

  CreatToolkitView(packageName: string, componentName: string) {
    return this.CreatToolkitViewByView(Packages.create(packageName, componentName));
  }
  /**
   * Adds a component to the screen, fills the screen with it, and places it at this view's position in the drawing
   * order.
   */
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

  /** Overridden by views that hold others: creates the children. */
  InitSubUI() {}
  /** Overridden by screens: creates the view's component. */
  Load() {}
  /** Overridden by screens: removes the view's component. */
  UnLoad() {}

  Show() {
    this.timedCallbacks = [];
    this.isShown = true;
  }
  Hide() {
    this.timedCallbacks = [];
    this.isShown = false;
  }

  /** Calls `fun` after some seconds of real time, unless the view is shown or hidden before. */
  AddTimedCallback(seconds: number, target: object, fun: () => void) {
    this.timedCallbacks.push({ secondsLeft: seconds, target, fun });
  }

  /** Updates the timed callbacks. Views that use them call this every frame. */
  DealTimerUpdate() {
    for (const entry of [...this.timedCallbacks]) {
      // A previous callback may have shown or hidden the view, which empties the list.
      if (!this.timedCallbacks.includes(entry)) continue;
      entry.secondsLeft -= TimeMgr.TimeDeltaNoScale;
      if (entry.secondsLeft > 0) continue;
      this.timedCallbacks.splice(this.timedCallbacks.indexOf(entry), 1);
      engine.clock.guard(() => entry.fun.call(entry.target));
    }
  }
}
