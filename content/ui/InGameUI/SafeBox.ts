/** Safe box screen before a run: the items in the safe box are taken along. */
import { CELL } from "../../art/grid";
import { component, list, loop, part, picture, text, track } from "../author";
import {
  atBottom,
  bodyText,
  card,
  closeButton,
  fill,
  finger,
  gridFrame,
  qualities,
  ribbon,
  sign,
  steelLabel,
} from "../kit";
import { GridLayer } from "./BagItem";
import { GoBtn } from "./GoOutPrepare";
import { bubble, cardPages, cellHighlight, itemCard, itemTools, onlyWhile } from "./itemCard";
import { GRID_X, store } from "./runGrids";

const SAFE_BOX_Y = 312;

export const SafeBoxUIComponent = component(
  "SafeBoxUI",
  [720, 1280],
  atBottom({
    m_Type: cardPages(),
    m_Quality: qualities(),
    m_ground: fill(picture("lobby", [0, -180, 720, 1640])),
    m_cloud1: picture("cloud", [30, 96]),
    m_cloud2: picture("cloud", [420, 20], { scaleX: -0.7, scaleY: 0.7 }),
    m_ribbon: ribbon("收拾行李", [210, 66, 300, 72]),
    m_sleeper: picture("sleeper", [GRID_X + 6, SAFE_BOX_Y - 128]),
    m_safeFrame: gridFrame("steel", 4, 2, [GRID_X, SAFE_BOX_Y]),
    m_SafeBox: list(GridLayer, [GRID_X, SAFE_BOX_Y, 4 * CELL, 2 * CELL], { flow: "down" }),
    m_safeLabel: steelLabel("安全箱", [GRID_X + 240, SAFE_BOX_Y - 35, 112]),
    m_crab: picture("mugCrab", [510, SAFE_BOX_Y + 38]),
    m_firstTip: bubble("头一回？挑几样拖进箱子。", [452, SAFE_BOX_Y - 92, 226, 104], 556),
    ...store(undefined, 200),
    m_cords: picture("cords", [66, 544]),
    m_sign: sign("战利品箱", [36, 560, 152, 60]),
    ...itemCard(),
    ...onlyWhile("1", itemTools(["leave", "不要了"])),
    m_told: card([30, 1008, 394, 230]).only("m_Type", "0"),
    m_hint: text("安全箱里的带上岛，\n其余的留在家里。", [50, 1020, 354, 200], {
      ...bodyText(26),
      leading: 1.6,
      align: "center",
      valign: "middle",
    }).only("m_Type", "0"),
    m_SaveBtn: part(GoBtn, [440, 1024]).only("m_Type", "0"),
    m_CloseBtn: closeButton([600, 56]),
    m_finger: finger([150, 700]),
    m_SlotWarn: cellHighlight(),
    m_fingerAni: loop(
      track("m_finger", "y", [0, 0], [0.4, 0, "both"], [1.4, -320], [2, -320]),
      track("m_finger", "alpha", [0, 0], [0.3, 1], [1.6, 1], [2, 0]),
    ),
  }),
  { solid: true },
);
