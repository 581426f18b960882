/**
 * All talents along one rope: small ones one below the other, and the big one beside the last small one of its stage.
 */
import {
  box,
  button,
  component,
  list,
  loader,
  pages,
  part,
  picture,
  text,
  track,
  transition,
} from "../author";
import {
  backButton,
  bodyText,
  buttonFace,
  buttonStates,
  byQuality,
  onFace,
  panel,
  plain,
  plate,
  qualities,
  title,
  titleRibbon,
} from "../kit";

const ROW_HEIGHT = 214;
const [SMALL_SIZE, BIG_SIZE] = [112, 132];
const [SMALL_X, BIG_X] = [44, 478];

/** A talent: dark until it is learned, and shining when it can be learned. */
const treeButton = (name: string, size: number) =>
  button(name, [size, size], {
    m_Quality: qualities(),
    m_c_mask: pages("0", "1"),
    m_c_state: pages("0", "1"),
    m_glow: picture("glow", [-34, -34, size + 68, size + 68], { colour: "#ffc44d", alpha: 0.9 }).only(
      "m_c_state",
      "1",
    ),
    m_bg: picture("tile0", [0, 0, size, size])
      .on("m_Quality", byQuality("tile"))
      .on("m_c_mask", { "1": { grey: true } }),
    m_load_icon: loader([16, 16, size - 32, size - 32]).on("m_c_mask", { "1": { grey: true, alpha: 0.5 } }),
  });
const SmallBtn = treeButton("TalentSmallBtn", SMALL_SIZE);
const BigBtn = treeButton("TalentBigBtn", BIG_SIZE);

const BuyBtn = button("TalentBuyBtn", [196, 72], {
  m_button: buttonStates(),
  m_bg: buttonFace("green", [0, 0, 196, 72]),
  m_coin: onFace(picture("coin", [14, 10, 46, 46]), 72),
  m_title: onFace(title("", [62, 8, 122, 48], 32, { align: "left" }), 72),
});

const [X, WIDTH] = [168, 296];
/** Rope from the talent above down to this one; filled once it is learned. */
const rope = (length: number) =>
  component(`TalentRope${length}`, [14, length], {
    m_ground: box("#c9a36c", [0, 0, 14, length]),
    m_bar: box("#f0851c", [3, 0, 8, length]),
  });
const pop = (name: string) =>
  transition(
    track(name, "scaleX", [0, 1, "out"], [0.12, 1.25, "back"], [0.4, 1]),
    track(name, "scaleY", [0, 1, "out"], [0.12, 1.25, "back"], [0.4, 1]),
  );
const smallPages = ["1", "3"];
const bigPages = ["2", "4"];

export const TalentUI_com1Com = component("TalentUI_com1", [656, ROW_HEIGHT], {
  /** The explained talent: "0" none, "1" the small talent, "2" the big one, "3" and "4" the same with their prices. */
  m_c_info: pages("0", "1", "2", "3", "4"),
  m_bar1: part(rope(ROW_HEIGHT - SMALL_SIZE), [SMALL_X + SMALL_SIZE / 2 - 7, 8 + SMALL_SIZE - ROW_HEIGHT]),
  m_bar2: part(rope(ROW_HEIGHT), [BIG_X + BIG_SIZE / 2 - 7, BIG_SIZE - 2 - ROW_HEIGHT]),
  m_btn_mini: part(SmallBtn, [SMALL_X, 8]),
  m_btn_big: part(BigBtn, [BIG_X, -2]),
  m_text_miniBg: plate([X, 0, WIDTH, ROW_HEIGHT - 10]).only("m_c_info", ...smallPages, ...bigPages),
  m_text_itemName: text("", [X + 16, 8, WIDTH - 32, 38], plain(30, "#7a3312")).only(
    "m_c_info",
    ...smallPages,
    ...bigPages,
  ),
  m_text_miniInfo: text("", [X + 14, 46, WIDTH - 28, 80], { ...bodyText(22), leading: 1.2 }).only(
    "m_c_info",
    ...smallPages,
  ),
  m_text_info: text("", [X + 14, 46, WIDTH - 28, 80], { ...bodyText(22), leading: 1.2 }).only(
    "m_c_info",
    ...bigPages,
  ),
  m_text_unclockTip: text("", [X + 14, 134, WIDTH - 28, 56], {
    ...bodyText(22, "#84210f"),
    align: "center",
    valign: "middle",
    leading: 1.2,
  }).only("m_c_info", "1", "2"),
  m_btn_buy: part(BuyBtn, [X + 50, 122]).only("m_c_info", "3"),
  m_btn_buyBig: part(BuyBtn, [X + 50, 122]).only("m_c_info", "4"),
  m_upMini: pop("m_btn_mini"),
  m_upBig: pop("m_btn_big"),
});

export const OutsideTalentUIComponent = component(
  "OutsideTalentUI",
  [720, 1280],
  {
    m_sky: box("#1c2258", [0, 0, 720, 1280]).keep("left", "right", "top", "bottom"),
    m_n12: picture("glow", [60, 60, 600, 600], { colour: "#ffe9a8", alpha: 0.5 }),
    m_n15: panel([16, 176, 688, 1062]).keep("top", "bottom"),
    m_n13: titleRibbon("天赋", [210, 138, 300]),
    m_list: list(
      TalentUI_com1Com,
      [32, 232, 656, 984],
      { flow: "down", scroll: "down", border: [0, 16, 0, 0] },
      {},
    ).keep("top", "bottom"),
    m_closeBtn: backButton([620, 51]),
  },
  { solid: true },
);
