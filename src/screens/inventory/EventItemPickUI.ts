/** Somebody is to drink, to eat, to be warmed: the player chooses with what, or with nothing. */
import { play } from "../../core/audio/play";
import { ResPath } from "../../core/res/ResPath";
import { GuideStep } from "../../data/save/GuideStep";
import { engine } from "../../engine/Engine";
import type { ItemPick } from "../../rules/choices/ItemPick";
import { player, tables } from "../../rules/data";
import { GetThemeShowItemAttrList, type ShownValue } from "../../rules/grid/shownValues";
import { RunHelper } from "../../rules/RunHelper";
import { EventTextFormatter } from "../../rules/text/EventTextFormatter";
import { EventId } from "../../rules/words";
import { EventItemPickCom } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { readable } from "../day/readable";
import { ShowOneHighlighter } from "../day/ShowOneHighlighter";
import { GridBagPanel } from "./GridBagPanel";
import { trayOf } from "./tray";

/** ms in which one sees what was chosen. */
const ANSWERS_AFTER = 200;

export class EventItemPickUI extends Screen<EventItemPickCom> {
  static override UIName = "EventItemPickUI";
  override canBeTop = false;
  protected readonly Binding = EventItemPickCom;
  private miniWare: GridBagPanel | null = null;
  /** Whom it is about. */
  private asked = "";

  protected override fill({ m_isFirst, m_finger }: EventItemPickCom) {
    m_isFirst.page = player().GetSaveKey(GuideStep.oneItemPick) ? "no" : "yes";
    if (m_isFirst.page === "yes") player().AddSaveKey(GuideStep.oneItemPick, "true");
    m_finger.visible = !player().GetSaveKey(GuideStep.oneChooseItem);
  }
  override UnLoad() {
    if (this.view) ShowOneHighlighter.ClearShowOne();
    this.miniWare = null;
    super.UnLoad();
  }

  override onUpdate() {
    this.miniWare?.Update();
  }
  /** The light stays on who was asked before, until one has seen him drink. */
  SetShow(shown: boolean) {
    if (!this.view) return;
    this.view.visible = shown;
    if (shown && this.asked) ShowOneHighlighter.ShowOne(this.asked);
  }

  Init(pick: ItemPick) {
    const event = RunHelper.GetNowEvent();
    if (!this.view || !event) return;
    const { m_EventText, m_face, m_plate, m_miniWare, m_CloseBtn } = this.view;
    const isHero = tables().hero.HasKey(event.target);
    this.asked = isHero ? event.target : ""; // for the fire all would be dark
    const info = tables().event.GetEventCard(event.id)?.eventData.Info ?? "";
    m_EventText.text = readable(EventTextFormatter.GetEventStr(info, event, false));
    const face = isHero ? `Icon_${event.target}` : event.id === EventId.WarmDeal ? "Fire" : "";
    m_face.url = face && ResPath.GetIcon(face);
    m_plate.visible = face !== "";

    // Once answered, the answer belongs to this event, whatever is asked next.
    let isAnswered = false;
    const answer = (id: string) => {
      if (isAnswered) return;
      isAnswered = true;
      const finish = () => {
        if (RunHelper.GetNowEvent()?.uuid === event.uuid) pick.use(id);
        if (this.miniWare === panel) this.Hide();
      };
      if (id) engine.clock.once(ANSWERS_AFTER, panel, finish);
      else finish();
    };

    const panel = new GridBagPanel(m_miniWare);
    panel.showItemAttrList = valuesFor(event.id);
    panel.onPress = (item, view) => {
      if (isAnswered) return;
      view.m_Selected.page = "yes";
      if (!player().GetSaveKey(GuideStep.oneChooseItem)) player().AddSaveKey(GuideStep.oneChooseItem, "true");
      answer(item.id);
    };
    panel.Show(trayOf(pick.items));
    this.miniWare = panel;
    m_CloseBtn.onClick(() => answer(""));
    play("Pop");
  }
}

/** Beside the usual ones, in snow: what warms somebody, and at the fire nothing else. */
function valuesFor(event: string): ShownValue[] {
  const values = GetThemeShowItemAttrList();
  if (!values.includes("Fuel")) return values;
  return event === EventId.WarmDeal ? ["Fuel"] : values.filter((value) => value !== "Fuel");
}
