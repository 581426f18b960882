/** An item on the viewer's stage, shown as the address says. */
import type { Container } from "pixi.js";
import type { Address } from "../address";
import type { Size } from "./stage";

export interface View {
  readonly node: Container;
  /** The room that the item needs on the stage. */
  readonly room: Size;
  /** Places the item on a stage of this size. */
  layOut(width: number, height: number): void;
  /** Applies changed words of the address. */
  update(changed: Address): void;
  close(): void;
}
