/** Shows a page of a grid, and follows its changes: items and cells are updated every frame. */
import { ResPath } from "../../core/res/ResPath";
import type { GridBagRecord } from "../../core/vocabulary/records";
import type { TouchEvent } from "../../engine/node/Node";
import { gridOf } from "../../rules/grid/bags";
import { GridBag } from "../../rules/grid/GridBag";
import type { GridItem } from "../../rules/grid/GridItem";
import { GetThemeShowItemAttrList } from "../../rules/grid/shownValues";
import { type List, Picture, type Widget } from "../../toolkit/widgets";
import { BagItem, type GridLayer, type PageBtn } from "../../ui/bindings/InGameUI";
import { RenderItemUI, SlotSize } from "./RenderItemUI";

const BLOCKED_CELL = -1;
/** px: width of the button of the open page, and of the others. */
const OPEN_PAGE_BUTTON_WIDTH = 162;
const PAGE_BUTTON_WIDTH = 82;

export class GridBagPanel {
  container = new GridBag();
  nowPage = 1;
  /** Items can be dragged out of this grid. */
  allowDragOut = true;
  /** Items can be dropped into this grid. */
  allowDragIn = true;
  /** A dragged item that doesn't fit is turned automatically, if that helps. */
  allowSlotWarnAutoRot = false;
  /** Look of the cells; "Empty" draws none. */
  slotBgType: "canvas" | "wood" | "steel" | "Empty" = "wood";
  showItemAttrList = GetThemeShowItemAttrList();
  /** Called when a finger comes down on an item. */
  onPress: ((item: GridItem, view: BagItem, event: TouchEvent) => void) | null = null;

  readonly itemLayer: GridLayer;
  private cells: Widget[] = [];
  private drawnCells = "";
  private readonly views = new Map<GridItem, BagItem>();

  constructor(
    readonly rootUI: List<GridLayer>,
    private readonly pageBtnList: List<PageBtn> | null = null,
    private readonly pageBtnPrefix = "",
  ) {
    rootUI.clear();
    this.itemLayer = rootUI.addItem();
    for (const oldChild of [...this.itemLayer.children]) oldChild.dispose(); // views of the panel that used this list before
  }

  LoadContainerData(record: GridBagRecord) {
    this.Show(gridOf(record, this.container.GetPageSize()));
  }
  /** Shows a grid itself, not a copy, so that changes by the rules are visible, too. */
  Show(bag: GridBag) {
    this.container = bag;
    this.nowPage = 1;
    this.InitPageBtnList();
    this.Update();
  }
  ExportJson() {
    return this.container.ToJson();
  }

  SetPage(page: number) {
    this.nowPage = page;
    this.Update();
  }
  /** Whether some cells of a page are still closed. */
  NeedUnlockSlot(page = this.nowPage) {
    return this.container.GetPageMapCell(page).includes(BLOCKED_CELL);
  }

  Update() {
    this.RenderPageItem();
    for (const [i, button] of (this.pageBtnList?.children ?? []).entries()) {
      const isShown = i + 1 === this.nowPage;
      button.width = isShown ? OPEN_PAGE_BUTTON_WIDTH : PAGE_BUTTON_WIDTH;
      (button as PageBtn).m_state.page = isShown ? "selected" : "normal";
    }
  }

  // ---------- items and cells ----------

  RenderPageItem() {
    const { container, nowPage, views } = this;
    this.drawCells(container.GetPageMapCell(nowPage).map((cell) => cell === BLOCKED_CELL));
    const items = new Set(
      container.GetPageItemIndexList(nowPage).map((index) => container.GetItemInfo(index)),
    );
    for (const [item, view] of views) {
      if (items.has(item)) continue;
      views.delete(item);
      view.dispose();
    }
    for (const item of items) if (item && !views.has(item)) views.set(item, this.RenderItem(item));
  }

  private RenderItem(item: GridItem) {
    const view = this.itemLayer.addChild(BagItem.createInstance());
    RenderItemUI(view, item, this.showItemAttrList);
    view.setPosition(item.posX * SlotSize, (item.posY % this.container.pageSize) * SlotSize);
    view.on("press", (event) => {
      event.stop(); // else the list below would scroll
      this.onPress?.(item, view, event);
    });
    return view;
  }
  viewOf(item: GridItem) {
    return this.views.get(item) ?? null;
  }
  /** Gives away the view of an item, such as to a drag, so that this panel no longer updates or disposes of it. */
  detachView(item: GridItem) {
    const view = this.viewOf(item);
    this.views.delete(item);
    return view;
  }

  /** Gives away the views of items that were removed from the grid since the last update. */
  detachRemovedViews() {
    const removed = [...this.views].filter(([item]) => !this.container.items.includes(item));
    for (const [item] of removed) this.views.delete(item);
    return removed;
  }

  private drawCells(closed: boolean[]) {
    const { slotBgType, itemLayer, container } = this;
    const drawn = `${slotBgType}${container.width}${closed.map(Number).join("")}`;
    if (drawn === this.drawnCells) return;
    this.drawnCells = drawn;
    for (const cell of this.cells) cell.dispose();
    itemLayer.setSize(container.width * SlotSize, (closed.length / container.width) * SlotSize);
    if (slotBgType === "Empty") return;
    this.cells = closed.map((isClosed, i) => {
      const cell = itemLayer.addChild(new Picture(), i);
      cell.url = ResPath.GetToolkit_Icon(`${slotBgType}${isClosed ? "Closed" : "Well"}`);
      cell.setPosition((i % container.width) * SlotSize, Math.floor(i / container.width) * SlotSize);
      return cell;
    });
  }

  /** Plays the animation of cells that have just been unlocked. */
  playOpening(places: readonly { x: number; y: number }[]) {
    this.RenderPageItem();
    for (const { x, y } of places) {
      const cover = this.itemLayer.addChild(BagItem.createInstance());
      cover.m_Type.page = "Blocked";
      cover.touchable = false;
      cover.setPosition(x * SlotSize, y * SlotSize);
      cover.m_UnlockAni.play(1, () => cover.dispose());
    }
  }

  // ---------- pages ----------

  private InitPageBtnList() {
    const { pageBtnList } = this;
    if (!pageBtnList) return;
    const pages = Math.ceil(this.container.height / this.container.pageSize);
    pageBtnList.itemRenderer = (index, button) => {
      button.m_title.text = `${this.pageBtnPrefix}${index + 1}`;
      button.onClick(() => this.SetPage(index + 1));
    };
    pageBtnList.count = pages;
    pageBtnList.visible = pages > 1;
  }
  /** The page whose button is under a point of the stage; 0 for none. */
  pageAt(x: number, y: number) {
    const border = 3;
    const buttons = this.pageBtnList?.visible ? this.pageBtnList.children : [];
    return buttons.findIndex((button) => contains(button, x, y, border)) + 1;
  }

  // ---------- coordinates ----------

  IsCursorPosInContainer(x: number, y: number) {
    return contains(this.rootUI, x, y);
  }
  /** Column and row of the cell under a point of the stage. */
  private cellAt(x: number, y: number) {
    const place = this.itemLayer.fromStage(x, y);
    return [Math.floor(place.x / SlotSize), Math.floor(place.y / SlotSize)];
  }
  /** Whether a point of the stage lies over the cells of an item of this page, even if the item was taken from there. */
  isOver({ posX, posY, width, height }: GridItem, x: number, y: number) {
    const [column, row] = this.cellAt(x, y);
    const { pageSize } = this.container;
    const isOnPage = Math.floor(posY / pageSize) + 1 === this.nowPage;
    const top = posY % pageSize;
    return isOnPage && column >= posX && column < posX + width && row >= top && row < top + height;
  }
  /** Column and row of the first cell of each place of this size that covers the cell under a point of the stage. */
  placesOver(x: number, y: number, width: number, height: number) {
    const [column, row] = this.cellAt(x, y);
    const places = Array.from({ length: width * height }, (_, i): [number, number] => [
      column - (i % width),
      row - Math.floor(i / width),
    ]);
    return places.filter(([left, top]) => left >= 0 && top >= 0);
  }
  /**
   * Column and row of the first cell of an item of this size whose middle is at a point of the stage. The item is moved so
   * that all of it lies on the page.
   */
  WorldPosToContainerPanelSlotPos(x: number, y: number, width: number, height: number): [number, number] {
    const { itemLayer } = this;
    const middle = itemLayer.fromStage(x, y);
    const first = (at: number, size: number, room: number) =>
      Math.max(0, Math.min(room / SlotSize - size, Math.round(at / SlotSize - size / 2)));
    return [first(middle.x, width, itemLayer.width), first(middle.y, height, itemLayer.height)];
  }
  /** Position of a cell's upper left corner on the stage. */
  GetPanelPosToWorldPos(column: number, row: number) {
    return this.itemLayer.toStage(column * SlotSize, row * SlotSize);
  }
}

function contains(widget: Widget, x: number, y: number, border = 0) {
  const place = widget.fromStage(x, y);
  return (
    place.x > border &&
    place.x < widget.width - border &&
    place.y > border &&
    place.y < widget.height - border
  );
}
