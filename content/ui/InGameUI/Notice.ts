/** News dialog: one full picture, or a picture with a title and a board of text. */
import { box, component, loader, moves, pages, part, rich, track } from "../author";
import { closeButton, heading, inMiddle, running, wordButton } from "../kit";
import { dialogWindow } from "./dialogWindow";
import { behind, FOOT, HEIGHT, LARGER, PICTURE_X, PICTURE_Y, paper, WIDTH, X, Y } from "./noticeCard";

/** Px by which the card is higher with its text board. */
const MORE = 176;
const higher = Y - MORE / 2;
const [WIDE, HIGH] = [404 * LARGER, 252 * LARGER];
const BOARD = 310;

const NoticeItemCom = component("NoticeItem", [WIDE, HIGH + 80 + BOARD], {
  m_paper: paper([0, 0, WIDE, HIGH]),
  m_load_icon: loader([0, 0, WIDE, HIGH]),
  m_title: heading("", [0, HIGH + 6, WIDE, 70], 46),
  /** Dark, because the texts have light colours. */
  m_board: box("#3a2416", [0, HIGH + 80, WIDE, BOARD], { round: 20 }),
  m_content: rich("", [24, HIGH + 80, WIDE - 48, BOARD], { ...running(26, "#fff0cf"), valign: "middle" }),
});

export const NoticeUIComponent = component(
  "NoticeUI",
  [720, 1280],
  {
    m_Type: pages("Pic", "Text"),
    m_bg: behind(),
    ...inMiddle({
      m_window: dialogWindow([X, Y, WIDTH, HEIGHT]).on("m_Type", {
        Text: { y: higher, height: HEIGHT + MORE },
      }),
      m_paper: paper([PICTURE_X, PICTURE_Y, WIDE, HIGH]).only("m_Type", "Pic"),
      m_Pic: loader([PICTURE_X, PICTURE_Y, WIDE, 426 * LARGER]).only("m_Type", "Pic"),
      m_NoticeItem: part(NoticeItemCom, [PICTURE_X, higher + 28]).only("m_Type", "Text"),
      m_Pic_ConfirmBtn: wordButton("green", "欢迎", FOOT, 56).on("m_Type", {
        Text: { text: "知道了", y: FOOT[1] + MORE / 2 + 8 },
      }),
      m_CloseBtn: closeButton([X + WIDTH - 62, Y - 30]).on("m_Type", { Text: { y: higher - 30 } }),
    }),
    /** Plays with each notice. */
    m_opens: moves(
      track("m_bg", "alpha", [0, 0], [0.15, 0.62]),
      ...["m_window", "m_paper", "m_Pic", "m_NoticeItem", "m_Pic_ConfirmBtn", "m_CloseBtn"].flatMap(
        (name) => [track(name, "y", [0, 46, "back"], [0.28, 0]), track(name, "alpha", [0, 0], [0.12, 1])],
      ),
    ),
  },
  { solid: true },
);
