/**
 * What all screens with grids share. A thing is taken as soon as a finger comes down on it, floats above the finger, and
 * lands where it fits, or flies home. Who only taps it can read about it, turn it, or throw it away.
 */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import type { TouchEvent } from "../../engine/node/Node";
import { tables } from "../../rules/data";
import { burnThing } from "../../rules/grid/burnThing";
import type { GridItem } from "../../rules/grid/GridItem";
import type { Button, Component, Controller, List, TextField, Widget } from "../../toolkit/widgets";
import type { BagItem, ItemEffectCom, LitCell } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import type { GridBagPanel } from "./GridBagPanel";
import { hand } from "./hand";
import { RenderItemUI, SlotSize } from "./RenderItemUI";
import { ShowItemEffectInfo } from "./ShowItemEffectInfo";

/** On its card a small thing is so many times as large as in its cell. */
const LARGEST = 1.5;

export interface GridView extends Component {
  /** "1" while something that was tapped lies on the card. */
  readonly m_Type: Controller;
  readonly m_Quality: Controller;
  /** As large as the room for it. */
  readonly m_ItemShowPoint: Widget;
  readonly m_EditInfo: TextField;
  readonly m_ItemInfoText: TextField;
  readonly m_ItemEffectList: List<ItemEffectCom>;
  readonly m_RotBtn: Button;
  readonly m_DelBtn: Button;
  readonly m_CancelEditBtn: Button;
  /** The cells that the thing would take. */
  readonly m_SlotWarn: List<LitCell>;
}

export abstract class GridScreen<V extends GridView> extends Screen<V> {
  /** Where they overlap the last one counts. */
  panels: readonly GridBagPanel[] = [];

  /** A thing was let go over a grid, and lies there if it fits. */
  protected moved(_source: GridItem, _from: GridBagPanel, _to: GridBagPanel) {}
  /** What is thrown away keeps the fire going. */
  protected throwAway(id: string) {
    burnThing(id);
  }

  protected override wire(view: V) {
    view.on("move", (event) => this.OnViewMouseMove(event));
    view.on("release", (event) => this.OnViewMouseUpOrOut(event));
    view.on("out", (event) => this.OnViewMouseUpOrOut(event));
    view.m_RotBtn.onClick(() => this.turn());
    view.m_DelBtn.onClick(() => this.drop());
    view.m_CancelEditBtn.onClick(() => this.putBack());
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

  override onUpdate() {
    const { view } = this;
    if (!view) return;
    for (const panel of this.panels) panel.Update();
    this.turnPage();
    this.showTarget(view);
    const { isInEdit, selectItemSourceData: item } = hand;
    view.m_Type.index = isInEdit ? 1 : 0;
    const canTurn = item?.width !== item?.height;
    view.m_DelBtn.touchable = view.m_CancelEditBtn.touchable = isInEdit;
    view.m_RotBtn.touchable = isInEdit && canTurn;
    view.m_RotBtn.greyed = isInEdit && !canTurn;
    if (item) view.m_Quality.index = tables().item.GetByKey(item.id)?.Quality ?? 0;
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

  private lift(view: BagItem, { x, y }: TouchEvent) {
    const from = middleOf(view);
    this.view?.addChild(view);
    view.order = 10000;
    view.scaleX = view.scaleY = 1;
    view.m_SlotBg.page = "Pick";
    this.follow(view, x, y);
    view.m_PickAni.setValue("fromX", from.x - x);
    view.m_PickAni.setValue("fromY", from.y - y);
    view.m_PickAni.play();
  }
  /** Puts the middle of the thing under a point of the stage. Gives how far it went. */
  private follow(view: BagItem, x: number, y: number) {
    const { x: left, y: top } = view;
    const place = this.view?.fromStage(x, y) ?? { x, y };
    view.setPlace(place.x - view.width / 2, place.y - view.height / 2);
    return Math.abs(view.x - left) + Math.abs(view.y - top);
  }

  private OnViewMouseMove({ touchId, x, y }: TouchEvent) {
    const view = hand.selectItemUI;
    if (!view || touchId !== hand.touchId || hand.isInEdit) return;
    hand.Move(this.follow(view, x, y));
    this.findTarget(x, y);
  }
  protected findTarget(x: number, y: number) {
    const under = this.panels.filter((panel) => panel.allowDragIn && panel.IsCursorPosInContainer(x, y));
    hand.selectItemTargetContainerPanel = under.at(-1) ?? null;
  }

  private OnViewMouseUpOrOut({ touchId }: TouchEvent) {
    if (!hand.selectItemUI || touchId !== hand.touchId || hand.isInEdit) return;
    hand.isInDrag = false;
    if (hand.isTap) {
      this.edit();
      return;
    }
    const [column, row] = this.cellUnderHand() ?? [0, 0];
    const [source, from, to] = [
      hand.selectItemSourceData,
      hand.selectItemSourceContainerPanel,
      hand.selectItemTargetContainerPanel,
    ];
    const view = hand.giveView();
    const lying = hand.DoDrag(column, row);
    if (source && from && to) this.moved(source, from, to);
    this.land(view, lying);
    ModuleCenter.AudioModule.PlayOnce(ResPath.GetSound("DragEnd"));
  }

  /** The first of the cells that the thing would take; null while it is over none. */
  private cellUnderHand() {
    const [view, item, panel] = [
      hand.selectItemUI,
      hand.selectItemTargetData,
      hand.selectItemTargetContainerPanel,
    ];
    if (!view || !item || !panel) return null;
    const { x, y } = middleOf(view);
    const cell = () => panel.WorldPosToContainerPanelSlotPos(x, y, item.width, item.height);
    if (!panel.allowSlotWarnAutoRot || hand.CanPut(panel, ...cell())) return cell();
    this.turnHeld();
    if (!hand.CanPut(panel, ...cell())) this.turnHeld();
    return cell();
  }

  private showTarget({ m_SlotWarn }: V) {
    const [panel, item] = [hand.selectItemTargetContainerPanel, hand.selectItemTargetData];
    const cell = hand.isInDrag ? this.cellUnderHand() : null;
    m_SlotWarn.visible = cell !== null;
    if (!cell || !panel || !item) return;
    const fits = hand.CanPut(panel, ...cell);
    const { x, y } = panel.GetPanelPosToWorldPos(...cell);
    const end = panel.GetPanelPosToWorldPos(cell[0] + 1, cell[1]);
    const place = this.view?.fromStage(x, y) ?? { x, y };
    m_SlotWarn.order = 9999;
    m_SlotWarn.scaleX = m_SlotWarn.scaleY = (end.x - x) / SlotSize;
    m_SlotWarn.setSize(item.width * SlotSize, item.height * SlotSize);
    m_SlotWarn.setPlace(place.x, place.y);
    m_SlotWarn.itemRenderer = (_, light) => {
      light.m_fit.page = fits ? "yes" : "no";
    };
    m_SlotWarn.count = item.width * item.height;
  }

  /** Held over the button of another page, the thing goes there. */
  private turnPage() {
    const view = hand.selectItemUI;
    if (!hand.isInDrag || !view) return;
    const { x, y } = middleOf(view);
    for (const panel of this.panels) {
      const page = panel.allowDragIn ? panel.pageAt(x, y) : 0;
      if (page && page !== panel.nowPage) panel.SetPage(page);
    }
  }

  /** The view flies to where the thing lies now, and makes way for the one that is there. */
  protected land(view: BagItem | null, item: GridItem | null) {
    for (const panel of this.panels) panel.Update();
    const home = item && this.panels.map((panel) => panel.viewOf(item)).find((one) => one !== null);
    if (!this.view || !view || !item || !home) {
      view?.dispose();
      return;
    }
    const from = middleOf(view);
    const to = middleOf(home);
    this.view.addChild(view);
    view.order = 10000;
    view.touchable = false;
    RenderItemUI(view, item, []);
    view.m_SlotBg.page = "Pick";
    view.scaleX = view.scaleY = (home.toStage(home.width).x - home.toStage().x) / home.width;
    this.follow(view, to.x, to.y);
    home.visible = false;
    this.fly(view, from, () => {
      view.dispose();
      home.visible = true;
      home.m_ShowAni.play();
    });
  }
  /** From there to where it is. */
  private fly(view: BagItem, from: Place, onDone: () => void = () => {}) {
    const to = middleOf(view);
    view.m_FlyAni.setValue("fromX", from.x - to.x);
    view.m_FlyAni.setValue("fromY", from.y - to.y);
    view.m_FlyAni.play(1, onDone);
  }

  // ---------- a tapped thing ----------

  private edit() {
    const [view, item] = [hand.selectItemUI, hand.selectItemSourceData];
    const row = item && tables().item.GetByKey(item.id);
    if (!this.view || !view || !row) return;
    hand.isInEdit = true;
    ShowItemEffectInfo(this.view.m_ItemEffectList, row.ID);
    this.view.m_EditInfo.text = row.Name;
    this.view.m_ItemInfoText.text = row.Info;
    const from = middleOf(view);
    this.UpdateEditModeShow();
    this.fly(view, from);
  }
  /** In the middle of its card, as large as there is room. */
  private UpdateEditModeShow() {
    const [view, room] = [hand.selectItemUI, this.view?.m_ItemShowPoint];
    if (!view || !room) return;
    view.m_SlotBg.page = "Edit";
    view.scaleX = view.scaleY = Math.min(LARGEST, room.width / view.width, room.height / view.height);
    const middle = middleOf(room);
    this.follow(view, middle.x, middle.y);
  }

  private turn() {
    if (!hand.isInEdit) return;
    this.turnHeld();
    this.UpdateEditModeShow();
  }
  /** By a quarter, round its middle. */
  protected turnHeld() {
    const [view, item] = [hand.selectItemUI, hand.selectItemTargetData];
    if (!view || !item) return;
    const { x, y } = middleOf(view);
    const { page } = view.m_SlotBg;
    hand.Turn();
    RenderItemUI(view, item, []);
    view.m_SlotBg.page = page;
    this.follow(view, x, y);
    view.m_TurnAni.play();
  }
  private drop() {
    const item = hand.selectItemSourceData;
    if (!hand.isInEdit || !item) return;
    hand.ResetDrag();
    this.throwAway(item.id);
  }
}

interface Place {
  x: number;
  y: number;
}
/** On the stage. */
const middleOf = (widget: Widget): Place => widget.toStage(widget.width / 2, widget.height / 2);
