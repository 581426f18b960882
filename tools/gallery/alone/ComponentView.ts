/** A component of a package, alive: screens fill the stage, parts stand in its middle. */
import { Packages } from "../../../src/toolkit/Packages";
import { root } from "../../../src/toolkit/Root";
import { Label } from "../../../src/toolkit/widgets";
import type { Address } from "../address";
import { fill, setMember } from "./members";
import { SCREEN, type Size } from "./stage";
import { TouchAreas } from "./TouchAreas";
import type { View } from "./View";

/** Round a part, for what stands out. */
const ROUND = 40;

export class ComponentView implements View {
  private readonly component;
  private readonly areas = new TouchAreas();

  constructor(address: Address) {
    const [pack, name] = address.component.split("/");
    this.component = root.addChild(Packages.create(pack, name));
    fill(this.component);
    if (this.component instanceof Label) this.component.title ||= "文字"; // a button alone was given no words
    this.change(address);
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
    return [Math.max(width, initWidth) + 2 * ROUND, Math.max(height, initHeight) + 2 * ROUND];
  }

  stand(width: number, height: number) {
    const { component } = this;
    if (this.isScreen) return component.setSize(width, height);
    component.setPlace(
      Math.round((width - component.width) / 2),
      Math.round((height - component.height) / 2),
    );
  }

  change(words: Address) {
    for (const [name, value] of Object.entries(words))
      if (name.startsWith("m_")) setMember(this.component, name, value);
    if ("touch" in words) this.areas.visible = words.touch === "1";
  }

  close() {
    this.areas.destroy();
    this.component.dispose();
  }
}
