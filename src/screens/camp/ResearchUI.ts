/** List of all facilities that can be upgraded: running upgrades come first, then the lowest levels. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { engine } from "../../engine/Engine";
import { camp } from "../../rules/camp/Camp";
import { amountOf, COIN, ownedCount } from "../../rules/camp/costs";
import type { Facility } from "../../rules/camp/Facility";
import { player } from "../../rules/data";
import { itemName } from "../../rules/text/names";
import { type ResearchItemCom, type ResearchNeedCom, ResearchUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { openScreen } from "../../ui/helper/openScreen";
import { Screen } from "../../ui/view/Screen";
import { facilityName, finishPriceText, showItemTile } from "./campDisplay";
import { payToFinish } from "./payToFinish";
import { showLevelUps } from "./UpgradePanel";

const REFRESH_INTERVAL_MS = 1000;

export class ResearchUI extends Screen<ResearchUIComponent> {
  static override UIName = "ResearchUI";
  protected readonly Binding = ResearchUIComponent;

  /** Called once, when the screen is closed. */
  fun: (() => void) | null = null;
  /** Types of the listed facilities. */
  typeList: string[] = [];
  /** Time of the last refresh, in ms of the engine's clock. */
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
    if (engine.clock.now - this.lastTime >= REFRESH_INTERVAL_MS) this.refresh();
  }

  refresh() {
    this.lastTime = engine.clock.now;
    const upgraded = camp.finishDue(camp.facilities).map(({ type }) => type);
    this.sortTypeList();
    this.refreshResearchList();
    if (upgraded.length) showLevelUps(upgraded);
  }
  /** Lists the facilities that are open and have a next level. */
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
    item.m_finishBtn.m_price.text = finishPriceText(facility);

    item.m_previewBtn.onClick(() => this.preview(index));
    for (const button of [item.m_upgradeBtn, item.m_readyBtn])
      button.onClick(() => openScreen("ResearchSubUI", "setNowResearch", this.typeList[index]));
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
    if (!payToFinish(camp.facility(type))) return;
    this.refresh();
    showLevelUps([type]);
  }
}

function showNeed(item: ResearchNeedCom, facility: Facility, cost: string) {
  const { id, count } = amountOf(cost);
  const isCoin = id === COIN;
  const given = isCoin ? 0 : (facility.needs.find((need) => need.id === id)?.given ?? 0);
  const isThere = isCoin ? player().coin >= count : ownedCount(id) > 0;
  item.m_kind.page = isCoin ? "Coin" : "Item";
  item.m_makeing.page = given >= count ? "enough" : isThere ? "ready" : "lack";
  item.m_count.text = isCoin ? `${count}` : `${given}/${count}`;
  if (isCoin) {
    item.m_Icon.url = ResPath.GetToolkit_Icon(COIN);
    item.m_Quality.select(2);
    item.m_name.text = "金币";
    item.onClick(null);
  } else {
    showItemTile(item, id, item);
    item.m_name.text = itemName(id);
  }
}
