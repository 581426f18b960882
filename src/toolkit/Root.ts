/** The component that holds all screens. It lies above the scene, and fills the stage. */
import { engine } from "../engine/Engine";
import { Component } from "./Component";
import type { Area } from "./Widget";

/** Width for which the screens are designed; on a wider stage they are scaled up. */
const DESIGN_WIDTH = 720;

export class Root extends Component {
  constructor() {
    super();
    this.name = "Root";
    this.order = 1000;
    this.pivot = [0, 0];
    const { stage } = engine;
    stage.addChild(this.node);
    stage.onResize(() => this.fit());
    this.fit();
  }

  private fit() {
    const { stageWidth, stageHeight, isWindowFilled } = engine.stage;
    this.scaleX = this.scaleY = stageWidth / DESIGN_WIDTH;
    this.setSize(DESIGN_WIDTH, (stageHeight / stageWidth) * DESIGN_WIDTH);
    if (isWindowFilled) this.refit();
  }

  /** Resizes the screens that filled the root before. */
  protected override onResize(before: Area) {
    super.onResize(before);
    for (const screen of this.children)
      if (screen.width === before.width && screen.height === before.height)
        screen.setSize(this.width, this.height);
  }
}

/** Created once at the start, and anew by each test. */
export let root: Root;
export function startRoot() {
  root = new Root();
  return root;
}
