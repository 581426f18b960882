/** Research screen: four desks, two video bonuses, and a list of results. */
import { box, button, component, list, loader, pages, part, picture, text } from "../author";
import {
  backButton,
  bodyText,
  closeButton,
  dim,
  field,
  heading,
  inMiddle,
  pageButton,
  panel,
  plain,
  textColours,
  titleRibbon,
  wordButton,
} from "../kit";
import { dialogWindow } from "./dialogWindow";

const [WIDTH, HEIGHT] = [316, 246];
const centredText = { align: "center", valign: "middle", lines: "shrink" } as const;
const openStates = ["Working", "Vacant", "TempWorking", "TempVacant"];

export const InstitutePosCom = component("InstitutePos", [WIDTH, HEIGHT], {
  m_c1: pages("Lock", "Vacant", "Working", "TempVacant", "TempWorking"),
  m_bg: picture("row", [0, 0, WIDTH, HEIGHT]).on("m_c1", { Lock: { url: "field" } }),
  m_desk: picture("chair", [24, 22, 84, 84]).only("m_c1", "Vacant", "TempVacant"),
  m_lock: picture("padlock", [36, 14, 62, 82]).only("m_c1", "Lock"),
  m_icon: loader([14, 10, 104, 98]).only("m_c1", "Working", "TempWorking"),
  m_time: text("空着", [122, 16, WIDTH - 136, 44], { ...plain(32, textColours.title), ...centredText }).only(
    "m_c1",
    ...openStates,
  ),
  m_text_tempTime: text("", [122, 60, WIDTH - 136, 40], { ...bodyText(24, "#84210f"), ...centredText }).only(
    "m_c1",
    "TempVacant",
    "TempWorking",
  ),
  m_needText: text("", [112, 32, WIDTH - 126, 46], { ...plain(28), ...centredText }).only("m_c1", "Lock"),
  m_btn_addHero: wordButton("green", "派人去", [34, 132, 248, 92], 36).only("m_c1", "Vacant", "TempVacant"),
  m_btn_temp: wordButton("paper", "开一会儿", [12, 132, 142, 92], 27).only("m_c1", "Lock"),
  m_btn_unlockPos: wordButton("orange", "买下来", [162, 132, 142, 92], 30).only("m_c1", "Lock"),
});

const NameCom = component("InstituteName", [300, 52], {
  m_title: text("", [10, 0, 280, 52], { ...bodyText(28), ...centredText }),
});
const SubjectCom = component("InstituteSubject", [440, 76], {
  m_title: text("", [10, 0, 420, 76], plain(38, textColours.title)),
});

const [X, Y] = [34, 396];
const pos = (column: number, row: number) =>
  part(InstitutePosCom, [X + column * (WIDTH + 20), Y + row * (HEIGHT + 16)]);

export const InstituteUIComponent = component(
  "InstituteUI",
  [720, 1280],
  {
    m_n8: box("#1d4a5c", [0, 0, 720, 1280]).keep("left", "right", "top", "bottom"),
    m_n25: panel([12, 190, 696, 1048]).keep("top", "bottom"),
    m_n26: titleRibbon("研究院", [200, 152, 320]),
    m_pos1: pos(0, 0),
    m_pos2: pos(1, 0),
    m_pos3: pos(0, 1),
    m_pos4: pos(1, 1),
    m_n10: field([X, 272, 652, 104]),
    m_btn_left: pageButton([X + 8, 280], -1),
    m_btn_right: pageButton([X + 556, 280], 1),
    m_infoList: list(SubjectCom, [140, 286, 440, 76], { flow: "right", scroll: "right", page: 440 }),
    m_addSpeedBtn: wordButton("blue", "快一分钟", [X, 938, WIDTH, 98], 38),
    m_addTimeBtn: wordButton("green", "多干一分钟", [X + WIDTH + 20, 938, WIDTH, 98], 38),
    m_n20: heading("弄明白了", [X, 1052, 652, 44], 32),
    m_buffList: list(
      NameCom,
      [X + 18, 1100, 616, 116],
      { flow: "rows", gap: [16, 4], scroll: "down" },
      {},
    ).keep("top", "bottom"),
    m_closeBtn: backButton([620, 51]),
  },
  { solid: true },
);

const HeroCom = button("InstituteHero", [176, 196], {
  m_bg: picture("row", [0, 0, 176, 196]),
  m_load_icon: loader([18, 10, 140, 128]),
  m_title: text("", [8, 144, 160, 44], { ...plain(30, textColours.name), ...centredText }),
});
export const InstituteHeroPickUIComponent = component(
  "InstituteHeroPickUI",
  [720, 1280],
  {
    m_Bg: dim(),
    ...inMiddle({
      m_window: dialogWindow([60, 280, 600, 760]),
      m_n1: titleRibbon("派谁去", [190, 242, 340]),
      m_List: list(HeroCom, [84, 348, 560, 664], { flow: "rows", gap: [12, 12], scroll: "down" }),
      m_btn_close: closeButton([580, 246]),
    }),
  },
  { solid: true },
);
