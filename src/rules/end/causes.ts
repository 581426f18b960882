/** What somebody has died of, and what those who come later can learn from it. */
import type { Run } from "../run/Run";
import type { UnitComponent } from "../state/UnitComponent";
import { textOf } from "../text/variants";

type Cause = "Thirst" | "Hunger" | "Cold" | "Illness";

/** As the diary said of him last, in the words of whatever island. */
export function causeOf({ ThirstInfo, HungerInfo, ColdInfo }: UnitComponent): Cause {
  if (ThirstInfo.endsWith("_Dry")) return "Thirst";
  if (HungerInfo.endsWith("_Starved")) return "Hunger";
  return ColdInfo.endsWith("_Frozen") ? "Cold" : "Illness";
}

/** What most of them have died of. */
export function lessonOf({ people }: Run) {
  const causes = people.map(causeOf);
  const count = (cause: Cause) => causes.filter((one) => one === cause).length;
  const [worst = "Illness"] = causes.sort((a, b) => count(b) - count(a));
  return textOf(`Lesson_${worst}`);
}
