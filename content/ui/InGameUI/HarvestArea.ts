/** What was gained lies in a bag by the evening fire; everybody looks in, and the player puts it away. */
import {
  always,
  button,
  component,
  list,
  loader,
  type Members,
  pages,
  part,
  picture,
  track,
} from "../author";
import {
  buttonFace,
  finger,
  gridFrame,
  onFace,
  onFaceWords,
  press,
  qualities,
  ribbon,
  sign,
  steelLabel,
  videoButton,
  wordButton,
} from "../kit";
import { once } from "../kit/once";
import { GridLayer, PageBtn } from "./BagItem";
import { bubble, editing, inMiddle, itemCard, itemTools, target } from "./itemDesk";

/** Grids lie where they lie on all these screens. */
export const [X, BAG, STORE, SAFE] = [48, 174, 630, 1042];
const [WIDE, HIGH] = [7 * 89, 4 * 89];

/** Who looks over the edge of the bag. */
export const PeekCom = component("Peek", [88, 168], { m_face: loader([-18, 0, 124, 168]) });

/** Dusk, as high as the highest screen. */
export const Evening = component("Evening", [720, 1640], {
  m_sky: picture("duskSky", [0, 0, 720, 330]),
  m_sea: picture("duskSea", [0, 306, 720, 40]),
  m_sand: picture("duskSand", [0, 328, 720, 1312]),
  m_glow: picture("glow", [430, 88, 420, 420], { colour: "#ffb45a", alpha: 0.75 }),
  m_palm: picture("duskPalm", [-38, 140]),
  m_fire: picture("bigFire", [607, 234]),
  m_flicker: always(
    track("m_glow", "scaleX", [0, 1], [0.9, 1.05], [1.5, 0.98], [2.3, 1]),
    track("m_glow", "scaleY", [0, 1], [0.9, 1.05], [1.5, 0.98], [2.3, 1]),
  ),
});

const stars = [
  [60, 120, 30],
  [210, 240, 20],
  [520, 150, 26],
  [664, 260, 34],
  [390, 90, 22],
  [110, 330, 22],
  [600, 1500, 28],
  [80, 1560, 22],
].map(([x, y, size], i) => [`m_star${i}`, picture("twinkle", [x, y, size, size])]);
/** Behind the grids while a ship flies; give it the pages of "m_Mode". */
export const onBoard = () =>
  part(
    once("OuterSpace", (name) =>
      component(name, [720, 1640], {
        m_ground: picture("outerSpace", [0, 0, 720, 1640]),
        ...(Object.fromEntries(stars) as Members),
      }),
    ),
    [0, -180],
  ).only("m_Mode", "Space");

/** All that fits goes into the store. */
export const TransferBtn = button("TransferBtn", [286, 92], {
  m_button: press(),
  m_bg: buttonFace("green", [0, 0, 286, 92]),
  m_arrow: onFace(picture("arrow", [14, 10], { turn: 90, scaleX: 0.85, scaleY: 0.85 }), 92),
  m_title: onFaceWords("全部收好", [72, 0, 196, 80], 92, 38),
  m_finger: finger([150, 60]),
});

export const bagMembers = () => ({
  m_strapLeft: picture("strap", [4, 224]),
  m_strapRight: picture("strap", [670, 224], { scaleX: -1 }),
  m_bagFrame: gridFrame("canvas", 7, 4, [X, BAG]),
});
export const storeMembers = () => ({
  m_storeFrame: gridFrame("wood", 7, 4, [X, STORE]),
});
/** Of a store with more than one page. */
const PageBtnList = component("PageBtnList", [330, 64], {
  m_List: list(PageBtn, [0, 0, 330, 64], { flow: "right", gap: [2, 0] }),
});
export const pageButtons = (x: number, y: number) => part(PageBtnList, [x, y]);

export const HarvestAreaUIComponent = component(
  "HarvestAreaUI",
  [720, 1280],
  inMiddle({
    m_Type: editing(),
    m_Quality: qualities(),
    m_isShowSafeBox: pages("false", "true"),
    m_Mode: pages("Normal", "Space"),
    m_Bg: part(Evening, [0, -180]).only("m_Mode", "Normal"),
    m_space: onBoard(),
    m_Heads: list(PeekCom, [256, 5, 352, 168], { flow: "right" }, { touchable: false }),
    ...bagMembers(),
    m_ribbon: ribbon("今日收获", [16, 96, 220, 62]),
    ...storeMembers(),
    m_Ware: list(GridLayer, [X, STORE, WIDE, HIGH], { flow: "down" }),
    m_cords: picture("cords", [60, 544]),
    m_sign: sign("仓库", [36, 560, 140, 60]),
    m_PageBtnList: pageButtons(30, 556),
    m_QuickTransferBtn: part(TransferBtn, [192, 540]),
    m_TempAddWareSlotBtn: videoButton("加五格", [494, 540, 178, 92], 33),
    m_Bag: list(GridLayer, [X, BAG, WIDE, HIGH], { flow: "down", scroll: "down" }),
    m_GuideBtn: wordButton("paper", "?", [618, 60, 88, 88], 46),
    m_MoreBtn: wordButton("paper", "往下翻", [588, 64, 110, 76], 28),
    ...itemCard(),
    ...itemTools(),
    m_BubbleTip1: bubble("点一下，看看它是什么。拖着走，放哪儿都行。", [96, 70, 400, 84], 200),
    m_BubbleTip2: bubble("看完了就放回去，也可以再拖走。", [300, 900, 372, 84], 564),
    m_safeFrame: gridFrame("steel", 4, 2, [X, SAFE]).only("m_Type", "0").only("m_isShowSafeBox", "true"),
    m_SafeBox: list(GridLayer, [X, SAFE, 4 * 89, 2 * 89], { flow: "down" })
      .only("m_Type", "0")
      .only("m_isShowSafeBox", "true"),
    m_safeLabel: steelLabel("保险箱", [170, 1007, 112]).only("m_Type", "0").only("m_isShowSafeBox", "true"),
    m_crab: picture("crab", [150, 1096]).only("m_Type", "0").only("m_isShowSafeBox", "false"),
    m_SafeBoxTip: bubble("放进保险箱的，这一批没走成也带得回去。", [36, 900, 420, 84], 200),
    m_SaveBtn: wordButton("orange", "离开", [440, 1138, 248, 98]).only("m_Type", "0"),
    m_SafeBoxHint: finger([400, 470]),
    m_SlotWarn: target(),
    m_t1: always(
      track("m_SafeBoxHint", "x", [0, 0], [0.4, 0, "both"], [1.6, -250], [2.1, -250]),
      track("m_SafeBoxHint", "y", [0, 0], [0.4, 0, "both"], [1.6, 640], [2.1, 640]),
      track("m_SafeBoxHint", "alpha", [0, 0], [0.3, 1], [1.7, 1], [2.1, 0]),
    ),
  }),
  { solid: true },
);
