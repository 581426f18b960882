/** Screen with the state of the ship: its damaged rooms, and the price for repairing one. */
import { playSound } from "../../core/audio/playSound";
import { EventQueue } from "../../rules/events/EventQueue";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import { ShipPart, ShipParts, shipTextOf } from "../../rules/space/ShipParts";
import { RunKey } from "../../rules/words";
import { SpaceshipDetailsUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { isDamaged, isFlying, resourcePoints, shipValue, showNotEnoughPoints } from "./shipState";
import { showCrew } from "./showCrew";

const ShipPartName: Record<ShipPart, string> = { Head: "控制室", Body: "货舱", Tail: "动力舱" };
const ShipPartIntro: Record<ShipPart, string> = {
  Head: "座椅很软，\n所以有人坐了。",
  Body: "东西排好了队，\n没有谁想走。",
  Tail: "限载四人。\n羊另算。",
};
/** Effect of each room's damage. */
const damageTexts: Record<ShipPart, string> = {
  Head: "控制室破着，一天只走半天的路。",
  Body: "货舱破着，一天飘走一样东西。",
  Tail: "动力舱破着，夜里冷，落了地起不来。",
};
/** Shown when all rooms are damaged. */
const ALL_DAMAGED_TEXT = "三间都破着，馆歌在响。唱到第三天早上，纪念品店就带着我们走了。";
/** Texts while the ship stands on a planet: its status, and the button that closes the screen. */
const landedTexts = { status: "船停在这儿，鞋比引擎忙。", close: "先这样停" };
const parts = Object.values(ShipPart);

/** Title and colour of the status bar, by the ship's hit points. */
const statusByHp = [
  { title: "全靠胶带", colour: "#7a1f1a" },
  { title: "快散架了", colour: "#e2372c" },
  { title: "有点漏风", colour: "#ff8400" },
  { title: "九成新", colour: "#7bd03c" },
];

/** Segments of the engine's display: all of them light up while the ship flies, else none. */
const ENGINE_SEGMENTS = 16;

export class SpaceshipDetailsUI extends Screen<SpaceshipDetailsUIComponent> {
  static override UIName = "SpaceshipDetailsUI";
  protected readonly Binding = SpaceshipDetailsUIComponent;
  private eventDealIndex = -1;

  protected override wire(view: SpaceshipDetailsUIComponent) {
    view.m_ConfirmBtn.onClick(() => this.confirm());
    for (const part of parts) view[`m_${part}Info`].m_btn.onClick(() => this.repair(view, part));
    showCrew("Aboard", view.m_HeadCrew, view.m_BodyCrew, view.m_TailCrew);
    if (Guides.getSpaceModeRepairGuide() && isDamaged()) Guides.SpaceModeRepairGuideStep = 1;
    this.RefreshAll(view);
  }
  Init() {
    this.eventDealIndex = RunHelper.GetEventDealCom()?.nowIndex ?? -1;
  }

  RefreshAll(view: SpaceshipDetailsUIComponent) {
    this.refreshShipInfo(view);
    this.refreshResourcePoint(view);
    this.RefreshParts(view);
  }
  refreshShipInfo(view: SpaceshipDetailsUIComponent) {
    // The hit points are only set when the first day's log is opened; until then the ship is undamaged.
    const maxHp = Number(shipValue(RunKey.Space_Ship_MaxHP));
    const hp = maxHp ? Number(shipValue(RunKey.Space_Ship_HP)) : statusByHp.length - 1;
    const { title, colour } = statusByHp[Math.max(0, Math.min(statusByHp.length - 1, hp))];
    const { m_ShipStatus: status } = view;
    status.m_state.page = hp <= 1 ? "dilapidation" : "normal";
    status.m_title.text = title;
    status.m_bar.colour = colour;
    status.m_bar.fill = hp / (maxHp || hp);
    const { damaged } = ShipParts;
    const damages =
      damaged.length === parts.length ? [ALL_DAMAGED_TEXT] : damaged.map((part) => damageTexts[part]);
    status.m_info.text = damages.join("\n") || (isFlying() ? shipTextOf("Main") : landedTexts.status);
    if (!isFlying()) view.m_ConfirmBtn.title = landedTexts.close;
  }
  refreshResourcePoint(view: SpaceshipDetailsUIComponent) {
    view.m_MaterialCount.title = resourcePoints();
    this.refreshEngineShow(view);
  }
  refreshEngineShow(view: SpaceshipDetailsUIComponent) {
    const isRunning = isFlying();
    view.m_EngineCountText.text = `${isRunning ? ENGINE_SEGMENTS : 0}格`;
    view.m_flames.visible = isRunning;
    for (let i = 1; i <= ENGINE_SEGMENTS; i++) {
      const segment = view.child(`l${i}`);
      if (segment) segment.colour = isRunning ? "#ffd200" : "#43366b";
    }
  }
  RefreshParts(view: SpaceshipDetailsUIComponent) {
    const isFree = Guides.getSpaceModeRepairGuide();
    for (const part of parts) {
      const isBroken = ShipParts.damaged.includes(part);
      const [whole, broken] = [view[`m_${part}`], view[`m_${part}Info`]];
      whole.visible = !isBroken;
      broken.visible = view[`m_${part}Hole`].visible = isBroken;
      whole.m_name.text = broken.m_name.text = ShipPartName[part];
      whole.m_intro.text = ShipPartIntro[part];
      broken.m_btn.title = isFree ? "本次免费" : `x${ShipParts.cost}`;
    }
  }

  private repair(view: SpaceshipDetailsUIComponent, part: ShipPart) {
    const isGuided = Guides.getSpaceModeRepairGuide();
    if (!ShipParts.repair(part, !isGuided)) return showNotEnoughPoints();
    if (isGuided) Guides.finish("SpaceModeRepairGuide");
    this.RefreshAll(view);
    playSound("Clang");
  }
  private confirm() {
    EventQueue.FinishDeal(this.eventDealIndex);
    this.Hide();
  }
}
