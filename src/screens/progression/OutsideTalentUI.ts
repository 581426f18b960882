/** Sells the same talents along a rope: a tap tells what one is, and what it costs if it can be learned now. */
import type { OutsideTalentRow } from "../../data/tables/rows";
import { talents } from "../../rules/camp/Talents";
import { player, tables } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { OutsideTalentUIComponent, type TalentUI_com1Com } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { sellTalent, showTalent } from "./sellTalent";
import { iconOf } from "./TalentUI";

/** So many rows are in view: with fewer learned the list stays at its start. */
const IN_VIEW = 3;
const tips = {
  stage: "需点满相应的普通天赋",
  order: "先学会上一个大天赋",
  small: "先学会上一样",
};
/** What the panel of a row tells. */
const [CLOSED, SMALL, BIG, SMALL_PRICE, BIG_PRICE] = [0, 1, 2, 3, 4];

const itemOf = (talent: OutsideTalentRow) => tables().item.GetByKey(talents.thingOf(talent));
type Button = TalentUI_com1Com["m_btn_mini"] | TalentUI_com1Com["m_btn_big"];

export class OutsideTalentUI extends Screen<OutsideTalentUIComponent> {
  static override UIName = "OutsideTalentUI";
  protected readonly Binding = OutsideTalentUIComponent;
  /** The row whose panel is open, -1 for none, and of which of its two talents it tells. */
  nowIndex = -1;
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
    if (unlock.length > IN_VIEW) view.m_list.scrollToItem(unlock.length - 1, { first: true });
  }

  /** One more than there are: an empty row, so that the last one has room. */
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

    show(node.m_btn_mini, small);
    node.m_btn_big.visible = big !== null;
    if (big) show(node.m_btn_big, big);
    node.m_btn_mini.onClick(() => this.tell(view, index, false));
    node.m_btn_big.onClick(() => this.tell(view, index, true));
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
    const page = isBig ? [BIG, BIG_PRICE] : [SMALL, SMALL_PRICE];
    node.m_c_info.select(index === this.nowIndex ? page[canBuy ? 1 : 0] : CLOSED);
    node.m_text_itemName.text = itemOf(talent)?.Name ?? "";
    node.m_text_miniInfo.text = node.m_text_info.text = talent.Info;
    node.m_text_unclockTip.text = this.GetUnlockTip(talent);
    node.m_btn_buy.title = node.m_btn_buyBig.title = `x${talent.NeedCoin}`;
  }

  /** Why it can't be learned yet. */
  private GetUnlockTip(talent: OutsideTalentRow) {
    if (talents.isBought(talent) || talents.isOpen(talent)) return "";
    if (!talents.isBig(talent)) return tips.small;
    return tables().outsideTalent.Unlock_MiniAllLevel(talent.NeedLevel) ? tips.order : tips.stage;
  }

  /** A second tap closes the panel again. */
  private tell(view: OutsideTalentUIComponent, index: number, isBig: boolean) {
    if (Guides.getIsUpgradeTalent()) Guides.UnlockTalentStep = 2;
    const isOpen = this.nowIndex === index && this.isBigInfo === isBig;
    this.nowIndex = isOpen ? -1 : index;
    this.isBigInfo = isBig && !isOpen;
    this.List_Refresh(view);
  }

  private BuyTalent(view: OutsideTalentUIComponent, talent: OutsideTalentRow, node: TalentUI_com1Com) {
    this.nowIndex = -1;
    const isLearned = sellTalent(talent);
    if (isLearned) {
      showTalent(talent, OutsideTalentUI.UIName);
      (talents.isBig(talent) ? node.m_upBig : node.m_upMini).play();
    }
    this.List_Refresh(view);
    const { unlock } = player().GetData().talentData;
    if (isLearned && !talents.isBig(talent) && unlock.length >= IN_VIEW)
      view.m_list.scrollToItem(unlock.length - 1, { softly: true, first: true });
  }
}

function show(button: Button, talent: OutsideTalentRow) {
  const isBought = talents.isBought(talent);
  button.m_load_icon.url = iconOf(talent);
  button.m_Quality.select(itemOf(talent)?.Quality ?? 0);
  button.m_c_mask.select(isBought ? 0 : 1);
  button.m_c_state.select(!isBought && talents.isOpen(talent) && talents.isAffordable(talent) ? 1 : 0);
}
