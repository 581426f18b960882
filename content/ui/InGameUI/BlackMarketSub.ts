/** Dialog of the black market: lists what will be sold and bought before the trade is made. */
import { atStart, component, list, loader, pages, part, picture, text, track } from "../author";
import { dim, dots, inMiddle, panel, plain, running, titleRibbon, wordButton } from "../kit";

/** Size with one line in its lists; the dialog grows with them. */
const [WIDE, HIGH] = [620, 314];
const [COLUMN, ROW] = [272, 88];

/** One line for equal items at the same price. */
export const OrderLineCom = component("OrderLine", [COLUMN, ROW], {
  m_Icon: loader([8, 10, 66, 66]),
  m_num: text("", [80, 0, 62, ROW], { ...plain(28), align: "left" }),
  m_sumText: text("", [142, 0, 124, ROW], { ...plain(31), font: "Text", align: "right" }),
});

/** With only one of the two lists, it stands in the middle. */
const middle = { x: (WIDE - COLUMN) / 2 };
const column = (x: number) =>
  list(OrderLineCom, [x, 102, COLUMN, ROW], { flow: "down", scroll: "down" }).keep("top", "bottom");
const title = (words: string, x: number) => text(words, [x, 54, COLUMN, 44], { ...plain(32, "#7a3312") });

export const OrderDetails = component("OrderDetails", [WIDE, HIGH], {
  m_c1: pages("both", "Buy", "Sell"),
  m_bg: panel([0, 0, WIDE, HIGH]).keep("top", "bottom"),
  m_sellTitle: title("卖出", 30).on("m_c1", { Sell: middle }).only("m_c1", "both", "Sell"),
  m_SellList: column(30).on("m_c1", { Sell: middle }).only("m_c1", "both", "Sell"),
  m_buyTitle: title("买进", 318).on("m_c1", { Buy: middle }).only("m_c1", "both", "Buy"),
  m_BuyList: column(318).on("m_c1", { Buy: middle }).only("m_c1", "both", "Buy"),
  m_dots: dots([30, HIGH - 114, WIDE - 60, 6]).keep("bottom"),
  m_sumWord: text("一共", [40, HIGH - 98, 120, 70], { ...running(30), valign: "middle" }).keep("bottom"),
  m_coin: picture("coin", [320, HIGH - 94]).keep("bottom"),
  m_SumText: text("", [386, HIGH - 98, 196, 70], { ...plain(46), font: "Text", align: "right" }).keep(
    "bottom",
  ),
});

const [X, Y] = [50, 330];
export const BlackMarketSubUIComponent = component(
  "BlackMarketSubUI",
  [720, 1280],
  {
    m_Bg: dim(),
    ...inMiddle({
      m_trader: picture("trader", [X + 34, Y - 114]).with("m_MingXi"),
      m_MingXi: part(OrderDetails, [X, Y]),
      m_hands: picture("traderHands", [X + 34, Y - 8]).with("m_MingXi"),
      m_ribbon: titleRibbon("这一单", [X + 190, Y - 40, 340]).with("m_MingXi"),
      m_CloseBtn: wordButton("paper", "再想想", [X + 20, Y + HIGH + 24, 280, 104]).with("m_MingXi"),
      m_ComfirmBtn: wordButton("green", "成交", [X + 320, Y + HIGH + 24, 280, 104]).with("m_MingXi"),
    }),
    m_arriving: atStart(track("m_Bg", "alpha", [0, 0], [0.15, 0.62])),
  },
  { solid: true },
);
