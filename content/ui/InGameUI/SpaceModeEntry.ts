/** Entry dialog of the spaceship mode: the museum with its ship. */
import { button, component, loader, part, picture } from "../author";
import { buttonFace, buttonStates, inMiddle, onFace, onFaceWords, strip, title } from "../kit";
import {
  BUTTON_AREA,
  cardClose,
  cardLines,
  cardName,
  cardWindow,
  darkBackground,
  dropIn,
  PICTURE,
  picturePaper,
} from "./noticeCard";

const [X, Y, WIDTH, HEIGHT] = BUTTON_AREA;
const SitBtn = button("SitDownBtn", [WIDTH, HEIGHT], {
  m_button: buttonStates(),
  m_face: buttonFace("green", [0, 0, WIDTH, HEIGHT]),
  m_words: onFaceWords("坐一下", [30, 0, 250, HEIGHT - 16], HEIGHT, 58),
  m_price: onFace(strip([312, 24, 122, 52]), HEIGHT),
  m_battery: onFace(picture("energy", [298, 17, 64, 64]), HEIGHT),
  /** Energy cost of a run. */
  m_title: onFace(title("", [360, 24, 66, 52], 34), HEIGHT),
});

const card = {
  m_window: cardWindow(),
  m_paper: picturePaper(PICTURE),
  m_Icon: loader(PICTURE),
  m_name: cardName("太空馆"),
  m_told: cardLines("馆里有一艘真的飞船。\n椅子很软，请勿就坐。"),
  m_btn_go: part(SitBtn, [X, Y]),
  m_btn_close: cardClose(),
};
export const SpaceModeEntryUIComponent = component(
  "SpaceModeEntryUI",
  [720, 1280],
  { m_bg: darkBackground(), ...inMiddle(card), m_arriving: dropIn("m_bg", card) },
  { solid: true },
);
