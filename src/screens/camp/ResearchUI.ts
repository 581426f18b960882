/** All facilities that can get better: what is being built comes first, then the one that has waited longest. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { engine } from "../../engine/Engine";
import { camp } from "../../rules/camp/Camp";
import type { Facility } from "../../rules/camp/Facility";
import { amountOf, COIN, held } from "../../rules/camp/things";
import { player } from "../../rules/data";
import { itemName } from "../../rules/text/names";
import { type ResearchItemCom, type ResearchNeedCom, ResearchUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { open } from "../../ui/helper/open";
import { Screen } from "../../ui/view/Screen";
import { hurry } from "./hurry";
import { facilityName, priceOf, showItem } from "./look";
import { celebrate } from "./RaisingPart";

/** ms from one look at the clock to the next. */
const PACE = 1000;

export class ResearchUI extends Screen<ResearchUIComponent> {
  static override UIName = "ResearchUI";
  protected readonly Binding = ResearchUIComponent;

  /** Called once, when the screen is closed. */
  fun: (() => void) | null = null;
  typeList: string[] = [];
  private lastTime = 0;

  protected override wire(view: ResearchUIComponent) {
    view.m_closeBtn.onClick(() => {
      const { fun } = this;
      this.fun = null;
      fun?.();
      this.Hide();
    });
    view.m_researchLIst.itemRenderer = (index, item) => this.onRenderItem(index, item);
    this.refresh();
  }
  protected override frame() {
    if (engine.clock.now - this.lastTime >= PACE) this.refresh();
  }

  refresh() {
    this.lastTime = engine.clock.now;
    const raised = camp.finishDue(camp.facilities).map(({ type }) => type);
    this.sortTypeList();
    this.refreshResearchList();
    if (raised.length) celebrate(raised);
  }
  /** Those that are open, and not yet as good as they get. */
  private sortTypeList() {
    const rank = (facility: Facility) => (facility.isRunning ? 0 : facility.level);
    this.typeList = camp.facilities
      .filter(({ level, row }) => level > 0 && row?.Enable)
      .map((facility) => ({ type: facility.type, rank: rank(facility) }))
      .sort((a, b) => a.rank - b.rank)
      .map(({ type }) => type);
  }
  refreshResearchList() {
    if (!this.view) return;
    this.view.m_researchLIst.count = this.typeList.length;
    this.view.m_nothing.visible = this.typeList.length === 0;
  }

  private onRenderItem(index: number, item: ResearchItemCom) {
    const facility = camp.facility(this.typeList[index]);
    const { row, level, isRunning } = facility;
    if (!row) return;
    item.m_state.page = facility.state;
    item.m_levelBadge.url = ResPath.GetToolkit_Icon(`TittleLevel_${Math.min(level, 6)}`);
    item.m_Icon.url = ResPath.GetToolkit_Icon(`Icon_${facility.type}`);
    item.m_name.text = facilityName(row);
    item.m_level.text = `Lv.${level}`;
    item.m_infoText.text = row.Info.replace(facilityName(row), "").replace("->", "变成");
    item.m_needMaterialList.itemRenderer = (place, need) => showNeed(need, facility, row.Cost[place]);
    item.m_needMaterialList.count = row.Cost.length;
    item.m_leftTimeText.text = GameHelper.getTimeStr(isRunning ? facility.secondsLeft : row.Time * 60);
    item.m_bar.max = 1;
    item.m_bar.value = isRunning ? facility.shareOf(row.Time) : 0;
    item.m_finishBtn.m_price.text = priceOf(facility);

    item.m_previewBtn.onClick(() => this.preview(index));
    for (const button of [item.m_upgradeBtn, item.m_readyBtn])
      button.onClick(() => open("ResearchSubUI", "setNowResearch", this.typeList[index]));
    item.m_finishBtn.onClick(() => this.finish(index));
  }

  private preview(index: number) {
    const card = ModuleCenter.UIModule.GetUI("ResearchLevelUpUI");
    card.SetLevelUpMode(false);
    card.setNowResearch([this.typeList[index]]);
    card.Show();
  }
  private finish(index: number) {
    const type = this.typeList[index];
    if (!hurry(camp.facility(type))) return;
    this.refresh();
    celebrate([type]);
  }
}

function showNeed(item: ResearchNeedCom, facility: Facility, cost: string) {
  const { id, count } = amountOf(cost);
  const isCoin = id === COIN;
  const given = isCoin ? 0 : (facility.needs.find((need) => need.id === id)?.given ?? 0);
  const isThere = isCoin ? player().coin >= count : held(id) > 0;
  item.m_kind.page = isCoin ? "Coin" : "Item";
  item.m_makeing.page = given >= count ? "enough" : isThere ? "ready" : "lack";
  item.m_count.text = isCoin ? `${count}` : `${given}/${count}`;
  if (isCoin) {
    item.m_Icon.url = ResPath.GetToolkit_Icon(COIN);
    item.m_Quality.select(2);
    item.m_name.text = "金币";
    item.onClick(null);
  } else {
    showItem(item, id, item);
    item.m_name.text = itemName(id);
  }
}
