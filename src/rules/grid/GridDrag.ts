/**
 * Dragging an item between grids: takes it out of its grid, rotates it, and puts it down or back. While it is dragged the
 * item is in no grid, so `UndoDrag` must be called before a grid is filled, saved or closed. Otherwise the item could be
 * lost or doubled.
 */
import { GameLog } from "../../core/log/GameLog";
import type { GridBag } from "./GridBag";
import { GridItem } from "./GridItem";

/** A grid on the screen. */
interface ShownGrid {
  readonly container: GridBag;
  readonly nowPage: number;
}

/** Below this distance the item was tapped, not dragged. */
const MAX_TAP_MOVE_PX = 10;

export class GridDrag<Panel extends ShownGrid> {
  /** The item as it lay in its grid; null while nothing is dragged. */
  selectItemSourceData: GridItem | null = null;
  /** Copy of the item that can be rotated, as it will be placed. */
  selectItemTargetData: GridItem | null = null;
  selectItemSourceContainerPanel: Panel | null = null;
  /** The grid under the dragged item, if it accepts items. */
  selectItemTargetContainerPanel: Panel | null = null;
  /** The item follows the finger. */
  isInDrag = false;
  /** The item was tapped, and waits for the player's next action. */
  isInEdit = false;
  /** Distance that the item was dragged, in px. */
  dragItemMoveDis = 0;

  /** Takes an item out of its grid. Returns false if one is being dragged already. */
  Take(panel: Panel, index: number) {
    const item = this.selectItemSourceData ? null : panel.container.TakeItem(index);
    if (!item) return false;
    this.selectItemSourceData = item;
    const { id, posX, posY, width, height, state, count } = item;
    this.selectItemTargetData = new GridItem(id, posX, posY, width, height, state, count);
    this.selectItemSourceContainerPanel = panel;
    return true;
  }
  /** Starts to drag an item that was tapped before. */
  TakeAgain() {
    this.isInEdit = false;
    this.dragItemMoveDis = 0;
  }

  /** Returns false if there is no item to move. */
  Move(distance: number) {
    if (!this.selectItemSourceData || this.isInEdit) return false;
    this.isInDrag = true;
    this.dragItemMoveDis += distance;
    return true;
  }
  get isTap() {
    return this.dragItemMoveDis < MAX_TAP_MOVE_PX;
  }

  Turn() {
    const item = this.selectItemTargetData;
    if (item) [item.width, item.height] = [item.height, item.width];
  }

  /** Whether the item fits at this cell of the shown page. */
  CanPut(panel: Panel, column: number, row: number) {
    const item = this.selectItemTargetData;
    return item !== null && panel.container.CanPut(column, row, item.width, item.height, panel.nowPage);
  }

  /** Places the item at this cell, or back where it was if it doesn't fit. Returns the placed item. */
  DoDrag(column: number, row: number) {
    const [panel, item] = [this.selectItemTargetContainerPanel, this.selectItemTargetData];
    if (!panel || !item || !this.CanPut(panel, column, row)) return this.UndoDrag();
    GameLog.Log("DoDrag", column, row);
    const { id, width, height, state, count } = item;
    const index = panel.container.PlaceItem(id, column, row, width, height, state, count, panel.nowPage);
    return this.release(panel.container.GetItemInfo(index));
  }

  /** Puts the item back into the grid that it was taken from. */
  UndoDrag() {
    const [panel, item] = [this.selectItemSourceContainerPanel, this.selectItemSourceData];
    if (!panel || !item) return null;
    GameLog.Log("UndoDrag");
    const placed = putBack(item, panel.container);
    if (!placed) GameLog.Erro(`${item.id} 放不回去：有人没等它落地就摆了别的东西`);
    return this.release(placed);
  }

  /** Ends dragging without placing the item, because the caller has used it up or placed it. */
  ResetDrag() {
    this.selectItemSourceData = this.selectItemTargetData = null;
    this.selectItemSourceContainerPanel = this.selectItemTargetContainerPanel = null;
    this.isInDrag = this.isInEdit = false;
    this.dragItemMoveDis = 0;
  }

  private release(placed: GridItem | null) {
    if (placed && this.selectItemSourceData) placed.price = this.selectItemSourceData.price;
    this.ResetDrag();
    return placed;
  }
}

/** Puts an item back to its old position, or anywhere else in the grid if that is taken. Null if there is no room. */
export function putBack({ id, posX, posY, width, height, state, count }: GridItem, grid: GridBag) {
  const [page, row] = [Math.floor(posY / grid.pageSize) + 1, posY % grid.pageSize];
  return grid.CanPut(posX, row, width, height, page)
    ? grid.GetItemInfo(grid.PlaceItem(id, posX, posY, width, height, state, count))
    : grid.AutoAddItem(id, width, height, state, count);
}
