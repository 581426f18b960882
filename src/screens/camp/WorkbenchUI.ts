/** Screen of the workbench, on which new items are made out of items from the store. Each formula takes some time. */
import { playSound } from "../../core/audio/playSound";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { AwardItem, AwardType } from "../../core/vocabulary/awards";
import { GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import type { FormulaRow } from "../../data/tables/rows";
import { engine } from "../../engine/Engine";
import { camp } from "../../rules/camp/Camp";
import { amountOf } from "../../rules/camp/costs";
import type { Making } from "../../rules/camp/Making";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { tables } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { type FormulaItemCom, type FormulaTagBtnCom, WorkbenchUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { showFormula } from "./formulas";
import { payToFinish } from "./payToFinish";
import { UpgradePanel } from "./UpgradePanel";

/** Tags in the table of formulas; "" stands for all formulas. */
export const WorkbenchTag = {
  All: "",
  Material: "Material",
  Weapon: "Weapon",
  Medicine: "Medicine",
  Item: "Item",
} as const;
type WorkbenchTag = (typeof WorkbenchTag)[keyof typeof WorkbenchTag];
const tabTitles: Record<WorkbenchTag, string> = {
  "": "全部",
  Material: "材料",
  Weapon: "武器",
  Medicine: "药品",
  Item: "道具",
};

const REFRESH_INTERVAL_MS = 200;
/** The note below the list has room beneath at most this many formulas. */
const MAX_FORMULAS_WITH_NOTE = 2;
/** Begins the keys of statistics that say that the player was told of a new formula; its id follows. */
const ANNOUNCED_FORMULA_KEY = "NewFormula_";

export class WorkbenchUI extends Screen<WorkbenchUIComponent> {
  static override UIName = "WorkbenchUI";
  static readonly ResearchType = "Workbench";
  static readonly tagList = Object.values(WorkbenchTag);
  protected readonly Binding = WorkbenchUIComponent;

  nowTag: WorkbenchTag = WorkbenchTag.All;
  /** Formulas whose conditions are met, even if their rows are disabled; the tabs show their number. */
  private known: readonly FormulaRow[] = [];
  /** The listed formulas, in their order. */
  formulaList: Making[] = [];
  /** Time of the last refresh, in ms of the engine's clock. */
  private lastTime = 0;
  private upgradePanel: UpgradePanel | null = null;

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
      upgrade: m_upgradeBtn,
      timeLeft: view.m_leftTimeText,
      finish: m_finishOnceBtn,
      price: m_finishOnceBtn.m_price,
    };
    this.upgradePanel = new UpgradePanel(camp.facility(WorkbenchUI.ResearchType), widgets, () => {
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
    this.upgradePanel = null;
  }
  protected override frame() {
    if (engine.clock.now - this.lastTime >= REFRESH_INTERVAL_MS) this.refreshFormula();
  }

  refreshFormula() {
    const { view } = this;
    if (!view || this.upgradePanel?.refresh()) return;
    this.lastTime = engine.clock.now;
    this.known = tables()
      .formula.GetDatas()
      .filter(({ ShowConditions }) => ConditionMgr.IsOK(ShowConditions));
    const { makings } = camp;
    camp.finishDue(makings);
    const shown = makings.filter(({ row }) => hasTag(this.nowTag, row.Tags));
    this.formulaList = shown
      .map((making) => ({ making, rank: rankOf(making) }))
      .sort((a, b) => b.rank - a.rank)
      .map(({ making }) => making);
    view.m_formulaList.count = this.formulaList.length;
    view.m_nothing.visible = this.formulaList.length === 0;
    const isMoreToCome = this.known.length < tables().formula.GetDatas().length;
    view.m_note.visible = isMoreToCome && this.formulaList.length <= MAX_FORMULAS_WITH_NOTE;
    view.m_TagList.count = WorkbenchUI.tagList.length;
  }

  private onRenderTab(index: number, tab: FormulaTagBtnCom) {
    const tag = WorkbenchUI.tagList[index];
    const count = this.known.filter(({ Tags }) => hasTag(tag, Tags)).length;
    tab.title = `${tabTitles[tag]}(${count})`;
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
    if (payToFinish(this.formulaList[index])) this.refreshFormula();
  }
  private collect(index: number) {
    if (!Guides.Guidance_UseWorkbench) Guides.UseWorkbenchStep = 6;
    const making = this.formulaList[index];
    if (!making.isDone) return;
    GameHelper.OpenSpoilsTransfer([making.product], () => {
      making.collect();
      this.refreshFormula();
    });
    playSound("RewardBig");
  }

  /** Shows a card for each formula that has become available since the last visit. */
  private UnlockNewFormulaTip() {
    const isNew = (id: string) => !Number(StatGlobalCondition.GetStatGlobal(ANNOUNCED_FORMULA_KEY + id));
    const news = camp.makings.filter(({ row }) => row.ShowConditions !== "" && isNew(row.ID));
    for (const { row } of news) {
      RunHelper.StatGlobal(`${ANNOUNCED_FORMULA_KEY}${row.ID}=1`);
      GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_FormulaUnlock, row.ID);
    }
    GameHelper.GetAwardShow(
      news.map(({ row }) => new AwardItem(row.ID, AwardType.Formula, 1)),
      true,
    );
  }
}

const hasTag = (tag: WorkbenchTag, tags: readonly string[]) => tag === WorkbenchTag.All || tags.includes(tag);

/** Order of the list: finished products first, then running ones, then those that can be made now; in each group by quality. */
function rankOf(making: Making) {
  const quality = tables().item.GetByKey(amountOf(making.product).id)?.Quality ?? 0;
  return (making.isDone ? 3 : making.isRunning ? 2 : making.isAffordable ? 1 : 0) + 0.1 * quality;
}
