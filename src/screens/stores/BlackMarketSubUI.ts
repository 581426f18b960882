/** Dialog that shows an order at the market before the player confirms it. The caller hides it after either answer. */
import { playSound } from "../../core/audio/playSound";
import { ResPath } from "../../core/res/ResPath";
import { type Deal, linesOf, type OrderBook } from "../../rules/camp/OrderBook";
import { tables } from "../../rules/data";
import type { List } from "../../toolkit/widgets";
import { BlackMarketSubUIComponent, type OrderLineCom } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

/** Text colours of coins that the player gets and pays. */
const [INCOME_COLOUR, COST_COLOUR] = ["#2f680c", "#ad260c"];

/** px. */
const LINE_HEIGHT = 88;
/** Longer lists are scrolled. */
const MAX_VISIBLE_LINES = 5;

type Order = Pick<OrderBook, "bought" | "sold" | "change">;

export class BlackMarketSubUI extends Screen<BlackMarketSubUIComponent> {
  static override UIName = "BlackMarketSubUI";
  override canBeTop = false;
  protected readonly Binding = BlackMarketSubUIComponent;

  /** `onConfirm` returns whether the order was carried out. */
  Init({ bought, sold, change }: Order, onConfirm: () => boolean, onCancel: () => void) {
    const { view } = this;
    if (!view) return;
    const { m_MingXi: details, m_ComfirmBtn, m_CloseBtn } = view;
    const lineCounts = [
      fillLines(details.m_SellList, sold, "+", INCOME_COLOUR),
      fillLines(details.m_BuyList, bought, "-", COST_COLOUR),
    ];
    const extraLines = Math.min(MAX_VISIBLE_LINES, Math.max(...lineCounts)) - 1;
    details.height = details.initHeight + extraLines * LINE_HEIGHT;
    details.y -= (extraLines * LINE_HEIGHT) / 2;
    details.m_c1.page = sold.length === 0 ? "Buy" : bought.length === 0 ? "Sell" : "both";
    details.m_SumText.text = change > 0 ? `+${change}` : `${change}`;
    details.m_SumText.colour = change > 0 ? INCOME_COLOUR : COST_COLOUR;
    m_CloseBtn.onClick(onCancel);
    m_ComfirmBtn.onClick(() => {
      const from = details.m_coin.toStage(30, 30);
      if (!onConfirm()) return;
      if (change > 0) GameHelper.PlayCoinGain(change, from);
      else GameHelper.ShowCoinSpent(-change);
      playSound("Purchase");
    });
  }
}

/** Returns the number of lines. */
function fillLines(list: List<OrderLineCom>, deals: readonly Deal[], sign: string, colour: string) {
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
