/** Tells the game's publisher how far players get. On a web page there is nobody to tell. */
import type { InitStage } from "../../core/vocabulary/reports";

export class PublisherTracker {
  static TrackInitStage(_stage: InitStage) {}
  static NoviceGuide(_id: string) {}
  static TrackAchievement(_id: string) {}
  static OutsideTalent(_id: string) {}
  static TrackProgress(_id: string) {}
  static TrackHeroUnlock(_id: string, _name: string) {}
  static TrackSkinUnlock(_id: string, _name: string) {}
  static TrackBattleMap(
    _run: number,
    _chapterID: string,
    _status: number,
    _day: number,
    _endingID: string,
    _people: string[],
  ) {}
  static TrackAdventure(_run: number, _day: number, _eventId: string, _heroId: string) {}
  static TrackEntryUnlock(_id: string, _name: string) {}
  /** A facility of the camp is being made better; something is made at the workbench. */
  static TrackResearch(_id: string, _name: string) {}
  static DoFormula(_id: string, _name: string) {}
  static TrackTaskDone(_id: string, _name: string) {}
  /** The days are counted from 1. */
  static TrackSignIn(_day: number) {}
  /** `round` is the number of the run, `choiceId` that of a row of the event. */
  static TrackEventChoice(
    _round: number,
    _day: number,
    _eventId: string,
    _choiceId: string,
    _choice: string,
  ) {}
  /** `type` is 1 for a draw that a video has paid. */
  static Lottery(_type: 0 | 1) {}
  /** A video was offered there. */
  static TrackAdButton(_place: string) {}
}
