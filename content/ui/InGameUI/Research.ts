/** Upgrade list: all buildings of the camp, the materials that their next level needs, and their progress. */
import { box, component, list, loader, pages, picture, text } from "../author";
import {
  backButton,
  bar,
  bodyText,
  byQuality,
  finishButton,
  heading,
  hourglass,
  panel,
  plain,
  qualities,
  redDot,
  textColours,
  title,
  wordButton,
} from "../kit";

const [ROW_WIDTH, ROW_HEIGHT] = [636, 276];
const [COLUMN_X, COLUMN_WIDTH] = [436, 184];

export const ResearchNeedCom = component(
  "ResearchNeed",
  [104, 136],
  {
    m_kind: pages("Item", "Coin"),
    m_Quality: qualities(),
    /** Material is missing, can be handed in, or has been handed in. */
    m_makeing: pages("lack", "ready", "enough"),
    m_IconBg: picture("tile1", [14, 0, 76, 76]).on("m_Quality", byQuality("tile")),
    m_Icon: loader([24, 9, 56, 56]),
    m_tick: picture("tick", [66, 48, 32, 32]).only("m_makeing", "enough"),
    m_count: text("", [0, 78, 104, 30], { ...plain(25, textColours.bad), font: "Text" }).on("m_makeing", {
      ready: { colour: textColours.title },
      enough: { colour: textColours.good },
    }),
    m_name: text("", [0, 106, 104, 28], { ...plain(23, "#6b4526"), font: "Text" }),
  },
  { solid: true },
);

export const ResearchItemCom = component("ResearchItem", [ROW_WIDTH, ROW_HEIGHT], {
  m_state: pages("idle", "ready", "upgrade"),
  m_bg: picture("slip", [0, 0, ROW_WIDTH, ROW_HEIGHT]).on("m_state", {
    ready: { url: "slipReady" },
    upgrade: { url: "slipRunning" },
  }),
  m_levelBadge: loader([116, 14, 298, 50], { fit: "stretch" }),
  m_Icon: loader([14, 16, 92, 92]),
  m_name: text("", [130, 15, 190, 46], { ...plain(33, textColours.title), align: "left" }),
  m_level: text("", [322, 15, 84, 46], plain(29, "#5a3013")),
  m_infoText: text("", [120, 68, 300, 40], { ...bodyText(26, "#6b4526"), valign: "middle", lines: "shrink" }),
  m_needMaterialList: list(ResearchNeedCom, [14, 124, 412, 136], { flow: "right" }).only(
    "m_state",
    "idle",
    "ready",
  ),
  m_bar: bar("yellow", [24, 150, 392, 36]).only("m_state", "upgrade"),
  m_hint: text("正在施工，请绕行。", [24, 198, 392, 44], { ...bodyText(27), valign: "middle" }).only(
    "m_state",
    "upgrade",
  ),

  m_hourglass: hourglass([COLUMN_X, 20]),
  m_leftTimeText: heading("", [COLUMN_X + 38, 14, 146, 46], 28, { font: "Text" }),
  /** Both buttons open the same screen; which one is shown tells whether something can be handed in. */
  m_upgradeBtn: wordButton("paper", "看图纸", [COLUMN_X, 70, COLUMN_WIDTH, 88], 36).only("m_state", "idle"),
  m_readyBtn: wordButton("green", "交材料", [COLUMN_X, 70, COLUMN_WIDTH, 88], 36).only("m_state", "ready"),
  m_redPoint: redDot([COLUMN_X + COLUMN_WIDTH - 10, 78]).only("m_state", "ready"),
  m_finishBtn: finishButton("马上好", [COLUMN_X, 70, COLUMN_WIDTH, 112]).only("m_state", "upgrade"),
  m_previewBtn: wordButton("blue", "看看新的", [COLUMN_X, 174, COLUMN_WIDTH, 84], 32).only(
    "m_state",
    "idle",
    "ready",
  ),
});

export const ResearchUIComponent = component(
  "ResearchUI",
  [720, 1280],
  {
    m_n1: box("#7fbf56", [0, 0, 720, 1280]).keep("left", "right", "top", "bottom"),
    m_scene: loader([0, 0, 720, 560], { url: "CDN/Camp/Meadow.jpg", fit: "stretch" }),
    m_n20: picture("headSign", [250, 140, 220, 78]),
    m_name: title("研究所", [260, 141, 200, 62], 44),
    m_panel: panel([20, 536, 680, 704]).keep("top", "bottom"),
    m_researchLIst: list(ResearchItemCom, [42, 560, ROW_WIDTH, 656], {
      flow: "down",
      gap: [0, 12],
      border: [0, 0, 0, 8],
      scroll: "down",
    }).keep("top", "bottom"),
    m_nothing: text("全都是最新的了。羊主管不信，正在数。", [60, 800, 600, 60], {
      ...bodyText(28),
      align: "center",
      valign: "middle",
    }).keep("top"),
    m_closeBtn: backButton([620, 51]),
  },
  { solid: true },
);
