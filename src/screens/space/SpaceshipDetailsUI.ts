/** The ship: which of its rooms are broken, and what it costs to mend one. */
import { play } from "../../core/audio/play";
import { EventQueue } from "../../rules/events/EventQueue";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import { ShipPart, ShipParts, shipSays } from "../../rules/space/ShipParts";
import { RunKey } from "../../rules/words";
import { SpaceshipDetailsUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { seat } from "./crew";
import { isFlying, isHurt, pointsNow, shipValue, tellTooFew } from "./points";

const ShipPartName: Record<ShipPart, string> = { Head: "控制室", Body: "货舱", Tail: "动力舱" };
const ShipPartIntro: Record<ShipPart, string> = {
  Head: "座椅很软，\n所以有人坐了。",
  Body: "东西排好了队，\n没有谁想走。",
  Tail: "限载四人。\n羊另算。",
};
/** While it is broken. */
const harm: Record<ShipPart, string> = {
  Head: "控制室破着，一天只走半天的路。",
  Body: "货舱破着，一天飘走一样东西。",
  Tail: "动力舱破着，夜里冷，落了地起不来。",
};
const allHarm = "三间都破着，馆歌在响。唱到第三天早上，纪念品店就带着我们走了。";
/** On a planet the way isn't told, and nobody lets the ship fly on. */
const landed = { says: "船停在这儿，鞋比引擎忙。", leave: "先这样停" };
const parts = Object.values(ShipPart);

/** By hit points: what it looks like from inside, and the colour of its cells. */
const states = [
  { title: "全靠胶带", colour: "#7a1f1a" },
  { title: "快散架了", colour: "#e2372c" },
  { title: "有点漏风", colour: "#ff8400" },
  { title: "九成新", colour: "#7bd03c" },
];

/** The engine runs at full strength, or not at all. */
const SEGMENTS = 16;

export class SpaceshipDetailsUI extends Screen<SpaceshipDetailsUIComponent> {
  static override UIName = "SpaceshipDetailsUI";
  protected readonly Binding = SpaceshipDetailsUIComponent;
  private eventDealIndex = -1;

  protected override wire(view: SpaceshipDetailsUIComponent) {
    view.m_ConfirmBtn.onClick(() => this.confirm());
    for (const part of parts) view[`m_${part}Info`].m_btn.onClick(() => this.repair(view, part));
    seat("Aboard", view.m_HeadCrew, view.m_BodyCrew, view.m_TailCrew);
    if (Guides.getSpaceModeRepairGuide() && isHurt()) Guides.SpaceModeRepairGuideStep = 1;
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
    // Until the first log is opened nobody has counted, and nothing is broken.
    const whole = Number(shipValue(RunKey.Space_Ship_MaxHP));
    const hp = whole ? Number(shipValue(RunKey.Space_Ship_HP)) : states.length - 1;
    const { title, colour } = states[Math.max(0, Math.min(states.length - 1, hp))];
    const { m_ShipStatus: status } = view;
    status.m_state.page = hp <= 1 ? "dilapidation" : "normal";
    status.m_title.text = title;
    status.m_bar.colour = colour;
    status.m_bar.fill = hp / (whole || hp);
    const { damaged } = ShipParts;
    const harms = damaged.length === parts.length ? [allHarm] : damaged.map((part) => harm[part]);
    status.m_info.text = harms.join("\n") || (isFlying() ? shipSays("Main") : landed.says);
    if (!isFlying()) view.m_ConfirmBtn.title = landed.leave;
  }
  refreshResourcePoint(view: SpaceshipDetailsUIComponent) {
    view.m_MaterialCount.title = pointsNow();
    this.refreshEngineShow(view);
  }
  refreshEngineShow(view: SpaceshipDetailsUIComponent) {
    const runs = isFlying();
    view.m_EngineCountText.text = `${runs ? SEGMENTS : 0}格`;
    view.m_flames.visible = runs;
    for (let i = 1; i <= SEGMENTS; i++) {
      const segment = view.child(`l${i}`);
      if (segment) segment.colour = runs ? "#ffd200" : "#43366b";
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
    if (!ShipParts.repair(part, !isGuided)) return tellTooFew();
    if (isGuided) Guides.finish("SpaceModeRepairGuide");
    this.RefreshAll(view);
    play("Clang");
  }
  private confirm() {
    EventQueue.FinishDeal(this.eventDealIndex);
    this.Hide();
  }
}
