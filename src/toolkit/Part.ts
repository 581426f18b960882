/** A child as its author described it: how it looks on each page, and where it stands in a parent of another size. */
import type { Component } from "./Component";
import type { Controller } from "./Controller";
import type { ChildFile, Look } from "./format";
import { added, type Grown } from "./layout";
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
    const { on, only, keep, tall } = this.file;
    return Boolean(on || only || keep || tall);
  }

  /** Only what the old or the new page speaks of changes: the rest may have been changed by code. */
  turnPage({ name, page }: Controller, before: string) {
    const { widget, file, parent } = this;
    const { [before]: old, [page]: next } = file.on?.[name] ?? {};
    if (old || next) {
      const look = this.look();
      if (look.pages) look.pages = pick(look.pages, { ...old?.pages, ...next?.pages });
      widget.wear(plus(pick(look, { ...old, ...next }), added(file, widget, parent.grown)));
    }
    if (file.only?.[name]) widget.hide("pages", !this.isThere());
  }

  /** The parent has grown by so much. What code has changed stays changed. */
  resize(more: Grown) {
    const { widget, file, parent } = this;
    if (!file.keep && !file.tall) return;
    const { grown } = parent;
    const before = { width: grown.width - more.width, height: grown.height - more.height };
    const [old, now] = [before, grown].map((size) => added(file, widget, size));
    const { x, y, width, height, scaleX, scaleY } = widget;
    widget.setSize(width + now.width - old.width, height + now.height - old.height);
    widget.setPlace(x + now.x - old.x, y + now.y - old.y);
    if (!file.tall) return;
    widget.scaleX = scaleX + now.scaleX - old.scaleX;
    widget.scaleY = scaleY + now.scaleY - old.scaleY;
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

/** Of what the look speaks of, so much more. */
function plus(look: Look, more: ReturnType<typeof added>): Look {
  const said = (Object.keys(more) as (keyof typeof more)[]).flatMap((word) => {
    const value = look[word];
    return value === undefined ? [] : [[word, value + more[word]]];
  });
  return { ...look, ...Object.fromEntries(said) };
}
