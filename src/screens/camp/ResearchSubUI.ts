/** Screen for a facility's next level: the player hands over the needed items bit by bit, and then pays coins to begin. */
import { playSound } from "../../core/audio/playSound";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { camp } from "../../rules/camp/Camp";
import { ownedCount } from "../../rules/camp/costs";
import { Guides } from "../../rules/Guides";
import { itemName, withMeasureWord } from "../../rules/text/names";
import { type ResearchSubItemCom, ResearchSubUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { showNotEnoughCoins } from "../../ui/helper/notEnough";
import { Screen } from "../../ui/view/Screen";
import { facilityName, isTower, levelUpText, showItemTile } from "./campDisplay";

/** Screens that show the player's store. If one is open, it is opened again after items were handed over. */
const storeScreens = ["SpoilsWareUI", "SafeBoxWareUI", "BlackMarketUI"] as const;

export class ResearchSubUI extends Screen<ResearchSubUIComponent> {
  static override UIName = "ResearchSubUI";
  protected readonly Binding = ResearchSubUIComponent;

  type = "";
  /** Called when the player closes the screen, but not when he begins the upgrade. */
  fun: (() => void) | null = null;

  /** May also be called while it is shown. */
  setNowResearch(type: string, fun: (() => void) | null = null) {
    this.type = type;
    this.fun = fun;
    if (this.isShown) this.Show();
  }
  private get facility() {
    return camp.facility(this.type);
  }

  protected override wire(view: ResearchSubUIComponent) {
    view.m_CloseBtn.onClick(() => {
      this.Hide();
      this.fun?.();
    });
    view.m_researchSubLIst.itemRenderer = (index, item) => this.onRenderItem(view, index, item);
    view.m_upgradeBtn.onClick(() => this.begin());
  }
  protected override fill(view: ResearchSubUIComponent) {
    if (!this.type) return; // the caller sets the type after showing the screen
    if (this.facility.isRunning) {
      this.Hide();
      this.ShowUI("ResearchUI");
      return;
    }
    this.showPlan(view);
    this.refreshResearchList(view);
  }

  private showPlan(view: ResearchSubUIComponent) {
    const { facility } = this;
    const { row, level } = facility;
    if (!row) return;
    view.m_plan.url = ResPath.GetCamp(`${facility.type}_${level + 1}_Plan`);
    // Towers are drawn smaller, so that they fit on the paper.
    view.m_plan.scaleX = view.m_plan.scaleY = isTower(facility.type, level + 1) ? 0.82 : 1.08;
    view.m_sign.m_name.text = facilityName(row);
    view.m_sign.m_level.text = `Lv.${level}`;
    view.m_nextLevel.text = `Lv.${level + 1}`;
    view.m_infoText.text = levelUpText(row);
    view.m_timeText.text = GameHelper.getTimeStr(row.Time * 60);
  }

  refreshResearchList(view: ResearchSubUIComponent) {
    const { facility } = this;
    const { needs, coins, lacks } = facility;
    view.m_needNum.select(Math.min(needs.length, 4));
    view.m_researchSubLIst.count = needs.length;
    const missing = needs.find(({ given, count }) => given < count);
    view.m_upgradeBtn.greyed = lacks.things || lacks.coins;
    view.m_upgradeBtn.m_price.text = facility.isFree ? "本次免费" : `x${coins}`;
    view.m_upgradeBtn.title = missing
      ? `还差${withMeasureWord(missing.count - missing.given, missing.id)}${itemName(missing.id)}`
      : lacks.coins
        ? "金币还不够"
        : "材料齐了";
  }

  // ---------- handing over ----------

  private onRenderItem(view: ResearchSubUIComponent, index: number, item: ResearchSubItemCom) {
    const need = this.facility.needs[index];
    const maxAmount = this.facility.maxGivable(need.id);
    showItemTile(item, need.id, item.m_IconBg);
    item.m_name.text = itemName(need.id);
    item.m_held.text = `库存${ownedCount(need.id)}`;
    item.m_submitted.text = `已提交${need.given}/${need.count}`;
    item.m_done.page = need.given >= need.count ? "true" : "false";
    item.m_slider.max = maxAmount;
    item.m_slider.enabled = maxAmount > 0;
    item.m_slider.onChange = (amount) => {
      this.choose(item, need.id, amount);
      playSound("Pop");
    };
    item.m_submitBtn.onClick(() => this.submit(view, index, item.m_slider.value));
    item.m_slider.value = 0;
    this.choose(item, need.id, 0);
  }
  private choose(item: ResearchSubItemCom, id: string, amount: number) {
    item.m_numText.text = String(amount);
    const { m_slider, m_numText } = item;
    m_numText.x = m_slider.x + m_slider.m_knob.x - m_numText.width / 2;
    item.m_submitBtn.title =
      amount > 0
        ? `交${withMeasureWord(amount, id)}`
        : item.m_slider.max > 0
          ? `交${withMeasureWord("几", id)}`
          : "没有了";
    item.m_submitBtn.greyed = amount === 0;
  }

  private submit(view: ResearchSubUIComponent, index: number, amount: number) {
    const need = this.facility.needs[index];
    if (need && this.facility.give(need.id, amount) > 0) {
      playSound("DragEnd");
      this.refreshResearchList(view);
    } else if (need)
      GameHelper.ShowTip(
        ownedCount(need.id) ? "拖动滑块，选好数量再交。" : `战利品箱里没有${itemName(need.id)}了。`,
      );
    for (const name of storeScreens) {
      const screen = ModuleCenter.UIModule.GetUI(name);
      if (!screen.isShown) continue;
      screen.Hide();
      screen.Show();
    }
  }

  // ---------- beginning ----------

  private begin() {
    const { facility } = this;
    const { row, coins, lacks, isFree } = facility;
    if (isFree) Guides.UpgradeSpoilsWareStep = 3;
    if (row && facility.begin()) {
      this.Hide();
      GameHelper.ShowCoinSpent(coins);
      playSound("Purchase");
      PublisherTracker.TrackResearch(row.ID, row.Name);
      ModuleCenter.UIModule.GetUI("ResearchUI").refreshResearchList();
      return;
    }
    if (lacks.coins) showNotEnoughCoins();
    else playSound("Wrong");
    // Shown last, so that it replaces the message about coins; the offer above mentions them anyway.
    if (lacks.things) GameHelper.ShowTip("材料还没交齐，羊主管不让开工。");
  }
}
