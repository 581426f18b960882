/** Somebody goes out, and takes along what lies in his pockets. */
import { play } from "../../core/audio/play";
import type { GridBagRecord } from "../../core/vocabulary/records";
import { GuideStep } from "../../data/save/GuideStep";
import { Packing } from "../../rules/choices/Packing";
import { player, tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { theRun } from "../../rules/run/now";
import { DealState } from "../../rules/state/EventDealComponent";
import { EventTextFormatter } from "../../rules/text/EventTextFormatter";
import { GoOutPrepareCom } from "../../ui/bindings/InGameUI";
import { Guest } from "../../ui/common/Guest";
import { showAir } from "../../ui/common/shore";
import { islandNow, lookNow, placeOf } from "../../world/scenes/hours";
import { RoleSkinHelper } from "../../world/skins/RoleSkinHelper";
import { readable } from "../day/readable";
import { hand } from "./hand";
import { Pocket } from "./Pocket";
import { PocketScreen } from "./PocketScreen";
import { safePanel, storePanel } from "./runPanels";

/** How large people are on the lowest screens, so that nothing on a head is cut off there. */
const [SIZE, IN_HAT] = [1.64, 1.32];
/** Letters that a line of the note holds. */
const LINE = 8;

export class GoOutPrepareUI extends PocketScreen<GoOutPrepareCom> {
  static override UIName = "GoOutPrepareUI";
  override canBeTop = false;
  protected readonly Binding = GoOutPrepareCom;
  private packing: Packing | null = null;
  private traveller: Guest | null = null;
  guidance_OutsideAdv = true;

  protected override desk(view: GoOutPrepareCom) {
    return view;
  }
  protected override wire(view: GoOutPrepareCom) {
    super.wire(view);
    this.traveller = new Guest(view.m_traveller, SIZE);
    view.m_SaveBtn.onClick(() => this.go());
    view.m_CloseBtn.onClick(() => this.goBack());
    this.guidance_OutsideAdv = player().GetSaveKey(GuideStep.oneOutsideAdv);
    view.m_CloseBtn.visible = this.guidance_OutsideAdv && !RunHelper.GetNowIsSpaceMode();
    view.m_t0.play(0);
  }

  Init(record: GridBagRecord) {
    const { view } = this;
    const main = RunHelper.GetMainCom();
    if (!view || !main) return;
    view.m_Mode.page = RunHelper.GetNowIsSpaceMode() ? "Space" : "Normal";
    play("Pop");

    const event = RunHelper.GetNowEvent();
    const info = tables().event.GetEventCard(event?.id ?? "")?.eventData.Info ?? "";
    const told = event && EventTextFormatter.GetEventStr(info, { ...event, target: main.goOutMan }, false);
    view.m_EventText.text = readable(told ?? "", LINE);
    const hat = RunHelper.GetNowIsSpaceMode() ? null : RoleSkinHelper.GetHat(main.goOutMan); // helmets leave no room
    const size = hat ? IN_HAT : SIZE;
    this.traveller?.show(main.goOutMan, { clip: "Ready", people: islandNow().people, hat, size });
    showWhereTo(view, main.goOutArea);

    const packing = new Packing(theRun(), record);
    this.packing = packing;
    const places = [view.m_Slot_1, view.m_Slot_2, view.m_Slot_3, view.m_Slot_4];
    this.pockets = places.map((place, i) => new Pocket(place, packing.slots[i], () => this.unpack(i)));
    this.stores = [storePanel(view, packing.store), safePanel(view, packing.safeBox)];
    this.open(...this.pockets.map(({ panel }) => panel), ...this.stores);
  }
  override Hide() {
    super.Hide();
    this.packing = null;
  }

  protected override frame(view: GoOutPrepareCom) {
    super.frame(view);
    const { packing } = this;
    if (!packing) return;
    view.m_SlotCount.index = packing.openSlots - 1;
    for (const [i, pocket] of this.pockets.entries()) pocket.Update(i < packing.openSlots);
    if (view.m_dangerLevelTip.text !== packing.danger) view.m_dangerLevelTip.text = packing.danger;
    const things = [...packing.store.GetItemIDList(), ...packing.safeBox.GetItemIDList()];
    this.point(view, packing.carried.length > 0 || things.length === 0);
  }
  /** The first time: to a pocket, if there is anything for it, then to the way out. Never over what the player is doing. */
  private point({ m_finger, m_SaveBtn }: GoOutPrepareCom, isReady: boolean) {
    const points = !this.guidance_OutsideAdv && !hand.selectItemUI;
    m_finger.visible = points && !isReady;
    m_SaveBtn.m_finger.visible = points && isReady;
  }

  // ---------- the way out ----------

  private go() {
    this.putBack();
    if (!this.guidance_OutsideAdv) player().AddSaveKey(GuideStep.oneOutsideAdv, "true");
    this.packing?.go();
    this.Hide();
  }
  /** The event begins anew, with the choice of the place. */
  private goBack() {
    this.Hide();
    const deal = RunHelper.GetEventDealCom();
    if (deal) deal.state = DealState.start;
  }
}

/** What is seen behind him, in the weather of this very day. */
function showWhereTo({ m_place, m_air }: GoOutPrepareCom, area: string) {
  m_place.url = placeOf(area);
  m_place.node.tint = lookNow().light;
  showAir(m_air);
}
