/** Messages in the top bar, and icons that fly to its counters. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { Component, Widget } from "../../toolkit/widgets";

/** Start position on the stage; null for the centre of the stage. */
type StartPoint = { x: number; y: number } | null;

const bar = () => ModuleCenter.UIModule.GetUI("TopBarUI");

export const topBar = {
  /**
   * Shows a short message. `icon` is the address of a picture. The message is placed so that it doesn't cover the
   * widget `above`.
   */
  ShowTip(text: string, icon = "", above: Widget | null = null) {
    bar().ShowMessage(text, icon, above);
  },
  /** Shows a message about something on the island. It disappears when a screen is opened. */
  ShowTipHere(text: string) {
    bar().ShowMessage(text);
    bar().hideMessageOnNextScreen();
  },
  ShowCoinSpent(amount: number) {
    if (amount > 0) bar().ShowReduceCoin(amount);
  },
  PlayDiamondGain(count: number, from: StartPoint = null) {
    bar().ShowAddDiamond(from, count);
  },
  PlayCoinGain(count: number, from: StartPoint = null) {
    bar().ShowAddCoin(from, count);
  },
  ShowGetEnergy(count: number, from: StartPoint = null) {
    bar().ShowAddEnergy(from, count);
  },
  /**
   * Lets icons of an item fly to a component. `icon` is a name for `ResPath.GetIcon`; `target` plays an animation for
   * each icon that arrives.
   */
  ShowGetItem(icon: string, from: StartPoint, target: Component, scale: number, count: number) {
    bar().ShowAddItem(from, icon, target, scale, count);
  },
};
