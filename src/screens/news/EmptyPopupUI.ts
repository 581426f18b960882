/** An empty window without a purpose yet. It has no close button: the code that opens it has to close it. */
import { EmptyPopupUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class EmptyPopupUI extends Screen<EmptyPopupUIComponent> {
  static override UIName = "EmptyPopupUI";
  protected readonly Binding = EmptyPopupUIComponent;
}
