/** Causes of death, and the hint that later runs get from them. */
import type { Run } from "../run/Run";
import type { UnitComponent } from "../state/UnitComponent";
import { textOf } from "../text/variants";

type Cause = "Thirst" | "Hunger" | "Cold" | "Illness";

/**
 * Cause of a survivor's death, by the last text that the diary told of his condition. Each island has texts of its own,
 * but with the same endings.
 */
export function deathCauseOf({ ThirstInfo, HungerInfo, ColdInfo }: UnitComponent): Cause {
  if (ThirstInfo.endsWith("_Dry")) return "Thirst";
  if (HungerInfo.endsWith("_Starved")) return "Hunger";
  return ColdInfo.endsWith("_Frozen") ? "Cold" : "Illness";
}

/** Hint on the most frequent cause of death. */
export function lessonOf({ people }: Run) {
  const causes = people.map(deathCauseOf);
  const count = (cause: Cause) => causes.filter((one) => one === cause).length;
  const [worst = "Illness"] = causes.sort((a, b) => count(b) - count(a));
  return textOf(`Lesson_${worst}`);
}
