/** Plain data records that are shared between folders: saved achievements and items, and animation parameters. */
import { Vector2 } from "../../engine/space/Vector";
import type { Widget } from "../../toolkit/Widget";

/** An achievement that the player has gained, as it is saved. */
export interface AchieveRecord {
  /** `ID` of the achievement's table row. */
  achieveID: string;
  /** Time in ms, from `TimeMgr.SystemTime`. */
  unlockTime: number;
  /** Progress. Set to the row's `Threshold` when the achievement is gained. */
  degreeCompletion: number;
  /** Whether the reward was claimed. */
  isRevice: boolean;
}

/** A grid of cells that holds items, as it is saved. */
export class GridBagRecord {
  /** Number of columns and number of rows. */
  size: number[] = [];
  /** One character for each cell, row by row: "0" blocked, "1" usable. */
  cellMap = "";
  items: GridItemRecord[] = [];
}
export interface GridItemRecord {
  id: string;
  count: number;
  /** Column and row of the item's upper left cell. */
  posX: number;
  posY: number;
  width: number;
  height: number;
  state: number;
  price?: number;
  uuid?: number;
}

/** An icon that flies across the screen. */
export class RunSpriteEntry {
  sp: Widget | null = null;
  /** Direction of flight. */
  vec = new Vector2();
  /** Speed in px per second. */
  speed = 50;
}

/** Path of one mouse across the screen. */
export class MouseData {
  /** Side of the screen where the mouse enters: 1 top, 2 bottom, 3 left, 4 right. */
  statrPos = 1;
  statrX = 1;
  statrY = 1;
  endX = 1;
  endY = 1;
  /** Speed in px per second. */
  speed = 1;
}
