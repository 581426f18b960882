/** Second screen that sells talents, as a list of rows: a tap on a talent opens a panel with its info and price. */
import type { OutsideTalentRow } from "../../data/tables/rows";
import { talents } from "../../rules/camp/Talents";
import { player, tables } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { OutsideTalentUIComponent, type TalentUI_com1Com } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { sellTalent, showTalent } from "./sellTalent";
import { talentIcon } from "./TalentUI";

/** Rows that fit on the screen; the list scrolls only when more talents are bought. */
const VISIBLE_ROWS = 3;
/** Why a talent can't be bought yet. */
const lockReasons = {
  stage: "需点满相应的普通天赋",
  order: "先学会上一个大天赋",
  small: "先学会上一样",
};
/** Pages of a row's panel. Each row has a small and a big talent; the price is shown if the talent can be bought now. */
const [CLOSED, SMALL, BIG, SMALL_PRICE, BIG_PRICE] = [0, 1, 2, 3, 4];

const itemOf = (talent: OutsideTalentRow) => tables().item.GetByKey(talents.itemIdOf(talent));
type Button = TalentUI_com1Com["m_btn_mini"] | TalentUI_com1Com["m_btn_big"];

export class OutsideTalentUI extends Screen<OutsideTalentUIComponent> {
  static override UIName = "OutsideTalentUI";
  protected readonly Binding = OutsideTalentUIComponent;
  /** Index of the row whose panel is open; -1 for none. */
  nowIndex = -1;
  /** The open panel shows the row's big talent. */
  isBigInfo = false;

  protected override wire(view: OutsideTalentUIComponent) {
    view.m_list.itemRenderer = (index, node) => this.onRenderTalent(view, index, node);
    view.m_closeBtn.onClick(() => {
      this.Hide();
      this.ShowUI("CoverUI");
    });
  }
  protected override fill(view: OutsideTalentUIComponent) {
    this.nowIndex = -1;
    this.List_Refresh(view);
    const { unlock } = player().GetData().talentData;
    if (unlock.length > VISIBLE_ROWS) view.m_list.scrollToItem(unlock.length - 1, { alignStart: true });
  }

  /** The list has an empty row at its end, so that the panel of the last talent has room. */
  List_Refresh({ m_list }: OutsideTalentUIComponent) {
    m_list.count = tables().outsideTalent.GetSmallList().length + 1;
  }

  private onRenderTalent(view: OutsideTalentUIComponent, index: number, node: TalentUI_com1Com) {
    const { outsideTalent } = tables();
    const small = outsideTalent.GetSmallList()[index];
    node.visible = small !== undefined;
    if (!small) return;
    const big = outsideTalent.GetNextBigTalent(small.ID);
    const stages = player()
      .GetData()
      .talentData.unlockBig.map((id) => outsideTalent.Get(id)?.NeedLevel ?? 0);
    node.m_bar1.visible = index > 0;
    node.m_bar1.m_bar.visible = talents.isBought(small);
    node.m_bar2.visible = small.NeedLevel > 1;
    node.m_bar2.m_bar.visible = small.NeedLevel <= Math.max(0, ...stages);

    showButton(node.m_btn_mini, small);
    node.m_btn_big.visible = big !== null;
    if (big) showButton(node.m_btn_big, big);
    node.m_btn_mini.onClick(() => this.togglePanel(view, index, false));
    node.m_btn_big.onClick(() => this.togglePanel(view, index, true));
    node.m_btn_buy.onClick(() => {
      if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 3;
      this.BuyTalent(view, small, node);
    });
    node.m_btn_buyBig.onClick(() => big && this.BuyTalent(view, big, node));
    this.fillPanel(node, index, this.isBigInfo && big ? big : small);
  }

  private fillPanel(node: TalentUI_com1Com, index: number, talent: OutsideTalentRow) {
    const isBig = talents.isBig(talent);
    const canBuy = !talents.isBought(talent) && talents.isOpen(talent);
    const pages = isBig ? [BIG, BIG_PRICE] : [SMALL, SMALL_PRICE];
    node.m_c_info.select(index === this.nowIndex ? pages[canBuy ? 1 : 0] : CLOSED);
    node.m_text_itemName.text = itemOf(talent)?.Name ?? "";
    node.m_text_miniInfo.text = node.m_text_info.text = talent.Info;
    node.m_text_unclockTip.text = this.GetUnlockTip(talent);
    node.m_btn_buy.title = node.m_btn_buyBig.title = `x${talent.NeedCoin}`;
  }

  /** Why the talent can't be bought yet; "" if it can, or is bought. */
  private GetUnlockTip(talent: OutsideTalentRow) {
    if (talents.isBought(talent) || talents.isOpen(talent)) return "";
    if (!talents.isBig(talent)) return lockReasons.small;
    return tables().outsideTalent.Unlock_MiniAllLevel(talent.NeedLevel)
      ? lockReasons.order
      : lockReasons.stage;
  }

  /** Opens the panel of a talent. A second tap closes it again. */
  private togglePanel(view: OutsideTalentUIComponent, index: number, isBig: boolean) {
    if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 2;
    const isOpen = this.nowIndex === index && this.isBigInfo === isBig;
    this.nowIndex = isOpen ? -1 : index;
    this.isBigInfo = isBig && !isOpen;
    this.List_Refresh(view);
  }

  private BuyTalent(view: OutsideTalentUIComponent, talent: OutsideTalentRow, node: TalentUI_com1Com) {
    this.nowIndex = -1;
    const isSold = sellTalent(talent);
    if (isSold) {
      showTalent(talent, OutsideTalentUI.UIName);
      (talents.isBig(talent) ? node.m_upBig : node.m_upMini).play();
    }
    this.List_Refresh(view);
    const { unlock } = player().GetData().talentData;
    if (isSold && !talents.isBig(talent) && unlock.length >= VISIBLE_ROWS)
      view.m_list.scrollToItem(unlock.length - 1, { animated: true, alignStart: true });
  }
}

function showButton(button: Button, talent: OutsideTalentRow) {
  const isBought = talents.isBought(talent);
  button.m_load_icon.url = talentIcon(talent);
  button.m_Quality.select(itemOf(talent)?.Quality ?? 0);
  button.m_c_mask.select(isBought ? 0 : 1);
  button.m_c_state.select(!isBought && talents.isOpen(talent) && talents.isAffordable(talent) ? 1 : 0);
}
