/**
 * Screen for new items at home (a reward, or something that was made): they are moved into the store for the next runs.
 */
import { component, picture, text } from "../author";
import { atBottom, bodyText, card, qualities, ribbon, sign, undoButton, wordButton } from "../kit";
import { cardPages, cellHighlight, itemCard, itemTools, onlyWhile } from "./itemCard";
import { bag, store, transferButtons } from "./runGrids";
import { canopy, underParasol } from "./storeRoom";

export const WareTransferUIComponent = component(
  "WareTransferUI",
  [720, 1280],
  atBottom({
    m_Type: cardPages(),
    m_Quality: qualities(),
    ...underParasol(),
    m_roof: canopy(),
    ...bag(),
    ...store(),
    m_ribbon: ribbon("到货了", [16, 96, 220, 62]),
    m_crab: picture("crab", [256, 84]),
    m_MoreBtn: wordButton("paper", "往下翻", [466, 60, 110, 88], 28),
    m_BackBtn: undoButton([594, 58]).keep("top"),
    ...itemCard(),
    ...itemTools(["leave", "不要了"]),
    m_cords: picture("cords", [66, 544]),
    m_sign: sign("战利品箱", [36, 560, 152, 60]),
    ...transferButtons("收下"),
    ...onlyWhile("0", {
      m_told: card([30, 1008, 394, 230]),
      m_hint: text("全收进箱子，下一批用得上。\n放不下的，先跟行李放一起。", [46, 1020, 362, 200], {
        ...bodyText(26),
        leading: 1.6,
        align: "center",
        valign: "middle",
      }),
    }),
    m_SlotWarn: cellHighlight(),
  }),
  { solid: true },
);
