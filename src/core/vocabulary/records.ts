/** Plain records that one part of the game writes and others read. */
import { Vector2 } from "../../engine/space/Vector";
import type { Widget } from "../../toolkit/Widget";

/** An achievement that was gained, as the player's save keeps it. */
export interface AchieveRecord {
  /** `ID` of its row. */
  achieveID: string;
  /** ms, by `TimeMgr.SystemTime`. */
  unlockTime: number;
  /** Compared with the row's `Threshold`, which it is set to when the achievement is gained. */
  degreeCompletion: number;
  /** The reward was taken. */
  isRevice: boolean;
}

/** A grid of cells with items on them, as saves keep it. */
export class GridBagRecord {
  /** Columns and rows. */
  size: number[] = [];
  /** For each cell, row by row: "0" blocked, "1" usable. */
  cellMap = "";
  items: GridItemRecord[] = [];
}
export interface GridItemRecord {
  id: string;
  count: number;
  /** Its upper left cell. */
  posX: number;
  posY: number;
  width: number;
  height: number;
  state: number;
  price?: number;
  uuid?: number;
}

/** An icon in flight. */
export class RunSpriteEntry {
  sp: Widget | null = null;
  /** Where it flies. */
  vec = new Vector2();
  /** Pixels a second. */
  speed = 50;
}

/** How one mouse runs over the screen. */
export class MouseData {
  /** The side it enters from: 1 top, 2 bottom, 3 left, 4 right. */
  statrPos = 1;
  statrX = 1;
  statrY = 1;
  endX = 1;
  endY = 1;
  /** px a second. */
  speed = 1;
}
