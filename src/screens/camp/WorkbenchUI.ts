/** The workbench: what the player has becomes what he needs, after a while. */
import { play } from "../../core/audio/play";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { AwardItem, AwardType } from "../../core/vocabulary/awards";
import { GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import type { FormulaRow } from "../../data/tables/rows";
import { engine } from "../../engine/Engine";
import { camp } from "../../rules/camp/Camp";
import type { Making } from "../../rules/camp/Making";
import { amountOf } from "../../rules/camp/things";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { tables } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { type FormulaItemCom, type FormulaTagBtnCom, WorkbenchUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { showFormula } from "./formulas";
import { hurry } from "./hurry";
import { RaisingPart } from "./RaisingPart";

/** As the table of formulas tags them; "" stands for all. */
export const WorkbenchTag = {
  All: "",
  Material: "Material",
  Weapon: "Weapon",
  Medicine: "Medicine",
  Item: "Item",
} as const;
type WorkbenchTag = (typeof WorkbenchTag)[keyof typeof WorkbenchTag];
const labels: Record<WorkbenchTag, string> = {
  "": "全部",
  Material: "材料",
  Weapon: "武器",
  Medicine: "药品",
  Item: "道具",
};

/** ms from one look at the clock to the next. */
const PACE = 200;
/** So many rows leave room below them on every screen. */
const ROOM_BESIDE = 2;
/** The player has heard that it can be made; the id of a formula follows. */
const KNOWN = "NewFormula_";

export class WorkbenchUI extends Screen<WorkbenchUIComponent> {
  static override UIName = "WorkbenchUI";
  static readonly ResearchType = "Workbench";
  static readonly tagList = Object.values(WorkbenchTag);
  protected readonly Binding = WorkbenchUIComponent;

  nowTag: WorkbenchTag = WorkbenchTag.All;
  /** What the bench knows by now, switched off or not: the tabs count it. */
  private known: readonly FormulaRow[] = [];
  /** As they are shown. */
  formulaList: Making[] = [];
  private lastTime = 0;
  private raising: RaisingPart | null = null;

  protected override wire(view: WorkbenchUIComponent) {
    view.m_CloseBtn.onClick(() => {
      this.ShowUI("BaseCampUI");
      this.Hide();
    });
    const { m_sign, m_upgradeBtn, m_finishOnceBtn } = view;
    const widgets = {
      state: view.m_UpgradeStatus,
      level: m_sign.m_level,
      info: view.m_upLevelInfoText,
      raise: m_upgradeBtn,
      timeLeft: view.m_leftTimeText,
      finish: m_finishOnceBtn,
      price: m_finishOnceBtn.m_price,
    };
    this.raising = new RaisingPart(camp.facility(WorkbenchUI.ResearchType), widgets, () => {
      this.Hide();
      this.Show();
    });
    view.m_formulaList.itemRenderer = (index, item) => this.onRenderItem(index, item);
    view.m_TagList.itemRenderer = (index, tab) => this.onRenderTab(index, tab);
    this.nowTag = WorkbenchTag.All;
    this.refreshFormula();
  }
  override Show() {
    super.Show();
    this.UnlockNewFormulaTip();
  }
  override UnLoad() {
    super.UnLoad();
    this.raising = null;
  }
  protected override frame() {
    if (engine.clock.now - this.lastTime >= PACE) this.refreshFormula();
  }

  refreshFormula() {
    const { view } = this;
    if (!view || this.raising?.refresh()) return;
    this.lastTime = engine.clock.now;
    this.known = tables()
      .formula.GetDatas()
      .filter(({ ShowConditions }) => ConditionMgr.IsOK(ShowConditions));
    const { makings } = camp;
    camp.finishDue(makings);
    const shown = makings.filter(({ row }) => isIn(this.nowTag, row.Tags));
    this.formulaList = shown
      .map((making) => ({ making, rank: rankOf(making) }))
      .sort((a, b) => b.rank - a.rank)
      .map(({ making }) => making);
    view.m_formulaList.count = this.formulaList.length;
    view.m_nothing.visible = this.formulaList.length === 0;
    const isMoreToCome = this.known.length < tables().formula.GetDatas().length;
    view.m_note.visible = isMoreToCome && this.formulaList.length <= ROOM_BESIDE;
    view.m_TagList.count = WorkbenchUI.tagList.length;
  }

  private onRenderTab(index: number, tab: FormulaTagBtnCom) {
    const tag = WorkbenchUI.tagList[index];
    const count = this.known.filter(({ Tags }) => isIn(tag, Tags)).length;
    tab.title = `${labels[tag]}(${count})`;
    tab.m_state.select(tag === this.nowTag ? 0 : 1);
    tab.onClick(() => {
      this.nowTag = tag;
      this.refreshFormula();
      this.view?.m_formulaList.scrollTo(0);
    });
  }

  // ---------- formulas ----------

  private onRenderItem(index: number, item: FormulaItemCom) {
    showFormula(item, this.formulaList[index]);
    item.m_makeBtn.onClick(() => this.make(index));
    item.m_FinishonceBtn.onClick(() => this.finish(index));
    item.m_collectBtn.onClick(() => this.collect(index));
  }

  private make(index: number) {
    if (!Guides.Guidance_UseWorkbench) Guides.UseWorkbenchStep = 3;
    const dialog = ModuleCenter.UIModule.GetUI("FormulaMakeUI");
    dialog.setFormulaMakeId(this.formulaList[index].row.ID);
    dialog.Show();
  }
  private finish(index: number) {
    if (!Guides.Guidance_UseWorkbench) Guides.UseWorkbenchStep = 5;
    if (hurry(this.formulaList[index])) this.refreshFormula();
  }
  private collect(index: number) {
    if (!Guides.Guidance_UseWorkbench) Guides.UseWorkbenchStep = 6;
    const making = this.formulaList[index];
    if (!making.isDone) return;
    GameHelper.OpenSpoilsTransfer([making.product], () => {
      making.collect();
      this.refreshFormula();
    });
    play("RewardBig");
  }

  /** Tells once of each formula that can be made from now on. */
  private UnlockNewFormulaTip() {
    const isNew = (id: string) => !Number(StatGlobalCondition.GetStatGlobal(KNOWN + id));
    const news = camp.makings.filter(({ row }) => row.ShowConditions !== "" && isNew(row.ID));
    for (const { row } of news) {
      RunHelper.StatGlobal(`${KNOWN}${row.ID}=1`);
      GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_FormulaUnlock, row.ID);
    }
    GameHelper.GetAwardShow(
      news.map(({ row }) => new AwardItem(row.ID, AwardType.Formula, 1)),
      true,
    );
  }
}

const isIn = (tag: WorkbenchTag, tags: readonly string[]) => tag === WorkbenchTag.All || tags.includes(tag);

/** What can be taken comes first, then what is in the making, then what can be made; the better the higher. */
function rankOf(making: Making) {
  const quality = tables().item.GetByKey(amountOf(making.product).id)?.Quality ?? 0;
  return (making.isDone ? 3 : making.isRunning ? 2 : making.isAffordable ? 1 : 0) + 0.1 * quality;
}
