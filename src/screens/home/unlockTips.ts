/** Tips of the top bar about unlocked achievements, tasks and formulas, by the event that brings their id. */
import { type GameUIEvent, GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import { UnlockTip, UnlockTipKind } from "../../core/vocabulary/notices";
import { tables } from "../../rules/data";

export const unlockTips: Partial<Record<GameUIEvent[0], (id: string) => UnlockTip | null>> = {
  [GameUIEvents.GameUIEvents_AchievementGet](id) {
    const row = tables().achieve.GetByKey(id);
    return row && new UnlockTip(UnlockTipKind.UnlockAchieve, row.Name, row.Info);
  },
  [GameUIEvents.GameUIEvents_TaskUnlock](id) {
    const row = tables().task.GetByKey(id);
    return row && new UnlockTip(UnlockTipKind.UnlockTask, row.Name, "周到有事相求");
  },
  [GameUIEvents.GameUIEvents_FormulaUnlock](id) {
    const row = tables().formula.GetByKey(id);
    return row && new UnlockTip(UnlockTipKind.UnlockFormula, row.Name, "工作台会做这个了");
  },
};
