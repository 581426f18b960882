/** Who taps a thing can read about it on a card, turn it, put it back, or throw it away. */
import { engine } from "../../engine/Engine";
import { tables } from "../../rules/data";
import { burnThing } from "../../rules/grid/burnThing";
import { RunHelper } from "../../rules/RunHelper";
import type { Button, Controller, List, TextField, Widget } from "../../toolkit/widgets";
import { type ItemEffectCom, SparksCom } from "../../ui/bindings/InGameUI";
import { middleOf } from "../../ui/common/middleOf";
import { GameHelper } from "../../ui/GameHelper";
import { DragScreen, type DragView } from "./DragScreen";
import { hand } from "./hand";
import { ShowItemEffectInfo } from "./ShowItemEffectInfo";

/** Letters on a line of the narrowest card. */
const LINE = 10;
/** On its card a small thing is so many times as large as in its cell. */
const LARGEST = 1.5;
/** And as large when it goes; ms until the last spark of it is out. */
const [GOING, GLOWING] = [0.7, 1000];

/** What the card shows, and the tools for what lies on it. */
export interface Desk {
  /** "1" while something lies on the card. */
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
}

export abstract class DeskScreen<V extends DragView> extends DragScreen<V> {
  protected abstract desk(view: V): Desk;

  /** What is thrown away keeps the fire going; aboard it drifts away. */
  protected throwAway(id: string, view: V) {
    burnThing(id);
    if (!RunHelper.GetNowIsSpaceMode()) this.spark(view);
  }
  private spark(view: V) {
    const sparks = SparksCom.createInstance();
    sparks.touchable = false;
    const { x, y } = middleOf(this.desk(view).m_DelBtn);
    const place = view.fromStage(x, y);
    sparks.setPlace(place.x, place.y);
    view.addChild(sparks);
    engine.clock.once(GLOWING, sparks, () => sparks.dispose());
  }

  protected override wire(view: V) {
    super.wire(view);
    const { m_RotBtn, m_DelBtn, m_CancelEditBtn } = this.desk(view);
    m_RotBtn.onClick(() => this.turn(view));
    m_DelBtn.onClick(() => this.drop(view));
    m_CancelEditBtn.onClick(() => this.putBack());
  }

  protected override frame(view: V) {
    super.frame(view);
    const desk = this.desk(view);
    const { isInEdit, selectItemSourceData: item } = hand;
    const canTurn = isInEdit && item?.width !== item?.height;
    desk.m_Type.index = isInEdit ? 1 : 0;
    desk.m_DelBtn.touchable = desk.m_CancelEditBtn.touchable = isInEdit;
    desk.m_RotBtn.touchable = canTurn;
    desk.m_RotBtn.greyed = !canTurn;
    if (item) desk.m_Quality.index = tables().item.GetByKey(item.id)?.Quality ?? 0;
  }

  protected override edit(view: V) {
    const [thing, item] = [hand.selectItemUI, hand.selectItemSourceData];
    if (!thing || !item) return;
    const row = tables().item.GetByKey(item.id);
    const desk = this.desk(view);
    hand.isInEdit = true;
    desk.m_EditInfo.text = row?.Name ?? "???";
    desk.m_ItemInfoText.text = GameHelper.InTwoLines(row?.Info ?? "", LINE);
    ShowItemEffectInfo(desk.m_ItemEffectList, item.id);
    this.fly(thing, middleOf(desk.m_ItemShowPoint));
    this.UpdateEditModeShow(view);
  }
  /** In the middle of its card, as large as there is room. */
  private UpdateEditModeShow(view: V) {
    const thing = hand.selectItemUI;
    if (!thing) return;
    const room = this.desk(view).m_ItemShowPoint;
    thing.m_SlotBg.page = "Edit";
    thing.scaleX = thing.scaleY = Math.min(LARGEST, room.width / thing.width, room.height / thing.height);
    this.put(thing, middleOf(room));
  }

  private turn(view: V) {
    if (!hand.isInEdit) return;
    this.turnHeld();
    this.UpdateEditModeShow(view);
  }
  private drop(view: V) {
    const item = hand.selectItemSourceData;
    if (!hand.isInEdit || !item) return;
    const thing = hand.giveView();
    hand.ResetDrag();
    if (thing) {
      thing.touchable = false;
      thing.m_SlotBg.page = "Pick";
      thing.scaleX = thing.scaleY = GOING;
      this.fly(thing, middleOf(this.desk(view).m_DelBtn), () => thing.dispose());
    }
    this.throwAway(item.id, view);
  }
}
