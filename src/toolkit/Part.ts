/** A child as its author described it: how it looks on each page, and where it stands in a parent of another size. */
import type { Component } from "./Component";
import type { Controller } from "./Controller";
import type { ChildFile, Look } from "./format";
import { type Grown, stay } from "./layout";
import type { Widget } from "./Widget";

export class Part {
  constructor(
    private readonly parent: Component,
    private readonly widget: Widget,
    private readonly file: ChildFile,
  ) {
    widget.name = file.name;
    widget.wear(this.look());
    widget.hide("pages", !this.isThere());
    widget.initWidth = widget.width;
    widget.initHeight = widget.height;
  }

  /** Whether pages or the parent's size ever change it. */
  get changes() {
    const { on, only, keep } = this.file;
    return Boolean(on || only || keep);
  }

  /** Only what the old or the new page speaks of changes: the rest may have been changed by code. */
  turnPage({ name, page }: Controller, before: string) {
    const { widget, file, parent } = this;
    const { [before]: old, [page]: next } = file.on?.[name] ?? {};
    if (old || next) {
      const look = this.look();
      if (look.pages) look.pages = pick(look.pages, { ...old?.pages, ...next?.pages });
      widget.wear(stay(pick(look, { ...old, ...next }), file.keep, widget.anchor, parent.grown));
    }
    if (file.only?.[name]) widget.hide("pages", !this.isThere());
  }

  /** The parent has grown by so much. */
  resize(more: Grown) {
    const { widget, file } = this;
    if (!file.keep) return;
    const { x, y, width, height } = widget;
    const now = stay({ x, y, width, height }, file.keep, widget.anchor, more);
    widget.setSize(now.width, now.height);
    widget.setPlace(now.x, now.y);
  }

  /** What the author and the pages of all controllers together say. */
  private look(): Look {
    const { look, on } = this.file;
    if (!on) return look;
    const said = this.parent.controllers.map(({ name, page }) => on[name]?.[page] ?? {});
    const pages = Object.assign({}, look.pages, ...said.map((page) => page.pages));
    return Object.assign({}, look, ...said, { pages });
  }
  private isThere() {
    const { only = {} } = this.file;
    return this.parent.controllers.every(({ name, page }) => only[name]?.includes(page) ?? true);
  }
}

/** Of `from`, the words that `like` has; `undefined` where nobody says anything. */
const pick = <T extends object>(from: T, like: object) =>
  Object.fromEntries(Object.keys(like).map((word) => [word, from[word as keyof T]])) as T;
