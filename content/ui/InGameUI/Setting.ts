/** Settings dialog: music and sounds on or off, and a feedback button where the host offers one. */
import { button, component, loader, onAppear, pages, part, picture, text, track } from "../author";
import {
  buttonFace,
  buttonStates,
  closeButton,
  dim,
  heading,
  inMiddle,
  onFace,
  plain,
  plate,
  tip,
  titleRibbon,
  wordButton,
} from "../kit";
import type { PictureName } from "../pictures";
import { dialogWindow } from "./dialogWindow";

const [X, Y, WIDTH, HEIGHT] = [80, 520, 560, 340];
const [ROW_WIDTH, ROW_HEIGHT] = [WIDTH - 72, 108];

/** The whole row is a button, not only the switch. */
const SwitchRowCom = button("SwitchRow", [ROW_WIDTH, ROW_HEIGHT], {
  m_on: pages("on", "off"),
  m_button: buttonStates(),
  m_bg: buttonFace("paper", [0, 0, ROW_WIDTH, ROW_HEIGHT]),
  m_icon: onFace(loader([28, 12, 72, 72]), ROW_HEIGHT),
  m_title: onFace(heading("", [118, 12, 190, 72], 44, { align: "left" }), ROW_HEIGHT),
  m_switch: onFace(picture("switchOn", [ROW_WIDTH - 134, 18]), ROW_HEIGHT).on("m_on", {
    off: { url: "switchOff" },
  }),
});
const switchRow = (thing: PictureName, words: string, y: number, controller: string) =>
  part(SwitchRowCom, [X + 36, y], { icon: thing, text: words }).on(controller, {
    off: { pages: { m_on: "off" } },
  });

const feedbackButton = (words: string) =>
  wordButton("blue", words, [X + 36, Y + 322, ROW_WIDTH, 96], 40).only("m_host", "app");

export const SettingViewComponent = component(
  "SettingView",
  [720, 1280],
  {
    m_MusicSet: pages("on", "off"),
    m_SoundSet: pages("on", "off"),
    m_host: pages("web", "wx", "app"),
    m_bg: dim(),
    ...inMiddle({
      /** 静姨 asks for silence while music plays, and is pleased when it is off. */
      m_listener: picture("hush", [250, Y - 228]).on("m_MusicSet", { off: { url: "pleased" } }),
      m_bubble: plate([112, Y - 206, 136, 76]).only("m_MusicSet", "on"),
      m_tip: tip(196, Y - 130).only("m_MusicSet", "on"),
      m_hush: text("嘘。", [122, Y - 206, 116, 72], plain(38)).only("m_MusicSet", "on"),
      m_window: dialogWindow([X, Y, WIDTH, HEIGHT]).on("m_host", {
        app: { height: HEIGHT + 112 },
      }),
      m_title: titleRibbon("设置", [X + 130, Y - 38, 300]),
      m_n209: switchRow("radio", "音乐", Y + 72, "m_MusicSet"),
      m_soundBtn: switchRow("bell", "音效", Y + 196, "m_SoundSet"),
      // Only one of the two buttons is shown: both lead to the same page of the app.
      m_feedbackBtn: feedbackButton("意见反馈"),
      m_Btn1: feedbackButton("意见反馈"),
      m_closeBtn: closeButton([X + WIDTH - 62, Y - 30]),
    }),
    m_arriving: onAppear(
      track("m_bg", "alpha", [0, 0], [0.15, 0.62]),
      track("m_listener", "y", [0, 120], [0.1, 120, "back"], [0.4, 0]),
    ),
  },
  { solid: true },
);
