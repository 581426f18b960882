/** The chapters. */
import { GameLog } from "../../core/log/GameLog";
import { TableHandler } from "./TableHandler";

export class MapScenesDataHandler extends TableHandler<"MapScenesData"> {
  constructor() {
    super("MapScenesData");
  }

  GetByChapter(chapter: string) {
    const scene = this.datas.find(({ ChapterID }) => ChapterID === chapter);
    if (!scene) GameLog.Warn(`CanNotFind[ChapterID] ${chapter} in ${this.file}Handler`);
    return scene ?? null;
  }
  /** Those that the home screen offers. */
  GetCoverScenes() {
    return this.datas.filter(({ Type, CoverShow }) => Type === "Chapter" && CoverShow);
  }
  /** Those of the daily challenges. */
  GetScenesOfSecondKind() {
    return this.datas.filter(({ Type }) => Type === "Challenge");
  }
}
