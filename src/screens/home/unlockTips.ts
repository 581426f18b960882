/** What the bar tells of things that were gained for good, by the news that comes with their ids. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import { UnlockTip, UnlockTipKind } from "../../core/vocabulary/notices";
import { tables } from "../../rules/data";
import { isRunOver } from "../../rules/day/nodes/basic";
import { RunHelper } from "../../rules/RunHelper";

export const unlockTips: Partial<Record<string, (id: string) => UnlockTip | null>> = {
  /** What the end of a run has brought stands on its last page. */
  [GameUIEvents.GameUIEvents_AchievementGet](id) {
    const row = RunHelper.isOnInGame && isRunOver() ? null : tables().achieve.GetByKey(id);
    return row && new UnlockTip(UnlockTipKind.UnlockAchieve, row.Name, row.Info);
  },
  /** Whoever is looking at the list sees the new ones there, and the tips would cover them. */
  [GameUIEvents.GameUIEvents_TaskUnlock](id) {
    const row = ModuleCenter.UIModule.GetUI("TaskUI").isShown ? null : tables().task.GetByKey(id);
    return row && new UnlockTip(UnlockTipKind.UnlockTask, row.Name, "周到有事相求");
  },
  [GameUIEvents.GameUIEvents_FormulaUnlock](id) {
    const row = tables().formula.GetByKey(id);
    return row && new UnlockTip(UnlockTipKind.UnlockFormula, row.Name, "工作台会做这个了");
  },
};
