/** Shows a component of a UI package: screens fill the stage, smaller components are centred. */
import { layOutButtons } from "../../../src/screens/home/buttonLayout";
import { type HomeButtonName, homeButtons } from "../../../src/screens/home/homeButtons";
import { Packages } from "../../../src/toolkit/Packages";
import { root } from "../../../src/toolkit/Root";
import { Label } from "../../../src/toolkit/widgets";
import { CoverUIComponent } from "../../../src/ui/bindings/InGameUI";
import type { Address } from "../address";
import { fillWithSamples, setMember } from "./members";
import { SCREEN, type Size } from "./stage";
import { TouchAreas } from "./TouchAreas";
import type { View } from "./View";

/** px on each side of a small component, for children that stick out. */
const MARGIN = 40;

export class ComponentView implements View {
  private readonly component;
  private readonly areas = new TouchAreas();

  constructor(address: Address) {
    const [pack, name] = address.component.split("/");
    this.component = root.addChild(Packages.create(pack, name));
    fillWithSamples(this.component);
    if (this.component instanceof Label) this.component.title ||= "文字"; // buttons get their titles from the screens that use them
    // Most buttons of the home are hidden until they are unlocked.
    if (this.component instanceof CoverUIComponent)
      for (const button of Object.keys(homeButtons) as HomeButtonName[])
        this.component[button].visible = true;
    this.update(address);
  }

  get node() {
    return this.component.node;
  }
  private get isScreen() {
    const { initWidth, initHeight } = this.component;
    return initWidth === SCREEN[0] && initHeight === SCREEN[1];
  }
  get room(): Size {
    if (this.isScreen) return SCREEN;
    const { initWidth, initHeight } = this.component;
    const { width, height } = this.node.getLocalBounds();
    return [Math.max(width, initWidth) + 2 * MARGIN, Math.max(height, initHeight) + 2 * MARGIN];
  }

  layOut(width: number, height: number) {
    const { component } = this;
    if (this.isScreen) component.setSize(width, height);
    else
      component.setPosition(
        Math.round((width - component.width) / 2),
        Math.round((height - component.height) / 2),
      );
    if (component instanceof CoverUIComponent) layOutButtons(component);
  }

  update(address: Address) {
    for (const [name, value] of Object.entries(address))
      if (name.startsWith("m_")) setMember(this.component, name, value);
    if ("touch" in address) this.areas.visible = address.touch === "1";
  }

  close() {
    this.areas.destroy();
    this.component.dispose();
  }
}
