/** Base of all that stands on the stage: a container with scripts, a depth, and a rectangle that takes touches. */
import {
  type ColorMatrixFilter,
  Container,
  type DestroyOptions,
  type Rectangle,
  ScissorMask,
  Sprite,
  Texture,
} from "pixi.js";
import type { Script, ScriptRunner } from "./Script";

/** A touch on its way from the node that was hit up to the stage. */
export interface TouchEvent {
  type: TouchEventType;
  /** 0 for the mouse; fingers have their own numbers. */
  touchId: number;
  /** Position on the stage. */
  x: number;
  y: number;
  /** The node that was hit. */
  target: Node;
  /** Keeps the event from the nodes further up. */
  stop(): void;
}
export type TouchEventType =
  | "press" | "move" | "release" | "over" | "out" | "click" | "doubleclick"
  | "rightpress" | "rightrelease" | "rightclick"; // biome-ignore format: three lines tell more than ten

export class Node extends Container {
  /** Rectangle that takes touches, in the node's own units. With null only the node's children can be hit. */
  hitRect: Rectangle | null = null;
  /** When false, touches pass through the node and all its children. */
  touchable = true;
  /** Pointer capture: a touch that is over this node goes on sending its moves here, wherever it goes. */
  holdsTouch = false;
  /**
   * For nodes that are tapped fast, such as a mini-game's field or an arrow that turns pages: the second tap of a double tap
   * counts like any other, and hits what is there by then.
   */
  countsEveryTap = false;
  /** For buttons: a double tap clicks only once, so that the player doesn't pay twice, or undo what the first tap did. */
  debouncesClicks = false;

  /** Number of the render check (see FrameGate) since which the node has been visible without a break. */
  visibleSinceCheck = 0;
  private lastVisibleCheck = 0;

  private readonly scripts: Script[] = [];
  private clipArea: Rectangle | null = null;
  private clipMask: ScissorMask | null = null;
  private isActive = true;
  /** Runs the scripts below this node; null on all nodes but the stage. */
  protected ownRunner: ScriptRunner | null = null;

  constructor(name = "") {
    super();
    this.label = name;
    this.sortableChildren = true;
  }

  override get name() {
    return this.label;
  }
  override set name(name: string) {
    this.label = name;
  }

  /** Drawing order among siblings: higher is nearer to the player; fractions are allowed. */
  get depth() {
    return this.zIndex;
  }
  set depth(depth: number) {
    this.zIndex = depth;
  }

  /** An inactive node isn't drawn, takes no touches, and its scripts and those of its children aren't updated. */
  get active() {
    return this.isActive;
  }
  set active(active: boolean) {
    this.isActive = active;
    this.renderable = active;
    if (active) wakeScriptsBelow(this, this.runner);
  }

  get colorFilters(): readonly ColorMatrixFilter[] {
    return (this.filters ?? []) as readonly ColorMatrixFilter[];
  }
  set colorFilters(filters: readonly ColorMatrixFilter[] | null) {
    this.filters = filters?.length ? [...filters] : [];
  }

  /** Clips the node to a rectangle in its own units: beyond it nothing is drawn or takes touches. */
  get clipRect() {
    return this.clipArea;
  }
  set clipRect(rect: Rectangle | null) {
    this.clipArea = rect;
    if (this.clipMask) {
      this.removeEffect(this.clipMask);
      this.clipMask.mask.destroy();
      this.clipMask = null;
    }
    if (!rect) return;
    const shape = this.addChild(new Sprite(Texture.WHITE));
    Object.assign(shape, { x: rect.x, y: rect.y, width: rect.width, height: rect.height });
    this.clipMask = new ScissorMask(shape);
    this.addEffect(this.clipMask);
  }

  /** Runner of the scripts on this node; null while the node is off the stage, or inactive, or below an inactive one. */
  get runner(): ScriptRunner | null {
    for (let node: Container | null = this; node; node = node.parent) {
      if (!(node instanceof Node)) continue;
      if (!node.isActive) return null;
      if (node.ownRunner) return node.ownRunner;
    }
    return null;
  }

  addScript<S extends Script>(Kind: new () => S): S {
    const script = new Kind();
    script.owner = this;
    this.scripts.push(script);
    this.runner?.wake(script);
    return script;
  }

  override addChild<C extends Container[]>(...children: C): C[0] {
    const first = super.addChild(...children);
    // For several children PixiJS calls this method again, one by one.
    if (children.length === 1) wakeScriptsBelow(first, this.runner);
    return first;
  }

  override addChildAt<C extends Container>(child: C, index: number): C {
    super.addChildAt(child, index);
    wakeScriptsBelow(child, this.runner);
    return child;
  }

  child(name: string): Container | null {
    return this.getChildByLabel(name);
  }

  /** Destroys the node and its children; their textures stay loaded. */
  override destroy(options: DestroyOptions = { children: true }) {
    if (this.destroyed) return;
    for (const script of this.scripts.splice(0)) script.runner?.end(script);
    super.destroy(options);
  }

  /** @internal Notes that render check number `check` found the node visible. */
  markVisible(check: number) {
    if (this.lastVisibleCheck !== check - 1) this.visibleSinceCheck = check;
    this.lastVisibleCheck = check;
  }

  /** @internal */
  wakeScripts(runner: ScriptRunner) {
    for (const script of [...this.scripts]) runner.wake(script);
  }
}

function wakeScriptsBelow(node: Container, runner: ScriptRunner | null) {
  if (!runner || (node instanceof Node && !node.active)) return;
  if (node instanceof Node) node.wakeScripts(runner);
  for (const child of [...node.children]) wakeScriptsBelow(child, runner);
}
