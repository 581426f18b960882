/** What all screens stand on: it lies above the world and is as large as the stage. */
import { engine } from "../engine/Engine";
import { Component } from "./Component";
import type { Area } from "./Widget";

/** The screens were drawn for a stage so wide; on a wider one they grow. */
const DRAWN = 720;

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
    const { stageWidth, stageHeight } = engine.stage;
    this.scaleX = this.scaleY = stageWidth / DRAWN;
    this.setSize(DRAWN, (stageHeight / stageWidth) * DRAWN);
  }

  /** Screens that fill it go on doing so. */
  protected override onResize(before: Area) {
    super.onResize(before);
    for (const screen of this.children)
      if (screen.width === before.width && screen.height === before.height)
        screen.setSize(this.width, this.height);
  }
}

/** Made once by the start, and anew by each test. */
export let root: Root;
export function startRoot() {
  root = new Root();
  return root;
}
