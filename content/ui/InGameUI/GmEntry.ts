/** Layer over all screens: the notice that the game has to restart, and the testers' button for debug tools. */
import { button, component, part, text, track, transition } from "../author";
import { dim, heading, inMiddle, lines, plain, strip, titleRibbon, wordButton } from "../kit";
import { dialogWindow } from "./dialogWindow";

const [X, Y, WIDTH, HEIGHT] = [80, 440, 560, 380];

const NoticeBoxCom = component(
  "RestartNotice",
  [720, 1280],
  {
    m_bg: dim(),
    ...inMiddle({
      m_window: dialogWindow([X, Y, WIDTH, HEIGHT]),
      m_ribbon: titleRibbon("通知", [X + 110, Y - 38, 340]),
      m_tittleText: heading("", [X + 40, Y + 64, WIDTH - 80, 60], 44),
      m_infoText: lines("", [X + 50, Y + 134, WIDTH - 100, 100], { align: "center", valign: "middle" }),
      m_SureBtn: wordButton("green", "知道了", [X + 150, Y + 252, 260, 98]),
    }),
  },
  { solid: true },
);

/** Fits between the parts at the upper edge of the home screen and of the day screen. */
const [W, H] = [88, 52];
const GmBtnCom = button("GmBtn", [W, H], {
  m_bg: strip([6, 8, W - 12, H - 12]),
  m_title: text("测试", [6, 6, W - 12, H - 12], plain(28, "#fff0cf")),
});

export const GmEntryUIComponent = component("GmEntryUI", [720, 1280], {
  /** Invisible area that a tester taps to show the button. */
  m_concealGMBtn: part(component("ConcealedArea", [W, H], {}), [316, 0]),
  m_GmBtn: part(GmBtnCom, [316, 0]),
  m_Notice: part(NoticeBoxCom, [0, 0], { visible: false }).keep("left", "right", "top", "bottom"),
  m_present: transition(
    track("m_Notice", "alpha", [0, 0], [0.15, 1]),
    track("m_Notice", "y", [0, 46, "back"], [0.28, 0]),
  ),
});
