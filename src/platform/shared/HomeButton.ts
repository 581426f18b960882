/** A button that the host itself draws over the game. It stands beside the home, and nowhere else. */
import type { HostButton } from "../HostServices";

export class HomeButton {
  private button: HostButton | null = null;

  /** `make` is asked when the home first lies open; null where the host has no such button. */
  constructor(private readonly make: () => HostButton | null) {}

  stand(isAtHome: boolean) {
    if (isAtHome) this.button ??= this.make();
    if (isAtHome) this.button?.show();
    else this.button?.hide();
  }
}
