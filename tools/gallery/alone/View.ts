/** One thing on the stage, as its address says. */
import type { Container } from "pixi.js";
import type { Address } from "../address";
import type { Size } from "./stage";

export interface View {
  readonly node: Container;
  /** The room that it needs on the stage. */
  readonly room: Size;
  /** Puts it into its place on a stage of this size. */
  stand(width: number, height: number): void;
  /** Takes over these words of the address. */
  change(words: Address): void;
  close(): void;
}
