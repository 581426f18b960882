/** Seven days of coming back, as sheets of a calendar; 羊主管 files those that are over. */
import {
  always,
  atStart,
  button,
  component,
  label,
  list,
  loader,
  pages,
  part,
  picture,
  text,
  track,
} from "../author";
import { closeButton, dim, plain, running, tagRibbon, titleRibbon, white } from "../kit";
import { dialogWindow } from "./dialogWindow";
import { inMiddle } from "./itemDesk";

const [X, Y, WIDTH, HEIGHT] = [24, 296, 672, 796];
const GAP = 16;
const [SHEET, HIGH] = [200, 200];
/** The last day takes a whole row. */
const ROW = 3 * SHEET + 2 * GAP;
/** There, words stand beside the picture. */
const BESIDE = { x: 214, width: ROW - 254, height: 72, align: "left" } as const;
const besideTheBite = { 2: { x: 16, width: 122 } };

const StampCom = label("SignInStamp", [120, 64], {
  m_frame: picture("stamp", [0, 0]),
  m_title: text("", [8, 2, 104, 58], plain(40, "#b5341a")),
});

export const SignInDayCom = button("SignInDay", [SHEET, HIGH], {
  /** Still to come, to be had now, and over. */
  m_Status: pages("0", "1", "2"),
  m_KindCtrl: pages("Other", "Hero"),
  m_last: pages("no", "yes"),
  m_bg: picture("dayLater", [0, 0, SHEET, HIGH + 6])
    .on("m_Status", { 1: { url: "dayNow" }, 2: { url: "dayGone" } })
    .on("m_last", { yes: { width: ROW } }),
  m_DayText: text("", [40, 2, SHEET - 80, 46], white(30))
    .on("m_Status", { 1: { x: 34, width: 78 } })
    .on("m_last", { yes: { x: 40, width: ROW - 80 } }),
  m_Icon: loader([52, 54, 96, 96])
    .on("m_Status", { 2: { alpha: 0.55 } })
    .on("m_last", { yes: { x: 56, y: 58, width: 130, height: 130 } }),
  m_Count: text("", [12, 148, SHEET - 24, 42], plain(34))
    .on("m_Status", besideTheBite)
    .on("m_last", { yes: { ...BESIDE, y: 88, letters: 56 } })
    .only("m_KindCtrl", "Other"),
  m_name: text("", [12, 148, SHEET - 24, 42], plain(34, "#ab2f17"))
    .on("m_Status", besideTheBite)
    .on("m_last", { yes: { ...BESIDE, y: 64, letters: 50 } })
    .only("m_KindCtrl", "Hero"),
  m_decs: text("", [BESIDE.x, 134, BESIDE.width, 44], { ...running(26), lines: "shrink" })
    .only("m_KindCtrl", "Hero")
    .only("m_last", "yes"),
  m_stamp: part(StampCom, [40, 84], { turn: -12, text: "已领" })
    .on("m_KindCtrl", { Hero: { text: "入住" } })
    .on("m_last", { yes: { x: 62, y: 92 } })
    .only("m_Status", "2"),
  m_now: tagRibbon("领取", "#67b930", [SHEET - 90, -14, 108])
    .on("m_last", { yes: { x: ROW - 110 } })
    .only("m_Status", "1"),
  m_waving: always(track("m_now", "turn", [0, 6], [0.5, 6], [0.65, 12], [0.8, 2], [0.95, 6], [2, 6])),
});

export const SignInUIComponent = component(
  "SignInUI",
  [720, 1280],
  {
    m_PageCtrl: pages("days"),
    m_Bg: dim(),
    ...inMiddle({
      m_goat: picture("filing", [44, Y - 170]),
      m_window: dialogWindow([X, Y, WIDTH, HEIGHT]),
      m_title: titleRibbon("签到", [210, Y - 38, 300]),
      m_DayList: list(SignInDayCom, [X + 20, Y + 72, ROW, 3 * HIGH + 2 * GAP], {
        flow: "rows",
        gap: [GAP, GAP],
      }),
      m_n220: text("不用连着来，哪天来都算数。", [X + 40, Y + 718, WIDTH - 80, 50], {
        ...running(27),
        align: "center",
        valign: "middle",
        lines: "shrink",
      }),
      m_CloseBtn: closeButton([X + WIDTH - 80, Y - 34]),
    }),
    m_arriving: atStart(
      track("m_Bg", "alpha", [0, 0], [0.15, 0.62]),
      track("m_goat", "y", [0, 120], [0.1, 120, "back"], [0.4, 0]),
    ),
  },
  { solid: true },
);
