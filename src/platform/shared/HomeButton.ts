/** A button that the host draws over the game, visible only while the home is the topmost screen. */
import type { HostButton } from "../HostServices";

export class HomeButton {
  private button: HostButton | null = null;

  /** `create` is called when the home is first shown; null where the host has no such button. */
  constructor(private readonly create: () => HostButton | null) {}

  setVisible(isAtHome: boolean) {
    if (isAtHome) this.button ??= this.create();
    if (isAtHome) this.button?.show();
    else this.button?.hide();
  }
}
