/** There is one hand in the game: who takes something on one screen can't hold anything on another. */
import { GridDrag } from "../../rules/grid/GridDrag";
import type { BagItem } from "../../ui/bindings/InGameUI";
import type { GridBagPanel } from "./GridBagPanel";

class Hand extends GridDrag<GridBagPanel> {
  /** What is seen of the thing. */
  selectItemUI: BagItem | null = null;
  /** The finger that moves it, and where that is on the stage. */
  touchId = -1;
  finger = { x: 0, y: 0 };
  /** px by which its middle stands above the finger. */
  above = 0;
  /** Where its middle is. */
  get x() {
    return this.finger.x;
  }
  get y() {
    return this.finger.y - this.above;
  }

  /** Gives the view away, so that it can go on when the hand lets go. */
  giveView() {
    const view = this.selectItemUI;
    this.selectItemUI = null;
    return view;
  }
  override ResetDrag() {
    super.ResetDrag();
    this.giveView()?.dispose();
  }
}

export const hand = new Hand();
