/** Events by which the rules notify screens without knowing them: every open screen that listens receives them. */
import { EventChannel } from "../CallbackList";

export class GameUIEvents {
  /** Triggered with one of the event names below and, for most of them, one value. */
  static readonly GameUIEvents = new EventChannel();
  /** Triggered when the diary is to be emptied for a new run. */
  static readonly ResetDiary = new EventChannel();
  /** Triggered with the event that is to be shown now. */
  static readonly IngameEventsDeal = new EventChannel();

  /** A day begins: shows the dark screen with the number of that day; 0 shows no number. */
  static readonly GameUIEvents_ShowDarkNow = "GameUIEvents_ShowDarkNow";
  /** The day is over: the value is the number of the next day, or 0 when the run is over. */
  static readonly GameUIEvents_ShowDark = "GameUIEvents_ShowDark";
  /** The first event of the day is ready: the value is the number of the day. */
  static readonly GameUIEvents_HideDark = "GameUIEvents_HideDark";
  /** A day without events is over: the value is the number of the next day. */
  static readonly GameUIEvents_FreshdayTxt = "GameUIEvents_FreshDayTxt";
  static readonly GameUIEvents_SetStartMode = "GameUIEvents_SetStartMode";
  static readonly GameUIEvents_SetDeal = "GameUIEvents_SetDeal";
  // The following events carry the id of the table row.
  static readonly GameUIEvents_TaskUnlock = "GameUIEvents_TaskUnlock";
  static readonly GameUIEvents_FormulaUnlock = "GameUIEvents_FormulaUnlock";
  static readonly GameUIEvents_AchievementGet = "GameUIEvents_AchievementGet";
}
