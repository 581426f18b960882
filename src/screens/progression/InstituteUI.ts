/** Screen of the institute: survivors work at its desks for a minute or two, and research buffs one after another. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { TimeMgr } from "../../core/time/TimeMgr";
import { type InstitutePlace, institute, PLACE_PRICE } from "../../rules/camp/Institute";
import { player, tables } from "../../rules/data";
import { type InstitutePosCom, InstituteUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { showNotEnoughCoins } from "../../ui/helper/notEnough";
import { Screen } from "../../ui/view/Screen";

const REFRESH_INTERVAL_MS = 1000;

function pageOf({ isUnlock, lingShi, heroId }: InstitutePlace) {
  if (isUnlock) return heroId ? "Working" : "Vacant";
  if (lingShi) return heroId ? "TempWorking" : "TempVacant";
  return "Lock";
}
const timeText = (ms: number) => GameHelper.getTimeStr(ms / 1000);

export class InstituteUI extends Screen<InstituteUIComponent> {
  static override UIName = "InstituteUI";
  protected readonly Binding = InstituteUIComponent;
  /** Index of the buff to which the list is scrolled. */
  nowBuffIndex = 0;
  /** Time of the last refresh, in ms of the game's clock. */
  private lastTick = 0;

  protected override wire(view: InstituteUIComponent) {
    const { globalBuff } = tables();
    view.m_infoList.itemRenderer = (i, item) => {
      item.m_title.text = globalBuff.GetDatas()[i].Name;
    };
    view.m_infoList.count = globalBuff.GetDatas().length;
    view.m_btn_left.onClick(() => this.scrollBuffs(view, -1));
    view.m_btn_right.onClick(() => this.scrollBuffs(view, 1));
    view.m_addSpeedBtn.onClick(() => institute.speedUp());
    view.m_addTimeBtn.onClick(() => institute.extendAll());
    view.m_closeBtn.onClick(() => {
      this.Hide();
      this.ShowUI("CoverUI");
    });
    for (const [i, desk] of this.desks(view).entries()) this.wireDesk(view, i + 1, desk);
  }
  private wireDesk(view: InstituteUIComponent, pos: number, desk: InstitutePosCom) {
    desk.m_needText.text = `金币x${PLACE_PRICE}`;
    desk.m_btn_addHero.onClick(() => {
      if (institute.place(pos)?.heroId) return;
      ModuleCenter.UIModule.GetUI("InstituteHeroPickUI").setPos(pos);
      this.ShowUI("InstituteHeroPickUI");
    });
    desk.m_btn_temp.onClick(() => {
      institute.openForAMinute(pos);
      this.refresh(view);
    });
    desk.m_btn_unlockPos.onClick(() => {
      if (!institute.unlock(pos)) showNotEnoughCoins();
      this.refresh(view);
    });
  }
  protected override fill(view: InstituteUIComponent) {
    this.showResearched(view);
    this.refresh(view);
  }
  protected override frame(view: InstituteUIComponent) {
    const now = TimeMgr.SystemTime;
    if (Math.abs(now - this.lastTick) <= REFRESH_INTERVAL_MS) return;
    this.lastTick = now;
    if (institute.tick().length > 0) this.showResearched(view);
    this.refresh(view);
  }

  private desks({ m_pos1, m_pos2, m_pos3, m_pos4 }: InstituteUIComponent) {
    return [m_pos1, m_pos2, m_pos3, m_pos4];
  }

  /** Lists the researched buffs, and scrolls to the next one. */
  private showResearched(view: InstituteUIComponent) {
    const { globalBuff } = tables();
    const { buffList } = player().GetData().instituteData;
    view.m_buffList.itemRenderer = (i, item) => {
      item.m_title.text = globalBuff.GetByKey(buffList[i])?.Name ?? "";
    };
    view.m_buffList.count = buffList.length;
    const [next] = institute.openLevels;
    if (next) this.nowBuffIndex = globalBuff.GetDatas().indexOf(next);
    view.m_infoList.scrollToItem(this.nowBuffIndex, { animated: true, alignStart: true });
  }
  private scrollBuffs(view: InstituteUIComponent, step: 1 | -1) {
    const last = tables().globalBuff.GetDatas().length - 1;
    this.nowBuffIndex = Math.min(last, Math.max(0, this.nowBuffIndex + step));
    view.m_infoList.scrollToItem(this.nowBuffIndex, { animated: true, alignStart: true });
  }

  /** Shows who works at each desk, and the time that is left. */
  refresh(view: InstituteUIComponent) {
    for (const [i, desk] of this.desks(view).entries()) {
      const place = institute.place(i + 1);
      desk.m_c1.page = place ? pageOf(place) : "Lock";
      if (!place) continue;
      desk.m_icon.url = place.heroId ? ResPath.GetIcon(`Icon_${place.heroId}`) : "";
      desk.m_time.text = place.heroId ? timeText(institute.workLeft(place)) : "空着";
      desk.m_text_tempTime.text = `还开${timeText(institute.openingLeft(place))}`;
    }
  }
}
