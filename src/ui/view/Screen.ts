/**
 * A screen with a toolkit object of its own, which is there while the screen is shown. Most screens name their binding,
 * say in `wire` what their buttons do, and get the object handed over wherever they need it. What must survive hiding lives
 * in the screen's own fields or in the save.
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
  /** Each time that it is shown, also when the object was kept since the last time. */
  protected fill(_view: V) {}
  /** Every frame, as long as there is an object. */
  protected frame(_view: V) {}

  override Show() {
    super.Show();
    this.Load();
    if (this.view) this.fill(this.view);
  }
  override Hide() {
    super.Hide();
    this.UnLoad();
  }
  override onUpdate() {
    if (this.view) this.frame(this.view);
  }
}
