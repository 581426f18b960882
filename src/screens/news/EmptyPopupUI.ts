/** A window without a purpose yet: whoever opens it closes it again. */
import { EmptyPopupUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class EmptyPopupUI extends Screen<EmptyPopupUIComponent> {
  static override UIName = "EmptyPopupUI";
  protected readonly Binding = EmptyPopupUIComponent;
}
