/** A widget with others in it, built from its package: its children, its controllers and its transitions. */
import { Rectangle } from "pixi.js";
import type { Node } from "../engine/node/Node";
import { Controller } from "./Controller";
import type { ChildFile, ComponentFile, Look } from "./format";
import { follow, type Grown } from "./layout";
import { Part } from "./Part";
import { Transition } from "./Transition";
import { type Area, Widget } from "./Widget";

export class Component extends Widget {
  /** Back to front, as long as none has an `order` of its own. */
  readonly children: readonly Widget[] = [];
  readonly controllers: readonly Controller[] = [];
  readonly transitions: readonly Transition[] = [];
  /** Where the children's nodes are: lists have one that scrolls. */
  protected ground: Node = this.node;
  private parts: Part[] = [];
  private madeFor: Grown = { width: 0, height: 0 };

  // ---------- what is in it ----------

  child<W extends Widget = Widget>(name: string) {
    return (this.children.find((child) => child.name === name) as W | undefined) ?? null;
  }
  controller(name: string) {
    return this.controllers.find((controller) => controller.name === name) ?? null;
  }
  transition(name: string) {
    return this.transitions.find((transition) => transition.name === name) ?? null;
  }

  /** Above the others, or at a place among them. It leaves the parent that it had. */
  addChild<W extends Widget>(child: W, index = this.children.length): W {
    child.remove();
    const above = this.children[index];
    (this.children as Widget[]).splice(index, 0, child);
    child.parent = this;
    if (above) this.ground.addChildAt(child.node, this.ground.getChildIndex(above.node));
    else this.ground.addChild(child.node);
    return child;
  }
  /** It stays whole, and can be added again. */
  removeChild(child: Widget) {
    const index = this.children.indexOf(child);
    if (index < 0) return;
    (this.children as Widget[]).splice(index, 1);
    child.parent = null;
    this.ground.removeChild(child.node);
  }

  // ---------- building ----------

  /** @internal Fills it with what its package says; `make` gives the widget for a child. */
  build(file: ComponentFile, make: (child: ChildFile) => Widget) {
    const [width, height] = file.size;
    this.madeFor = { width, height };
    this.setSize(width, height);
    this.initWidth = width;
    this.initHeight = height;
    if (file.solid) this.solid = true;
    if (file.clip) this.clip = true;
    if (file.quick) this.node.countsEveryTap = true;
    const turnPage = (controller: Controller, before: string) => {
      for (const part of this.parts) part.turnPage(controller, before);
    };
    Object.assign(this, { controllers: file.controllers.map((one) => new Controller(one, turnPage)) });
    const parts = file.children.map((one) => new Part(this, this.addChild(make(one)), one));
    this.parts = parts.filter((part) => part.changes);
    for (const { name, with: leader } of file.children) {
      const [child, sibling] = [this.child(name), leader && this.child(leader)];
      if (child && sibling) follow(child, sibling);
    }
    Object.assign(this, { transitions: file.transitions.map((one) => new Transition(this, one)) });
    this.onConstruct();
    for (const transition of this.transitions) transition.begin();
  }
  /** For subclasses: controllers, children and transitions are there now. */
  protected onConstruct() {}

  // ---------- look ----------

  /** What lies outside its rectangle is neither seen nor touched. */
  get clip() {
    return this.node.clipRect !== null;
  }
  set clip(clip: boolean) {
    if (!this.disposed) this.node.clipRect = clip ? new Rectangle(0, 0, this.width, this.height) : null;
  }

  /** @internal How much larger it is than in its package. */
  get grown(): Grown {
    return { width: this.width - this.madeFor.width, height: this.height - this.madeFor.height };
  }

  override wear(look: Look) {
    super.wear(look);
    for (const [name, page] of Object.entries(look.pages ?? {})) {
      const controller = this.controller(name);
      controller?.select(page ?? controller.start);
    }
  }

  protected override onResize(before: Area) {
    super.onResize(before);
    if (this.clip) this.clip = true;
    const more = { width: this.width - before.width, height: this.height - before.height };
    for (const part of this.parts) part.resize(more);
  }

  override dispose() {
    if (this.disposed) return;
    for (const transition of this.transitions) transition.stop();
    for (const child of [...this.children]) child.dispose();
    super.dispose();
  }
}
