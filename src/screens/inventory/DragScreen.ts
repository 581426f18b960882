/**
 * A screen with grids between which items are dragged. The drag begins as soon as a finger comes down on an item. The item is
 * shown above the finger, is dropped at the finger's position if it fits there, and else flies back. An item that was only
 * tapped is selected; a second tap tells where it goes.
 */
import { playSound } from "../../core/audio/playSound";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { engine } from "../../engine/Engine";
import type { TouchEvent } from "../../engine/node/Node";
import type { GridItem } from "../../rules/grid/GridItem";
import type { Component, List } from "../../toolkit/widgets";
import type { BagItem, LitCell } from "../../ui/bindings/InGameUI";
import { middleOf, type Place } from "../../ui/common/middleOf";
import { Screen } from "../../ui/view/Screen";
import type { GridBagPanel } from "./GridBagPanel";
import { itemDrag } from "./itemDrag";
import { RenderItemUI, SlotSize } from "./RenderItemUI";

export interface DragView extends Component {
  /** Marks the cells that the dragged item would take. */
  readonly m_SlotWarn: List<LitCell>;
}
/** Drawing order of the dragged item, above everything else on the screen. */
const DRAGGED_ORDER = 10000;

/** Touch id of the mouse, which hides nothing of an item. */
const MOUSE_TOUCH_ID = 0;
/** px that a finger hides above the point where it touches. */
const FINGER_HEIGHT = 115;
/** px that the finger has to move before the item is lifted above it. */
const LIFT_THRESHOLD = 24;
/** Speed at which the item is lifted, in px per ms. */
const LIFT_SPEED = 0.8;

export abstract class DragScreen<V extends DragView> extends Screen<V> {
  /** The grids of this screen. Where they overlap, the last one counts. */
  panels: readonly GridBagPanel[] = [];

  /** Called when an item was only tapped, not dragged. */
  protected abstract edit(view: V): void;
  /** Called when an item was dropped over a grid. `_lying` is the item at its new position, or back at its old one. */
  protected moved(_source: GridItem, _from: GridBagPanel, _to: GridBagPanel, _lying: GridItem | null) {}

  protected override wire(view: V) {
    view.on("press", (event) => this.takeFromOldPlace(event) || this.putSelected(event));
    view.on("move", (event) => this.OnViewMouseMove(event));
    view.on("release", (event) => this.OnViewMouseUpOrOut(view, event));
    view.on("out", (event) => this.OnViewMouseUpOrOut(view, event));
  }
  protected open(...panels: GridBagPanel[]) {
    this.panels = panels;
    for (const panel of panels) panel.onPress ??= (item, view, event) => this.take(panel, item, view, event);
  }

  override Show() {
    itemDrag.UndoDrag(); // an item of another screen may still be selected
    super.Show();
  }
  override Hide() {
    itemDrag.UndoDrag();
    this.panels = [];
    super.Hide();
  }
  protected override frame(view: V) {
    for (const panel of this.panels) panel.Update();
    this.liftAboveFinger();
    this.turnPage();
    this.showTarget(view);
  }

  /** Puts the dragged or selected item back. To be called before grids are filled or stored, or the screen is left. */
  protected putBack() {
    const view = itemDrag.detachView();
    this.land(view, itemDrag.UndoDrag());
  }

  // ---------- dragging ----------

  private take(panel: GridBagPanel, item: GridItem, view: BagItem, event: TouchEvent) {
    if (itemDrag.isInEdit) {
      if (view === itemDrag.selectItemUI) itemDrag.TakeAgain();
      else this.putBack();
    }
    if (view !== itemDrag.selectItemUI) {
      const index = panel.container.items.indexOf(item) + 1;
      if (!panel.allowDragOut || !itemDrag.Take(panel, index)) return;
      itemDrag.selectItemUI = panel.detachView(item);
    }
    itemDrag.touchId = event.touchId;
    this.pickUp(view, event);
    ModuleCenter.AudioModule.PlayOnce(ResPath.GetUISound("Click"));
  }
  /** A selected item lies on its card. A finger that comes down on its old place in the grid takes it, too. */
  private takeFromOldPlace(event: TouchEvent) {
    const [view, item, panel] = [
      itemDrag.selectItemUI,
      itemDrag.selectItemSourceData,
      itemDrag.selectItemSourceContainerPanel,
    ];
    if (!this.hasSelected || !view || !item || !panel?.isOver(item, event.x, event.y)) return false;
    itemDrag.TakeAgain();
    itemDrag.touchId = event.touchId;
    this.pickUp(view, event);
    return true;
  }
  /** Puts the selected item on a place under a point of the stage. Returns false if it fits nowhere there. */
  private putSelected({ x, y }: Place) {
    if (!this.hasSelected) return false;
    itemDrag.finger = { x, y };
    this.findTarget();
    const [item, panel] = [itemDrag.selectItemTargetData, itemDrag.selectItemTargetContainerPanel];
    const nearest = this.targetCell();
    if (!item || !panel || !nearest) return false;
    const places = [nearest, ...panel.placesOver(x, y, item.width, item.height)];
    const place = places.find((cell) => itemDrag.CanPut(panel, ...cell));
    if (place) this.drop(place);
    return place !== undefined;
  }
  private get hasSelected() {
    const from = itemDrag.selectItemSourceContainerPanel;
    return itemDrag.isInEdit && from !== null && this.panels.includes(from);
  }
  private pickUp(view: BagItem, { x, y }: TouchEvent) {
    const from = middleOf(view);
    this.view?.addChild(view);
    view.order = DRAGGED_ORDER;
    view.scaleX = view.scaleY = 1;
    view.m_SlotBg.page = "Pick";
    itemDrag.liftedBy = 0;
    this.moveToFinger(x, y);
    view.m_PickAni.setValue("fromX", from.x - x);
    view.m_PickAni.setValue("fromY", from.y - y);
    view.m_PickAni.play();
  }

  private OnViewMouseMove({ touchId, x, y }: TouchEvent) {
    if (!itemDrag.selectItemUI || touchId !== itemDrag.touchId || itemDrag.isInEdit) return;
    itemDrag.Move(Math.abs(x - itemDrag.finger.x) + Math.abs(y - itemDrag.finger.y));
    this.moveToFinger(x, y);
    this.findTarget();
  }
  private moveToFinger(x: number, y: number) {
    itemDrag.finger = { x, y };
    if (itemDrag.selectItemUI) this.put(itemDrag.selectItemUI, itemDrag);
  }
  /** Lifts a dragged item until the finger no longer hides it; large items need less of that. */
  private liftAboveFinger() {
    const [item, from] = [itemDrag.selectItemTargetData, itemDrag.selectItemSourceContainerPanel];
    if (!item || !from || !this.panels.includes(from)) return;
    if (
      !itemDrag.isInDrag ||
      itemDrag.touchId === MOUSE_TOUCH_ID ||
      itemDrag.dragItemMoveDis < LIFT_THRESHOLD
    )
      return;
    const highest = Math.max(0, FINGER_HEIGHT - (Math.max(item.width, item.height) * SlotSize) / 2);
    if (itemDrag.liftedBy === highest) return;
    itemDrag.liftedBy = Math.min(highest, itemDrag.liftedBy + engine.clock.delta * LIFT_SPEED);
    this.moveToFinger(itemDrag.finger.x, itemDrag.finger.y);
  }

  private OnViewMouseUpOrOut(view: V, { touchId }: TouchEvent) {
    if (!itemDrag.selectItemUI || touchId !== itemDrag.touchId || itemDrag.isInEdit) return;
    itemDrag.isInDrag = false;
    if (itemDrag.isTap) {
      this.edit(view);
      return;
    }
    this.drop(this.targetCell() ?? [0, 0]);
  }
  /** Places the held item at this cell of the target, or back where it was if it doesn't fit. */
  private drop([column, row]: [column: number, row: number]) {
    const source = itemDrag.selectItemSourceData;
    const [from, to] = [itemDrag.selectItemSourceContainerPanel, itemDrag.selectItemTargetContainerPanel];
    const itemView = itemDrag.detachView();
    const lying = itemDrag.DoDrag(column, row);
    if (source && from && to) this.moved(source, from, to, lying);
    this.land(itemView, lying);
    playSound("DragEnd");
  }

  // ---------- the target ----------

  protected findTarget() {
    const under = this.panels.filter(
      (panel) => panel.allowDragIn && panel.IsCursorPosInContainer(itemDrag.finger.x, itemDrag.finger.y),
    );
    itemDrag.selectItemTargetContainerPanel = under.at(-1) ?? null;
  }

  /** Column and row of the first cell that the dragged item would take; null while it is over no grid. */
  private targetCell() {
    const [item, panel] = [itemDrag.selectItemTargetData, itemDrag.selectItemTargetContainerPanel];
    if (!item || !panel) return null;
    const { x, y } = itemDrag.finger;
    const cell = () => panel.WorldPosToContainerPanelSlotPos(x, y, item.width, item.height);
    const fits = () => itemDrag.CanPut(panel, ...cell());
    if (panel.allowSlotWarnAutoRot && !fits()) {
      itemDrag.Turn();
      const fitsTurned = fits();
      itemDrag.Turn();
      if (fitsTurned) this.turnHeld();
    }
    return cell();
  }

  private showTarget({ m_SlotWarn }: V) {
    const [panel, item] = [itemDrag.selectItemTargetContainerPanel, itemDrag.selectItemTargetData];
    const cell = itemDrag.isInDrag ? this.targetCell() : null;
    m_SlotWarn.visible = cell !== null;
    if (!cell || !panel || !item) return;
    const fit = itemDrag.CanPut(panel, ...cell) ? "yes" : "no";
    const [start, next] = [0, 1].map((more) => panel.GetPanelPosToWorldPos(cell[0] + more, cell[1]));
    const place = m_SlotWarn.parent?.fromStage(start.x, start.y) ?? start;
    m_SlotWarn.order = DRAGGED_ORDER - 1;
    m_SlotWarn.scaleX = m_SlotWarn.scaleY = (next.x - start.x) / SlotSize;
    m_SlotWarn.setSize(item.width * SlotSize, item.height * SlotSize);
    m_SlotWarn.setPosition(place.x, place.y);
    m_SlotWarn.itemRenderer = (_, light) => {
      light.m_fit.page = fit;
    };
    m_SlotWarn.count = item.width * item.height;
  }

  /** Opens the page of a grid whose button is under the dragged item. */
  private turnPage() {
    if (!itemDrag.isInDrag) return;
    for (const panel of this.panels) {
      const page = panel.allowDragIn ? panel.pageAt(itemDrag.finger.x, itemDrag.finger.y) : 0;
      if (page && page !== panel.nowPage) panel.SetPage(page);
    }
  }

  // ---------- the item's view ----------

  /** Turns the held item by 90 degrees, round its middle. */
  protected turnHeld() {
    const [view, item] = [itemDrag.selectItemUI, itemDrag.selectItemTargetData];
    if (!view || !item) return;
    const { page } = view.m_SlotBg;
    itemDrag.Turn();
    RenderItemUI(view, item, []);
    view.m_SlotBg.page = page;
    if (!itemDrag.isInEdit) this.put(view, itemDrag);
    view.m_TurnAni.play();
  }

  /** Places a view with its middle at a point of the stage. */
  protected put(view: BagItem, { x, y }: Place) {
    const place = this.view?.fromStage(x, y) ?? { x, y };
    view.setPosition(place.x - view.width / 2, place.y - view.height / 2);
  }
  /** Places a view like `put`, with an animation from its old position. */
  protected fly(view: BagItem, to: Place, onDone: () => void = () => {}) {
    const from = middleOf(view);
    this.view?.addChild(view);
    view.order = DRAGGED_ORDER;
    this.put(view, to);
    view.m_FlyAni.setValue("fromX", from.x - to.x);
    view.m_FlyAni.setValue("fromY", from.y - to.y);
    view.m_FlyAni.play(1, onDone);
  }

  /** The view flies to the position of its item in a grid, where the grid's own view of the item then replaces it. */
  protected land(view: BagItem | null, item: GridItem | null) {
    for (const panel of this.panels) panel.Update();
    const target = item && this.panels.map((panel) => panel.viewOf(item)).find((one) => one !== null);
    if (!view || !item || !target) {
      view?.dispose();
      return;
    }
    target.visible = false;
    this.fly(view, middleOf(target), () => {
      view.dispose();
      target.visible = true;
      target.m_ShowAni.play();
    });
    RenderItemUI(view, item, []);
    view.touchable = false;
    view.m_SlotBg.page = "Pick";
    view.scaleX = view.scaleY = (target.toStage(target.width).x - target.toStage().x) / target.width;
    this.put(view, middleOf(target));
  }
  /** Animates items that the rules have moved from this grid into others. */
  protected flyOver(from: GridBagPanel) {
    const arrived = this.panels.flatMap((panel) =>
      panel.container.items.flatMap((item) => (item && !panel.viewOf(item) ? item : [])),
    );
    for (const [{ id }, view] of from.detachRemovedViews()) {
      const at = arrived.findIndex((item) => item.id === id);
      this.land(view, at < 0 ? null : arrived.splice(at, 1)[0]);
    }
  }
}
