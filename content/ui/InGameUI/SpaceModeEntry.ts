/** Entry dialog of the spaceship mode: the museum with its ship. */
import { component, loader } from "../author";
import { inMiddle, runButton } from "../kit";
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

const card = {
  m_window: cardWindow(),
  m_paper: picturePaper(PICTURE),
  m_Icon: loader(PICTURE),
  m_name: cardName("太空馆"),
  m_told: cardLines("馆里有一艘真的飞船。\n椅子很软，请勿就坐。"),
  m_btn_go: runButton("green", "坐一下", BUTTON_AREA, 58),
  m_btn_close: cardClose(),
};
export const SpaceModeEntryUIComponent = component(
  "SpaceModeEntryUI",
  [720, 1280],
  { m_bg: darkBackground(), ...inMiddle(card), m_arriving: dropIn("m_bg", card) },
  { solid: true },
);
