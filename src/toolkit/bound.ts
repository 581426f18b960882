/**
 * Base class for the typed class of a component. The content build writes such a class for each component of a UI package:
 *   export class DialogWindowCom extends bound<typeof source.DialogWindowCom>(Component, "BaseUI", "DialogWindow", "ui://…") {}
 * The component's controllers, children and transitions are members of it: `m_` and their name.
 */
import type { Runs, Source } from "../../content/ui/author";
import type { Component } from "./Component";
import { Packages } from "./Packages";

interface Bound<S> {
  new (): Runs<S>;
  readonly URL: string;
  createInstance<T>(this: new () => T): T;
}

export function bound<S extends Source>(
  Kind: new () => Component,
  name: string,
  component: string,
  url: string,
) {
  class Made extends Kind {
    static readonly URL = url;
    static createInstance() {
      return Packages.create(name, component);
    }
    protected override onConstruct() {
      super.onConstruct();
      const { controllers, children, transitions } = this;
      for (const member of [...controllers, ...children, ...transitions])
        Object.assign(this, { [`m_${member.name}`]: member });
    }
  }
  return Made as unknown as Bound<S>;
}
