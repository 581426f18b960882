/** A running person (`runningFigure` in the UI packages): four pictures of a stride, which are shown in turn. */
import { ResPath } from "../../core/res/ResPath";
import type { MiniGameRunCom } from "../bindings/InGameUI";

export const stridePictures = (id: string) => [1, 2, 3, 4].map((i) => ResPath.GetHeroAniIcon(`${id}_0${i}`));

/** Stops the figure at the second picture of its stride, in which both feet are below the body. */
export function standStill({ m_run, m_f1, m_f2, m_f3, m_f4 }: MiniGameRunCom["m_boss"]["m_figure"]) {
  m_run.stop();
  for (const picture of [m_f1, m_f2, m_f3, m_f4]) picture.visible = picture === m_f2;
}
