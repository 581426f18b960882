/** All who are thirsty or hungry are asked at once. The table is laid; another thing is given by a tap on the place and on the thing. */
import { play } from "../../core/audio/play";
import { ResPath } from "../../core/res/ResPath";
import { GuideStep } from "../../data/save/GuideStep";
import type { Meal, Portion } from "../../rules/choices/Meal";
import { player, tables } from "../../rules/data";
import { EventTextFormatter } from "../../rules/text/EventTextFormatter";
import { MealCom } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { readable } from "../day/readable";
import { ShowOneHighlighter } from "../day/ShowOneHighlighter";
import { GridBagPanel } from "./GridBagPanel";
import { trayOf } from "./tray";

const IN_A_ROW = 4;

/** Of what is said of the hungry: letters in a line, and lines above the faces. */
const [LETTERS, LINES] = [22, 2];

export class MealUI extends Screen<MealCom> {
  static override UIName = "MealUI";
  override canBeTop = false;
  protected readonly Binding = MealCom;
  /** Null as soon as it is served. */
  meal: Meal | null = null;
  /** Whose place is being laid. */
  private chosen: Portion | null = null;
  private offered: GridBagPanel | null = null;

  protected override wire(view: MealCom) {
    view.m_ServeBtn.onClick(() => this.serve());
    view.m_CloseBtn.onClick(() => {
      for (const portion of this.meal?.portions ?? []) portion.id = "";
      this.serve();
    });
  }
  override UnLoad() {
    if (this.view) ShowOneHighlighter.ClearShowOne();
    this.meal = this.chosen = this.offered = null;
    super.UnLoad();
  }
  SetShow(shown: boolean) {
    if (!this.view) return;
    this.view.visible = shown;
    if (shown && this.chosen) ShowOneHighlighter.ShowOne(this.chosen.event.target);
  }

  Init(meal: Meal) {
    const { view } = this;
    if (!view) return;
    view.m_hint.visible = !player().GetSaveKey(GuideStep.oneItemPick);
    this.meal = meal;
    view.m_rows.page = meal.portions.length > IN_A_ROW ? "two" : "one";
    const panel = new GridBagPanel(view.m_offered);
    panel.onPress = ({ id }) => this.give(id);
    this.offered = panel;
    view.m_places.itemRenderer = (i, place) => {
      const portion = meal.portions[i];
      place.m_face.url = ResPath.GetIcon(`Icon_${portion.event.target}`);
      place.m_need.page = portion.need;
      place.onClick(() => this.tap(portion));
    };
    view.m_places.count = meal.portions.length;
    this.choose(meal.portions[0]);
    play("Pop");
  }

  /** A second tap takes back what lies there. */
  private tap(portion: Portion) {
    if (portion === this.chosen) portion.id = "";
    this.choose(portion);
    ShowOneHighlighter.ShowOne(portion.event.target);
  }
  private choose(portion: Portion) {
    const { view } = this;
    if (!view) return;
    this.chosen = portion;
    const { event } = portion;
    const info = tables().event.GetEventCard(event.id)?.eventData.Info ?? "";
    view.m_EventText.text = readable(EventTextFormatter.GetEventStr(info, event, false), LETTERS, LINES);
    this.refresh();
  }
  private give(id: string) {
    const { chosen } = this;
    if (!chosen) return;
    chosen.id = chosen.id === id ? "" : id;
    play("Pop");
    this.refresh();
  }

  private refresh() {
    const { view, meal, chosen, offered } = this;
    if (!view || !meal || !chosen || !offered) return;
    for (const [i, portion] of meal.portions.entries()) {
      const place = view.m_places.itemAt(i);
      if (!place) continue;
      place.m_c1.page = portion === chosen ? "chosen" : "no";
      place.m_thing.url =
        portion.id && ResPath.GetIcon(tables().item.GetByKey(portion.id)?.Res ?? portion.id);
    }
    const tray = trayOf(meal.offeredTo(chosen));
    offered.Show(tray);
    for (const item of tray.items) {
      const thing = item && offered.viewOf(item);
      if (thing) thing.m_Selected.page = item.id === chosen.id ? "yes" : "no";
    }
    view.m_ServeBtn.greyed = meal.portions.every(({ id }) => !id);
  }

  private serve() {
    const { meal } = this;
    if (!meal) return;
    player().AddSaveKey(GuideStep.oneItemPick, "true");
    this.meal = null;
    meal.serve();
    this.Hide();
  }
}
