/** The states of a survivor, such as thirst, as the bubble over his head shows them. */
import { LOW_RATIO, ManState } from "../../core/vocabulary/ManState";
import type { UnitComponent } from "../../rules/state/UnitComponent";

/**
 * One function for each need, in the order in which the bubble shows them; each returns the state that applies, if any. Water
 * or food for less than a day is a serious state.
 */
const states: ((unit: UnitComponent) => ManState | false)[] = [
  ({ WaterRatio, WaterLevel, WaterLevelCost }) =>
    WaterRatio <= LOW_RATIO && (WaterLevel <= WaterLevelCost ? ManState.Dehydrated : ManState.Thirst),
  ({ FullRatio, FullLevel, FullLevelCost }) =>
    FullRatio <= LOW_RATIO && (FullLevel <= FullLevelCost ? ManState.Famine : ManState.Hunger),
  ({ isCrazy, Mood }) =>
    (isCrazy === 1 && ManState.Mad) || (Mood < 3 && ManState.Depressed) || (Mood < 5 && ManState.Anxious),
  ({ Energy }) => Energy < 6 && ManState.Tired,
  ({ isSick }) =>
    isSick > 0 && ((isSick < 3 && ManState.Unwell) || (isSick < 5 && ManState.Pain) || ManState.Sick),
  ({ coldLevel: cold }) =>
    cold >= 2 && ((cold < 6 && ManState.Cold) || (cold < 10 && ManState.Shivering) || ManState.Frozen),
  ({ isHenshin }) => isHenshin === 1 && ManState.Henshin,
];

export function statesOf(unit: UnitComponent): ManState[] {
  if (unit.isDead) return [ManState.Dead];
  const found = states.map((stateOf) => stateOf(unit)).filter((state) => state !== false);
  return found.length ? found : [ManState.Healthy];
}
