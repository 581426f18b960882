/** What the bar above all screens shows for everybody: short messages, and things that fly to their counters. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { Component, Widget } from "../../toolkit/widgets";

/** On the stage; null for the middle of it. */
type From = { x: number; y: number } | null;

const bar = () => ModuleCenter.UIModule.GetUI("TopBarUI");

export const topBar = {
  /** `icon` is the address of a picture. It hides nothing of what it stands `above`. */
  ShowTip(text: string, icon = "", above: Widget | null = null) {
    bar().ShowMessage(text, icon, above);
  },
  /** For what was touched on the island: it goes when something else is opened. */
  ShowTipHere(text: string) {
    bar().ShowMessage(text);
    bar().goesWithScreens();
  },
  ShowCoinSpent(amount: number) {
    if (amount > 0) bar().ShowReduceCoin(amount);
  },
  PlayDiamondGain(count: number, from: From = null) {
    bar().ShowAddDiamond(from, count);
  },
  PlayCoinGain(count: number, from: From = null) {
    bar().ShowAddCoin(from, count);
  },
  ShowGetEnergy(count: number, from: From = null) {
    bar().ShowAddEnergy(from, count);
  },
  /** `icon` as `ResPath.GetIcon` takes it; `target` greets each that arrives. */
  ShowGetItem(icon: string, from: From, target: Component, scale: number, count: number) {
    bar().ShowAddItem(from, icon, target, scale, count);
  },
};
