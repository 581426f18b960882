/** The table of chapters. */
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
  /** Chapters that can be chosen on the home screen. */
  GetCoverScenes() {
    return this.datas.filter(({ Type, CoverShow }) => Type === "Chapter" && CoverShow);
  }
  /** Chapters in which daily challenges are played. */
  GetScenesOfSecondKind() {
    return this.datas.filter(({ Type }) => Type === "Challenge");
  }
}
