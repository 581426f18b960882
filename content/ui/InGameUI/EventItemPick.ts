/** Item choice of an event: who needs something and why, and a grid with the player's items. */
import { component, list, loader, pages, picture, rich } from "../author";
import { bodyText, finger, gridFrame, wordButton } from "../kit";
import { putAside } from "./aboard";
import { GridLayer } from "./BagItem";
import { dialogWindow } from "./dialogWindow";
import { bubble } from "./itemCard";

const [X, Y] = [66, 906];

export const EventItemPickCom = component("EventItemPickUI", [720, 1280], {
  /** "yes" the first time, when the grid is explained. */
  m_isFirst: pages("no", "yes"),
  m_bg: dialogWindow([20, 716, 680, 522]).keep("bottom"),
  m_EventText: rich("", [50, 742, 620, 140], { ...bodyText(28), align: "center", valign: "middle" })
    .on("m_isFirst", { yes: { valign: "top", y: 734 } })
    .keep("bottom"),
  m_frame: gridFrame("wood", 4, 3, [X, Y]).keep("bottom"),
  m_miniWare: list(GridLayer, [X, Y, 4 * 89, 3 * 89], { flow: "down" }).keep("bottom"),
  m_plate: picture("choiceWell", [496, 906, 140, 140]).keep("bottom"),
  m_face: loader([508, 918, 116, 116]).keep("bottom"),
  m_CloseBtn: wordButton("paper", "先不用", [460, 1082, 212, 98]).keep("bottom"),
  m_BubbleTip: bubble("点一样，就用它。只用一份。", [60, 858, 380, 50], 146)
    .only("m_isFirst", "yes")
    .keep("bottom"),
  m_finger: finger([X + 44, Y + 92], 0).keep("bottom"),
  m_PutAside: putAside(),
});
