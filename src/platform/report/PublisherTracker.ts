/** Tells the game's publisher how far players get. On a web page there is nobody to tell. */
import type { InitStage } from "../../core/vocabulary/reports";

export class PublisherTracker {
  static TrackInitStage(_stage: InitStage) {}
  static NoviceGuide(_id: string) {}
  static TrackAchievement(_id: string) {}
  static TrackProgress(_id: string) {}
  static TrackBattleMap(
    _run: number,
    _chapterID: string,
    _status: number,
    _day: number,
    _endingID: string,
    _people: string[],
  ) {}
}
