/** A widget with children, controllers and transitions, built from a component of a UI package. */
import { Rectangle } from "pixi.js";
import type { Node } from "../engine/node/Node";
import { AuthoredChild } from "./AuthoredChild";
import { Controller } from "./Controller";
import type { ChildFile, ComponentFile, Look } from "./format";
import { followSibling, type Growth } from "./layout";
import { Transition } from "./Transition";
import { type Area, Widget } from "./Widget";

export class Component extends Widget {
  /** The children, back to front, as long as none has an `order` of its own. */
  readonly children: readonly Widget[] = [];
  readonly controllers: readonly Controller[] = [];
  readonly transitions: readonly Transition[] = [];
  /** The node that holds the children's nodes: a separate one in lists, where it scrolls. */
  protected childContainer: Node = this.node;
  /** Children whose look or position depends on a controller's page or on the component's size. */
  private authoredChildren: AuthoredChild[] = [];
  private authoredSize = { width: 0, height: 0 };

  // ---------- children ----------

  child<W extends Widget = Widget>(name: string) {
    return (this.children.find((child) => child.name === name) as W | undefined) ?? null;
  }
  controller(name: string) {
    return this.controllers.find((controller) => controller.name === name) ?? null;
  }
  transition(name: string) {
    return this.transitions.find((transition) => transition.name === name) ?? null;
  }

  /** Adds a child above the others, or at an index among them. The child is removed from its previous parent. */
  addChild<W extends Widget>(child: W, index = this.children.length): W {
    child.remove();
    const above = this.children[index];
    (this.children as Widget[]).splice(index, 0, child);
    child.parent = this;
    if (above) this.childContainer.addChildAt(child.node, this.childContainer.getChildIndex(above.node));
    else this.childContainer.addChild(child.node);
    return child;
  }
  /** Removes a child without disposing of it, so it can be added again. */
  removeChild(child: Widget) {
    const index = this.children.indexOf(child);
    if (index < 0) return;
    (this.children as Widget[]).splice(index, 1);
    child.parent = null;
    this.childContainer.removeChild(child.node);
  }

  // ---------- building ----------

  /** @internal Builds the component as its package describes it; `make` creates the widget for a child. */
  build(file: ComponentFile, make: (child: ChildFile) => Widget) {
    const [width, height] = file.size;
    this.authoredSize = { width, height };
    this.setSize(width, height);
    this.initWidth = width;
    this.initHeight = height;
    if (file.solid) this.solid = true;
    if (file.clip) this.clip = true;
    if (file.quick) this.node.countsEveryTap = true;
    const onPageChange = (controller: Controller, before: string) => {
      for (const part of this.authoredChildren) part.applyPage(controller, before);
    };
    Object.assign(this, { controllers: file.controllers.map((one) => new Controller(one, onPageChange)) });
    const authored = file.children.map((one) => new AuthoredChild(this, this.addChild(make(one)), one));
    this.authoredChildren = authored.filter((part) => part.isDynamic);
    for (const { name, with: siblingName } of file.children) {
      const [child, sibling] = [this.child(name), siblingName && this.child(siblingName)];
      if (child && sibling) followSibling(child, sibling);
    }
    Object.assign(this, { transitions: file.transitions.map((one) => new Transition(this, one)) });
    this.onConstruct();
    for (const transition of this.transitions) transition.playAutomatically();
  }
  /** Called once, when controllers, children and transitions have been created. */
  protected onConstruct() {}

  // ---------- look ----------

  /** Whether children are clipped to the component's rectangle. Beyond it they aren't drawn, and take no touches. */
  get clip() {
    return this.node.clipRect !== null;
  }
  set clip(clip: boolean) {
    if (!this.disposed) this.node.clipRect = clip ? new Rectangle(0, 0, this.width, this.height) : null;
  }

  /** @internal How much larger the component is than in its package. */
  get growth(): Growth {
    return { width: this.width - this.authoredSize.width, height: this.height - this.authoredSize.height };
  }

  override applyLook(look: Look) {
    super.applyLook(look);
    for (const [name, page] of Object.entries(look.pages ?? {})) {
      const controller = this.controller(name);
      controller?.select(page ?? controller.start);
    }
  }

  protected override onResize(before: Area) {
    super.onResize(before);
    if (this.clip) this.clip = true;
    const growth = { width: this.width - before.width, height: this.height - before.height };
    for (const part of this.authoredChildren) part.resizeWithParent(growth);
  }

  override refit() {
    super.refit();
    for (const child of this.children) child.refit();
  }

  override dispose() {
    if (this.disposed) return;
    for (const transition of this.transitions) transition.stop();
    for (const child of [...this.children]) child.dispose();
    super.dispose();
  }
}
