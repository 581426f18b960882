/** The rules of the activity. */
import { ActivitySubUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class ActivitySubUI extends Screen<ActivitySubUIComponent> {
  static override UIName = "ActivitySubUI";
  protected readonly Binding = ActivitySubUIComponent;

  protected override wire(view: ActivitySubUIComponent) {
    view.m_btn_close.onClick(() => this.Hide());
  }
}
