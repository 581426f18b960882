/** Shared parts of the first screens: their background picture, and the progress bar. */
import { loader, part, picture } from "../author";
import { title } from "../kit";
import { TwelvePlusCom } from "./ageNotice";

/** The picture is taller than the design, for tall phones. */
export const backdrop = loader([0, 0, 720, 1280], { url: "CDN/Common/Loading.webp", fit: "cover" }).keep(
  "left",
  "right",
  "top",
  "bottom",
);

export const progress = {
  m_LoadingFrame: picture("barFrame", [27, 1119, 522, 70]).keep("bottom"),
  m_LoadingBar: picture("yellowBar", [45, 1137, 484, 28], { fill: 0 }).keep("bottom"),
  /** Coconut at the start of the bar. Code rolls it 468 px to the end, by 1.5 degrees per px. */
  m_n43: picture("coconut", [16, 1109]).keep("bottom"),
  m_loadingLable: title("0%", [414, 1126, 112, 50], 32, { font: "Text", align: "right" }).keep("bottom"),
  m_CadpaBtn: part(TwelvePlusCom, [580, 1112]).keep("bottom"),
};
