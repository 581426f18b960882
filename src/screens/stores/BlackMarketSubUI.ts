/** Shows an order before it is settled, line by line. Whoever opens it says what the answers do, and hides it. */
import { play } from "../../core/audio/play";
import { ResPath } from "../../core/res/ResPath";
import { type Deal, linesOf, type OrderBook } from "../../rules/camp/OrderBook";
import { tables } from "../../rules/data";
import type { List } from "../../toolkit/widgets";
import { BlackMarketSubUIComponent, type OrderLineCom } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

/** Coins that come, and coins that go, on paper. */
const [GAIN, COST] = ["#2f680c", "#ad260c"];

/** px; and lines that are seen at once. */
const LINE = 88;
const MOST = 5;

type Order = Pick<OrderBook, "bought" | "sold" | "change">;

export class BlackMarketSubUI extends Screen<BlackMarketSubUIComponent> {
  static override UIName = "BlackMarketSubUI";
  override canBeTop = false;
  protected readonly Binding = BlackMarketSubUIComponent;

  /** `onConfirm` tells whether the order was settled. */
  Init({ bought, sold, change }: Order, onConfirm: () => boolean, onCancel: () => void) {
    const { view } = this;
    if (!view) return;
    const { m_MingXi: details, m_ComfirmBtn, m_CloseBtn } = view;
    const lines = [fill(details.m_SellList, sold, "+", GAIN), fill(details.m_BuyList, bought, "-", COST)];
    const more = Math.min(MOST, Math.max(...lines)) - 1;
    details.height = details.initHeight + more * LINE;
    details.y -= (more * LINE) / 2;
    details.m_c1.page = sold.length === 0 ? "Buy" : bought.length === 0 ? "Sell" : "both";
    details.m_SumText.text = change > 0 ? `+${change}` : `${change}`;
    details.m_SumText.colour = change > 0 ? GAIN : COST;
    m_CloseBtn.onClick(onCancel);
    m_ComfirmBtn.onClick(() => {
      const from = details.m_coin.toStage(30, 30);
      if (!onConfirm()) return;
      if (change > 0) GameHelper.PlayCoinGain(change, from);
      else GameHelper.ShowCoinSpent(-change);
      play("Purchase");
    });
  }
}

function fill(list: List<OrderLineCom>, deals: readonly Deal[], sign: string, colour: string) {
  const lines = linesOf(deals);
  list.itemRenderer = (index, line) => {
    const { id, price, count } = lines[index];
    line.m_Icon.url = ResPath.GetIcon(tables().item.GetByKey(id)?.Res ?? id);
    line.m_num.text = `x${count}`;
    line.m_sumText.text = `${sign}${price * count}`;
    line.m_sumText.colour = colour;
  };
  list.count = lines.length;
  return lines.length;
}
