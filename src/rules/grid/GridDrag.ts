/**
 * The hand: takes one thing out of its grid, turns it, and puts it down, or back. Meanwhile the thing lies in no grid,
 * so whoever fills, stores or leaves a grid calls `UndoDrag` first. Then nothing is ever lost, or there twice.
 */
import { GameLog } from "../../core/log/GameLog";
import type { GridBag } from "./GridBag";
import { GridItem } from "./GridItem";

/** A grid as it is shown. */
interface ShownGrid {
  readonly container: GridBag;
  readonly nowPage: number;
}

/** Moved by less than this (px), the thing was only tapped. */
const TAP = 10;

export class GridDrag<Panel extends ShownGrid> {
  /** As it lay; null while the hand is empty. */
  selectItemSourceData: GridItem | null = null;
  /** As it will lie: a copy that can be turned. */
  selectItemTargetData: GridItem | null = null;
  selectItemSourceContainerPanel: Panel | null = null;
  /** What it is held over, if that takes things. */
  selectItemTargetContainerPanel: Panel | null = null;
  /** The hand moves it. */
  isInDrag = false;
  /** It was tapped, and waits for what is to become of it. */
  isInEdit = false;
  /** px since it was taken. */
  dragItemMoveDis = 0;

  /** False while the hand is full. */
  Take(panel: Panel, index: number) {
    const item = this.selectItemSourceData ? null : panel.container.TakeItem(index);
    if (!item) return false;
    this.selectItemSourceData = item;
    const { id, posX, posY, width, height, state, count } = item;
    this.selectItemTargetData = new GridItem(id, posX, posY, width, height, state, count);
    this.selectItemSourceContainerPanel = panel;
    return true;
  }
  /** Holds on to what was tapped, to move it after all. */
  TakeAgain() {
    this.isInEdit = false;
    this.dragItemMoveDis = 0;
  }

  /** False where there is nothing to move. */
  Move(distance: number) {
    if (!this.selectItemSourceData || this.isInEdit) return false;
    this.isInDrag = true;
    this.dragItemMoveDis += distance;
    return true;
  }
  get isTap() {
    return this.dragItemMoveDis < TAP;
  }

  Turn() {
    const item = this.selectItemTargetData;
    if (item) [item.width, item.height] = [item.height, item.width];
  }

  /** Whether it fits there, on the page that is shown. */
  CanPut(panel: Panel, column: number, row: number) {
    const item = this.selectItemTargetData;
    return item !== null && panel.container.CanPut(column, row, item.width, item.height, panel.nowPage);
  }

  /** Puts it down where it fits, else back. Gives the thing as it lies now. */
  DoDrag(column: number, row: number) {
    const [panel, item] = [this.selectItemTargetContainerPanel, this.selectItemTargetData];
    if (!panel || !item || !this.CanPut(panel, column, row)) return this.UndoDrag();
    GameLog.Log("DoDrag", column, row);
    const { id, width, height, state, count } = item;
    const index = panel.container.PlaceItem(id, column, row, width, height, state, count, panel.nowPage);
    return this.letGo(panel.container.GetItemInfo(index));
  }

  /** Back to where it was taken. */
  UndoDrag() {
    const [panel, item] = [this.selectItemSourceContainerPanel, this.selectItemSourceData];
    if (!panel || !item) return null;
    GameLog.Log("UndoDrag");
    const lying = layBack(item, panel.container);
    if (!lying) GameLog.Erro(`${item.id} 放不回去：有人没等它落地就摆了别的东西`);
    return this.letGo(lying);
  }

  /** Forgets it: whoever calls this has made something else of the thing. */
  ResetDrag() {
    this.selectItemSourceData = this.selectItemTargetData = null;
    this.selectItemSourceContainerPanel = this.selectItemTargetContainerPanel = null;
    this.isInDrag = this.isInEdit = false;
    this.dragItemMoveDis = 0;
  }

  private letGo(lying: GridItem | null) {
    if (lying && this.selectItemSourceData) lying.price = this.selectItemSourceData.price;
    this.ResetDrag();
    return lying;
  }
}

/** To where it was, as it lay there, or where there is room in that grid. Null when there is none. */
export function layBack({ id, posX, posY, width, height, state, count }: GridItem, grid: GridBag) {
  const [page, row] = [Math.floor(posY / grid.pageSize) + 1, posY % grid.pageSize];
  return grid.CanPut(posX, row, width, height, page)
    ? grid.GetItemInfo(grid.PlaceItem(id, posX, posY, width, height, state, count))
    : grid.AutoAddItem(id, width, height, state, count);
}
