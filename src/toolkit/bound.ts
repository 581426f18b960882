/**
 * What the class of a package's component is made from; the content build writes one for each:
 *   export class DialogWindowCom extends bound<typeof source.DialogWindowCom>(Component, "BaseUI", "DialogWindow", "ui://…") {}
 * Its controllers, children and transitions are members, named as their author named them.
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
