/** Applies a child's description in its package: its look on each page of the parent's controllers, and its layout rules. */
import type { Component } from "./Component";
import type { Controller } from "./Controller";
import type { ChildFile, Look } from "./format";
import { type Growth, layoutOffset } from "./layout";
import type { Widget } from "./Widget";

export class AuthoredChild {
  constructor(
    private readonly parent: Component,
    private readonly widget: Widget,
    private readonly file: ChildFile,
  ) {
    widget.name = file.name;
    widget.applyLook(this.currentLook());
    widget.setHidden("pages", !this.isOnPage());
    widget.initWidth = widget.width;
    widget.initHeight = widget.height;
  }

  /** Whether the child depends on a controller's page or on the parent's size. */
  get isDynamic() {
    const { on, only, keep, tall } = this.file;
    return Boolean(on || only || keep || tall);
  }

  /**
   * To be called when a controller of the parent has changed its page. Only properties that the old or the new page sets are
   * changed, since code may have changed the others.
   */
  applyPage({ name, page }: Controller, previousPage: string) {
    const { widget, file, parent } = this;
    const { [previousPage]: oldLook, [page]: newLook } = file.on?.[name] ?? {};
    if (oldLook || newLook) {
      const look = this.currentLook();
      if (look.pages) look.pages = pickKeys(look.pages, { ...oldLook?.pages, ...newLook?.pages });
      widget.applyLook(
        addOffsets(pickKeys(look, { ...oldLook, ...newLook }), layoutOffset(file, widget, parent.growth)),
      );
    }
    if (file.only?.[name]) widget.setHidden("pages", !this.isOnPage());
  }

  /** To be called when the parent has grown. Changes the layout relative to the current one, which code may have changed. */
  resizeWithParent(parentGrowth: Growth) {
    const { widget, file, parent } = this;
    if (!file.keep && !file.tall) return;
    const { growth } = parent;
    const oldGrowth = {
      width: growth.width - parentGrowth.width,
      height: growth.height - parentGrowth.height,
    };
    const [oldOffset, newOffset] = [oldGrowth, growth].map((size) => layoutOffset(file, widget, size));
    const { x, y, width, height, scaleX, scaleY } = widget;
    widget.setArea(
      x + newOffset.x - oldOffset.x,
      y + newOffset.y - oldOffset.y,
      width + newOffset.width - oldOffset.width,
      height + newOffset.height - oldOffset.height,
    );
    if (!file.tall) return;
    widget.scaleX = scaleX + newOffset.scaleX - oldOffset.scaleX;
    widget.scaleY = scaleY + newOffset.scaleY - oldOffset.scaleY;
  }

  /** The child's look on the current pages of all controllers. */
  private currentLook(): Look {
    const { look, on } = this.file;
    if (!on) return look;
    const pageLooks = this.parent.controllers.map(({ name, page }) => on[name]?.[page] ?? {});
    const pages = Object.assign({}, look.pages, ...pageLooks.map((page) => page.pages));
    return Object.assign({}, look, ...pageLooks, { pages });
  }
  private isOnPage() {
    const { only = {} } = this.file;
    return this.parent.controllers.every(({ name, page }) => only[name]?.includes(page) ?? true);
  }
}

/** The entries of `from` with the keys of `like`; `undefined` for those that `from` lacks. */
const pickKeys = <T extends object>(from: T, like: object) =>
  Object.fromEntries(Object.keys(like).map((key) => [key, from[key as keyof T]])) as T;

/** Adds offsets to the numbers that the look sets. */
function addOffsets(look: Look, offsets: ReturnType<typeof layoutOffset>): Look {
  const changed = (Object.keys(offsets) as (keyof typeof offsets)[]).flatMap((key) => {
    const value = look[key];
    return value === undefined ? [] : [[key, value + offsets[key]]];
  });
  return { ...look, ...Object.fromEntries(changed) };
}
