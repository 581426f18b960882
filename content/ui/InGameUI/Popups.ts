/** Two plain dialogs with a text. */
import { component } from "../author";
import { closeButton, dim, heading, inMiddle, lines, titleRibbon, wordButton } from "../kit";
import { dialogWindow } from "./dialogWindow";

const [X, Y, WIDTH, HEIGHT] = [80, 440, 560, 380];
const board = (title: string) => ({
  m_window: dialogWindow([X, Y, WIDTH, HEIGHT]),
  m_ribbon: titleRibbon(title, [X + 110, Y - 38, 340]),
});

export const YsJCXXUIComponent = component(
  "YsJCXXUI",
  [720, 1280],
  {
    m_bg: dim(),
    ...inMiddle({
      ...board("通知"),
      m_n195: heading("", [X + 40, Y + 90, WIDTH - 80, 70], 46),
      m_n196: lines("", [X + 40, Y + 180, WIDTH - 80, 150], { align: "center" }),
      m_closeBtn: closeButton([X + WIDTH - 62, Y - 30]),
    }),
  },
  { solid: true },
);
export const EmptyPopupUIComponent = component(
  "EmptyPopupUI",
  [720, 1280],
  {
    m_bg: dim(),
    ...inMiddle({
      ...board("空的"),
      m_okBtn: wordButton("green", "知道了", [X + 150, Y + 240, 260, 98]),
      m_closeBtn: closeButton([X + WIDTH - 62, Y - 30]),
    }),
  },
  { solid: true },
);
