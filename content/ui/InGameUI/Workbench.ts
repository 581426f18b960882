/** Workbench screen: recipes, items in the making, and finished ones. A dialog asks before materials are used up. */
import { box, button, component, list, loader, pages, part, picture, rich, text } from "../author";
import {
  backButton,
  bar,
  bodyText,
  byQuality,
  closeButton,
  dim,
  finishButton,
  heading,
  hourglass,
  levelSign,
  panel,
  plain,
  qualities,
  redDot,
  textColours,
  wordButton,
} from "../kit";
import { bubble } from "./itemCard";

const [ROW_WIDTH, ROW_HEIGHT] = [668, 188];
/** Px that the dialog has below each material, for the number in stock. */
const STOCK_HEIGHT = 28;
const smallText = { ...plain(22, "#6b4526"), font: "Text", align: "left" } as const;
const [COLUMN_X, COLUMN_WIDTH] = [462, 188];

/** One material of a recipe, and how many are needed. */
export const FormulaNeedCom = component(
  "FormulaNeed",
  [96, 100],
  {
    /** "make": in the dialog, which also shows the number in stock. */
    m_c2: pages("list", "make", "finish"),
    m_enough: pages("false", "true"),
    m_Quality: qualities(),
    m_IconBg: picture("tile1", [2, 0, 58, 58]).on("m_Quality", byQuality("tile")),
    m_Icon: loader([9, 6, 44, 44]),
    m_needNum: text("", [46, 32, 46, 30], { ...plain(27, textColours.bad), align: "right" }).on("m_enough", {
      true: { colour: textColours.good },
    }),
    m_name: text("", [2, 58, 92, 28], smallText),
    m_stock: text("", [2, 58 + STOCK_HEIGHT, 92, 28], smallText).only("m_c2", "make"),
  },
  { solid: true },
);

export const FormulaItemCom = component("FormulaItem", [ROW_WIDTH, ROW_HEIGHT], {
  m_state: pages("idle", "making", "finish", "over"),
  /** "make": in the dialog, which has no buttons of its own here. */
  m_c2: pages("list", "make"),
  /** Number of materials, less one. */
  m_Type: pages("0", "1", "2"),
  m_enough: pages("false", "true"),
  m_Quality: qualities(),
  m_tittleBg: picture("slip", [0, 0, ROW_WIDTH, ROW_HEIGHT])
    .on("m_state", {
      making: { url: "slipRunning" },
      finish: { url: "slipReady" },
      over: { url: "slipReady" },
    })
    .on("m_c2", { make: { height: ROW_HEIGHT + STOCK_HEIGHT } }),
  m_IconBg: picture("tile1", [16, 28, 128, 130]).on("m_Quality", byQuality("tile")),
  m_Icon: loader([32, 42, 96, 96]),
  m_count: text("", [80, 120, 58, 32], { ...plain(28, "#5a3013"), align: "right" }),
  m_light: picture("twinkle", [122, 16, 44, 44]).only("m_state", "finish", "over"),
  m_FormulaTittle: text("", [162, 6, 284, 48], { ...plain(36, textColours.title), align: "left" }),
  /** Use of the item. */
  m_use: text("", [162, 51, 292, 34], { ...bodyText(25), align: "left" }).only("m_state", "idle", "making"),
  m_info: text("", [162, 62, 288, 90], { ...bodyText(26), leading: 1.4 }).only("m_state", "finish", "over"),
  m_needList: list(FormulaNeedCom, [162, 91, 292, 100], { flow: "right" }).only("m_state", "idle"),
  m_bar: bar("yellow", [162, 94, 284, 34]).only("m_state", "making"),
  m_leftGlass: hourglass([164, 136]).only("m_state", "making"),
  m_timeText: text("", [204, 132, 200, 44], {
    ...plain(30, textColours.title),
    font: "Text",
    align: "left",
  }).only("m_state", "making"),

  m_hourglass: hourglass([COLUMN_X + 6, 14]).only("m_state", "idle"),
  m_wholeTime: heading("", [COLUMN_X + 42, 10, 142, 42], 27, { font: "Text" }).only("m_state", "idle"),
  m_makeBtn: wordButton("green", "制作", [COLUMN_X, 68, COLUMN_WIDTH, 98], 44).only("m_state", "idle"),
  /** Greyed when materials are missing, but still answers a tap by naming them. */
  m_RedPoint: redDot([COLUMN_X + COLUMN_WIDTH - 10, 74]).only("m_state", "idle"),
  m_FinishonceBtn: finishButton("马上好", [COLUMN_X, 38, COLUMN_WIDTH, 112]).only("m_state", "making"),
  m_collectBtn: wordButton("green", "收下", [COLUMN_X, 44, COLUMN_WIDTH, 100], 46).only(
    "m_state",
    "finish",
    "over",
  ),
  m_newPoint: redDot([COLUMN_X + COLUMN_WIDTH - 10, 52]).only("m_state", "finish", "over"),
});

export const FormulaTagBtnCom = button("FormulaTagBtn", [128, 88], {
  m_state: pages("0", "1"),
  m_bg: picture("openTab", [0, 0, 128, 93]).on("m_state", { 1: { url: "tab", y: 8, height: 74 } }),
  m_title: text("", [16, 8, 96, 66], plain(29, textColours.title)).on("m_state", {
    1: { colour: "#fff0cf" },
  }),
});

/** Note below a short list: new recipes will come. */
const BenchNoteCom = component("BenchNote", [350, 300], {
  m_words: bubble("下一张图纸走海运。\n度假回来，它可能就到了。", [0, 0, 350, 112], 276),
  m_crab: picture("mugCrab", [212, 146]),
});

export const WorkbenchUIComponent = component(
  "WorkbenchUI",
  [720, 1280],
  {
    /** State of the workbench's own upgrade. */
    m_UpgradeStatus: pages("idle", "ready", "upgrade"),
    m_bg: box("#4f2f1e", [0, 0, 720, 1280]).keep("left", "right", "top", "bottom"),
    m_n4: loader([0, 0, 720, 560], { url: "CDN/Camp/Workbench.jpg", fit: "stretch" }),
    m_sign: levelSign("工作台", "Lv.1", [34, 146, 264], 36),
    m_upgradeBtn: wordButton("green", "升级", [500, 140, 186, 84], 36),
    m_upLevelInfoText: rich("", [310, 150, 180, 60], plain(25, "#fff0cf")),
    m_leftTimeText: text("", [310, 150, 180, 60], plain(30, "#fff0cf")).only("m_UpgradeStatus", "upgrade"),
    m_finishOnceBtn: finishButton("马上好", [500, 140, 186, 112]).only("m_UpgradeStatus", "upgrade"),

    m_n16: picture("panel", [14, 520, 692, 726]).keep("top", "bottom"),
    m_TagList: list(FormulaTagBtnCom, [24, 446, 680, 88], { flow: "right", gap: [8, 0] }),
    m_note: part(BenchNoteCom, [324, 936], { touchable: false }).keep("bottom"),
    m_formulaList: list(FormulaItemCom, [26, 542, ROW_WIDTH, 676], {
      flow: "down",
      gap: [0, 6],
      border: [0, 0, 0, 6],
      scroll: "down",
    }).keep("top", "bottom"),
    m_nothing: text("这一类还没有图纸。", [60, 800, 600, 60], {
      ...bodyText(28),
      align: "center",
      valign: "middle",
    }),
    m_CloseBtn: backButton([620, 51]),
  },
  { solid: true },
);

export const FormulaMakeUIComponent = component(
  "FormulaMakeUI",
  [720, 1280],
  {
    m_n9: dim(),
    m_n4: panel([20, 430, 680, 420]).keep("middle"),
    m_nameText: heading("", [70, 452, 520, 64], 42).keep("middle"),
    m_formulaItem: part(FormulaItemCom, [26, 532], {
      pages: { m_c2: "make" },
      scaleX: 0.93,
      scaleY: 0.93,
    }).keep("middle"),
    m_question: text("材料用掉就没有了，东西会有的。", [60, 750, 600, 70], {
      ...bodyText(27),
      align: "center",
      valign: "middle",
    }).keep("middle"),
    m_closeBtn: closeButton([618, 392]).keep("middle"),
  },
  { solid: true },
);
