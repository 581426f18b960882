/**
 * A screen with a toolkit object of its own, which is there while the screen is shown. Most screens name their binding
 * and say in `wire` what their buttons do; what must survive hiding lives in the screen's own fields or in the save.
 */
import type { Component } from "../../toolkit/widgets";
import { UIViewBase } from "./UIViewBase";

export abstract class Screen<V extends Component> extends UIViewBase {
  /** Null while the screen is hidden. */
  view: V | null = null;
  protected abstract readonly Binding: { createInstance(): V };

  /** Once for each new toolkit object. */
  protected wire(_view: V) {}

  override Load() {
    if (this.view) return;
    this.view = this.CreatToolkitViewByView(this.Binding.createInstance());
    this.wire(this.view);
  }
  override UnLoad() {
    this.view?.dispose();
    this.view = null;
  }
  override Show() {
    super.Show();
    this.Load();
  }
  override Hide() {
    super.Hide();
    this.UnLoad();
  }
}
