/**
 * A screen with grids between which things are carried. A thing is taken as soon as a finger comes down on it. It is seen
 * above the finger, lands under it if it fits there, and else flies home.
 */
import { play } from "../../core/audio/play";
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
import { hand } from "./hand";
import { RenderItemUI, SlotSize } from "./RenderItemUI";

export interface DragView extends Component {
  /** The cells that the thing would take. */
  readonly m_SlotWarn: List<LitCell>;
}
/** Above everything else on the screen. */
const HELD = 10000;

/** The mouse is touch 0, and hides nothing. */
const MOUSE = 0;
/** px that a finger hides above the point where it touches. */
const FINGER = 115;
/** px that it may slip before the thing goes up, and how fast it does: px in a ms. */
const SLIP = 24;
const RISE = 0.8;

export abstract class DragScreen<V extends DragView> extends Screen<V> {
  /** Where they overlap the last one counts. */
  panels: readonly GridBagPanel[] = [];

  /** The thing in the hand was only tapped. */
  protected abstract edit(view: V): void;
  /** A thing was let go over a grid, and lies there if it fitted; else it is back where it came from. */
  protected moved(_source: GridItem, _from: GridBagPanel, _to: GridBagPanel, _lying: GridItem | null) {}

  protected override wire(view: V) {
    view.on("press", (event) => this.takeFromGap(event));
    view.on("move", (event) => this.OnViewMouseMove(event));
    view.on("release", (event) => this.OnViewMouseUpOrOut(view, event));
    view.on("out", (event) => this.OnViewMouseUpOrOut(view, event));
  }
  protected open(...panels: GridBagPanel[]) {
    this.panels = panels;
    for (const panel of panels) panel.onPress ??= (item, view, event) => this.take(panel, item, view, event);
  }

  override Show() {
    hand.UndoDrag(); // of another screen
    super.Show();
  }
  override Hide() {
    hand.UndoDrag();
    this.panels = [];
    super.Hide();
  }
  protected override frame(view: V) {
    for (const panel of this.panels) panel.Update();
    this.rise();
    this.turnPage();
    this.showTarget(view);
  }

  /** What is in the hand goes home: before anything is filled, stored or left. */
  protected putBack() {
    const view = hand.giveView();
    this.land(view, hand.UndoDrag());
  }

  // ---------- a finger ----------

  private take(panel: GridBagPanel, item: GridItem, view: BagItem, event: TouchEvent) {
    if (hand.isInEdit) {
      if (view === hand.selectItemUI) hand.TakeAgain();
      else this.putBack();
    }
    if (view !== hand.selectItemUI) {
      const index = panel.container.items.indexOf(item) + 1;
      if (!panel.allowDragOut || !hand.Take(panel, index)) return;
      hand.selectItemUI = panel.giveView(item);
    }
    hand.touchId = event.touchId;
    this.lift(view, event);
    ModuleCenter.AudioModule.PlayOnce(ResPath.GetUISound("Click"));
  }
  /** What was tapped lies beside its tools; whoever reaches for where it lay means it all the same. */
  private takeFromGap(event: TouchEvent) {
    const [view, item, panel] = [
      hand.selectItemUI,
      hand.selectItemSourceData,
      hand.selectItemSourceContainerPanel,
    ];
    if (!hand.isInEdit || !view || !item || !panel || !this.panels.includes(panel)) return;
    if (!panel.isOver(item, event.x, event.y)) return;
    hand.TakeAgain();
    hand.touchId = event.touchId;
    this.lift(view, event);
  }
  private lift(view: BagItem, { x, y }: TouchEvent) {
    const from = middleOf(view);
    this.view?.addChild(view);
    view.order = HELD;
    view.scaleX = view.scaleY = 1;
    view.m_SlotBg.page = "Pick";
    hand.above = 0;
    this.carry(x, y);
    view.m_PickAni.setValue("fromX", from.x - x);
    view.m_PickAni.setValue("fromY", from.y - y);
    view.m_PickAni.play();
  }

  private OnViewMouseMove({ touchId, x, y }: TouchEvent) {
    if (!hand.selectItemUI || touchId !== hand.touchId || hand.isInEdit) return;
    hand.Move(Math.abs(x - hand.finger.x) + Math.abs(y - hand.finger.y));
    this.carry(x, y);
    this.findTarget();
  }
  private carry(x: number, y: number) {
    hand.finger = { x, y };
    if (hand.selectItemUI) this.put(hand.selectItemUI, hand);
  }
  /** What is small goes up until the finger no longer hides it. */
  private rise() {
    const [item, from] = [hand.selectItemTargetData, hand.selectItemSourceContainerPanel];
    if (!item || !from || !this.panels.includes(from)) return;
    if (!hand.isInDrag || hand.touchId === MOUSE || hand.dragItemMoveDis < SLIP) return;
    const highest = Math.max(0, FINGER - (Math.max(item.width, item.height) * SlotSize) / 2);
    if (hand.above === highest) return;
    hand.above = Math.min(highest, hand.above + engine.clock.delta * RISE);
    this.carry(hand.finger.x, hand.finger.y);
  }

  private OnViewMouseUpOrOut(view: V, { touchId }: TouchEvent) {
    if (!hand.selectItemUI || touchId !== hand.touchId || hand.isInEdit) return;
    hand.isInDrag = false;
    if (hand.isTap) {
      this.edit(view);
      return;
    }
    const [column, row] = this.cellUnderHand() ?? [0, 0];
    const source = hand.selectItemSourceData;
    const [from, to] = [hand.selectItemSourceContainerPanel, hand.selectItemTargetContainerPanel];
    const thing = hand.giveView();
    const lying = hand.DoDrag(column, row);
    if (source && from && to) this.moved(source, from, to, lying);
    this.land(thing, lying);
    play("DragEnd");
  }

  // ---------- where it would lie ----------

  protected findTarget() {
    const under = this.panels.filter(
      (panel) => panel.allowDragIn && panel.IsCursorPosInContainer(hand.finger.x, hand.finger.y),
    );
    hand.selectItemTargetContainerPanel = under.at(-1) ?? null;
  }

  /** The first of the cells that the thing would take; null while it is over none. */
  private cellUnderHand() {
    const [item, panel] = [hand.selectItemTargetData, hand.selectItemTargetContainerPanel];
    if (!item || !panel) return null;
    const { x, y } = hand.finger;
    const cell = () => panel.WorldPosToContainerPanelSlotPos(x, y, item.width, item.height);
    const fits = () => hand.CanPut(panel, ...cell());
    if (panel.allowSlotWarnAutoRot && !fits()) {
      hand.Turn();
      const fitsTurned = fits();
      hand.Turn();
      if (fitsTurned) this.turnHeld();
    }
    return cell();
  }

  private showTarget({ m_SlotWarn }: V) {
    const [panel, item] = [hand.selectItemTargetContainerPanel, hand.selectItemTargetData];
    const cell = hand.isInDrag ? this.cellUnderHand() : null;
    m_SlotWarn.visible = cell !== null;
    if (!cell || !panel || !item) return;
    const fit = hand.CanPut(panel, ...cell) ? "yes" : "no";
    const [start, next] = [0, 1].map((more) => panel.GetPanelPosToWorldPos(cell[0] + more, cell[1]));
    const place = m_SlotWarn.parent?.fromStage(start.x, start.y) ?? start;
    m_SlotWarn.order = HELD - 1;
    m_SlotWarn.scaleX = m_SlotWarn.scaleY = (next.x - start.x) / SlotSize;
    m_SlotWarn.setSize(item.width * SlotSize, item.height * SlotSize);
    m_SlotWarn.setPlace(place.x, place.y);
    m_SlotWarn.itemRenderer = (_, light) => {
      light.m_fit.page = fit;
    };
    m_SlotWarn.count = item.width * item.height;
  }

  /** Held over the button of another page, the thing goes there. */
  private turnPage() {
    if (!hand.isInDrag) return;
    for (const panel of this.panels) {
      const page = panel.allowDragIn ? panel.pageAt(hand.finger.x, hand.finger.y) : 0;
      if (page && page !== panel.nowPage) panel.SetPage(page);
    }
  }

  // ---------- what is seen of it ----------

  /** By a quarter, round its middle. */
  protected turnHeld() {
    const [view, item] = [hand.selectItemUI, hand.selectItemTargetData];
    if (!view || !item) return;
    const { page } = view.m_SlotBg;
    hand.Turn();
    RenderItemUI(view, item, []);
    view.m_SlotBg.page = page;
    this.put(view, hand);
    view.m_TurnAni.play();
  }

  /** Its middle comes to a point of the stage. */
  protected put(view: BagItem, { x, y }: Place) {
    const place = this.view?.fromStage(x, y) ?? { x, y };
    view.setPlace(place.x - view.width / 2, place.y - view.height / 2);
  }
  /** The same, on a way that one sees. */
  protected fly(view: BagItem, to: Place, onDone: () => void = () => {}) {
    const from = middleOf(view);
    this.view?.addChild(view);
    view.order = HELD;
    this.put(view, to);
    view.m_FlyAni.setValue("fromX", from.x - to.x);
    view.m_FlyAni.setValue("fromY", from.y - to.y);
    view.m_FlyAni.play(1, onDone);
  }

  /** The view flies to where the thing lies now, and makes way for the one that is there. */
  protected land(view: BagItem | null, item: GridItem | null) {
    for (const panel of this.panels) panel.Update();
    const home = item && this.panels.map((panel) => panel.viewOf(item)).find((one) => one !== null);
    if (!view || !item || !home) {
      view?.dispose();
      return;
    }
    home.visible = false;
    this.fly(view, middleOf(home), () => {
      view.dispose();
      home.visible = true;
      home.m_ShowAni.play();
    });
    RenderItemUI(view, item, []);
    view.touchable = false;
    view.m_SlotBg.page = "Pick";
    view.scaleX = view.scaleY = (home.toStage(home.width).x - home.toStage().x) / home.width;
    this.put(view, middleOf(home));
  }
  /** What the rules have put from this grid into others flies there, too. */
  protected flyOver(from: GridBagPanel) {
    const arrived = this.panels.flatMap((panel) =>
      panel.container.items.flatMap((item) => (item && !panel.viewOf(item) ? item : [])),
    );
    for (const [{ id }, view] of from.giveLeftOver()) {
      const at = arrived.findIndex((item) => item.id === id);
      this.land(view, at < 0 ? null : arrived.splice(at, 1)[0]);
    }
  }
}
