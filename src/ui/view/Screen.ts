/**
 * Base class of screens whose view, a toolkit component, exists only while the screen is shown. Most screens name their
 * view's class in `Binding`, connect its buttons in `wire`, and update it in `fill` and `frame`. Data that must outlive
 * the view belongs into the screen's own fields or into the save.
 */
import type { Component } from "../../toolkit/widgets";
import { UIViewBase } from "./UIViewBase";

export abstract class Screen<V extends Component> extends UIViewBase {
  /** Null while the screen is hidden. */
  view: V | null = null;
  protected abstract readonly Binding: { createInstance(): V };

  /** Connects the buttons of a new view. */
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
  /** Updates the view each time the screen is shown, also when the view was kept. */
  protected fill(_view: V) {}
  /** Updates the view in every frame. */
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
