/** How rules tell screens what happened, without knowing any: whoever is open and listens, hears it. */
import { EventChannel } from "../CallbackList";

export class GameUIEvents {
  /** Triggered with one of the names below and, for most of them, one value. */
  static readonly GameUIEvents = new EventChannel();
  /** The diary begins anew. */
  static readonly ResetDiary = new EventChannel();
  /** With the event that is to be shown now. */
  static readonly IngameEventsDeal = new EventChannel();

  /** With the number of the day that begins; 0 shows no day. */
  static readonly GameUIEvents_ShowDarkNow = "GameUIEvents_ShowDarkNow";
  /** The day is over, with the number of the next one; the run is over, with 0. */
  static readonly GameUIEvents_ShowDark = "GameUIEvents_ShowDark";
  /** The day's first event is there, with the number of the day. */
  static readonly GameUIEvents_HideDark = "GameUIEvents_HideDark";
  /** A day without events is over, with the number of the next one. */
  static readonly GameUIEvents_FreshdayTxt = "GameUIEvents_FreshDayTxt";
  static readonly GameUIEvents_SetStartMode = "GameUIEvents_SetStartMode";
  static readonly GameUIEvents_SetDeal = "GameUIEvents_SetDeal";
  // With the id of the row.
  static readonly GameUIEvents_TaskUnlock = "GameUIEvents_TaskUnlock";
  static readonly GameUIEvents_FormulaUnlock = "GameUIEvents_FormulaUnlock";
  static readonly GameUIEvents_AchievementGet = "GameUIEvents_AchievementGet";
}
