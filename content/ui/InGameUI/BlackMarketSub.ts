/** Dialog of the black market: lists what will be sold and bought before the trade is made. */
import { component, list, loader, onAppear, pages, part, picture, text, track } from "../author";
import { bodyText, dim, dots, inMiddle, panel, plain, titleRibbon, wordButton } from "../kit";

/** Size with one line in its lists; the dialog grows with them. */
const [WIDTH, HEIGHT] = [620, 314];
const [COLUMN_WIDTH, ROW_HEIGHT] = [272, 88];

/** One line for equal items at the same price. */
export const OrderLineCom = component("OrderLine", [COLUMN_WIDTH, ROW_HEIGHT], {
  m_Icon: loader([8, 10, 66, 66]),
  m_num: text("", [80, 0, 62, ROW_HEIGHT], { ...plain(28), align: "left" }),
  m_sumText: text("", [142, 0, 124, ROW_HEIGHT], { ...plain(31), font: "Text", align: "right" }),
});

/** With only one of the two lists, it stands in the middle. */
const centredColumn = { x: (WIDTH - COLUMN_WIDTH) / 2 };
const column = (x: number) =>
  list(OrderLineCom, [x, 102, COLUMN_WIDTH, ROW_HEIGHT], { flow: "down", scroll: "down" }).keep(
    "top",
    "bottom",
  );
const title = (words: string, x: number) =>
  text(words, [x, 54, COLUMN_WIDTH, 44], { ...plain(32, "#7a3312") });

export const OrderDetails = component("OrderDetails", [WIDTH, HEIGHT], {
  m_c1: pages("both", "Buy", "Sell"),
  m_bg: panel([0, 0, WIDTH, HEIGHT]).keep("top", "bottom"),
  m_sellTitle: title("卖出", 30).on("m_c1", { Sell: centredColumn }).only("m_c1", "both", "Sell"),
  m_SellList: column(30).on("m_c1", { Sell: centredColumn }).only("m_c1", "both", "Sell"),
  m_buyTitle: title("买进", 318).on("m_c1", { Buy: centredColumn }).only("m_c1", "both", "Buy"),
  m_BuyList: column(318).on("m_c1", { Buy: centredColumn }).only("m_c1", "both", "Buy"),
  m_dots: dots([30, HEIGHT - 114, WIDTH - 60, 6]).keep("bottom"),
  m_sumWord: text("一共", [40, HEIGHT - 98, 120, 70], { ...bodyText(30), valign: "middle" }).keep("bottom"),
  m_coin: picture("coin", [320, HEIGHT - 94]).keep("bottom"),
  m_SumText: text("", [386, HEIGHT - 98, 196, 70], { ...plain(46), font: "Text", align: "right" }).keep(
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
      m_CloseBtn: wordButton("paper", "再想想", [X + 20, Y + HEIGHT + 24, 280, 104]).with("m_MingXi"),
      m_ComfirmBtn: wordButton("green", "成交", [X + 320, Y + HEIGHT + 24, 280, 104]).with("m_MingXi"),
    }),
    m_arriving: onAppear(track("m_Bg", "alpha", [0, 0], [0.15, 0.62])),
  },
  { solid: true },
);
