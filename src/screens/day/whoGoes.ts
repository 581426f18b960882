/** What tells one guest from another when somebody has to be sent out: how strong he is, and what troubles him. */
import { ManState } from "../../core/vocabulary/ManState";
import type { ShownChoice } from "../../rules/choices/EventChoice";
import { RunHelper } from "../../rules/RunHelper";
import { statesOf } from "../../world/systems/manStates";

/** Of strength; an outing takes three. */
const strong: [least: number, word: string][] = [
  [8, "力气大"],
  [5, "力气够"],
  [0, "力气小"],
];

/** The line below a choice: the same for all who could go, if it weren't for themselves. */
export function hintOf({ group, hint, isReady }: ShownChoice) {
  const [, id = ""] = /GoAdventure\((\w+)\)/.exec(group.GetData().Fun) ?? [];
  const unit = RunHelper.GetUnit(id);
  if (!unit || !isReady) return hint;
  const [, strength] = strong.find(([least]) => unit.Energy >= least) ?? ["", ""];
  const state = statesOf(unit).find((one) => one !== ManState.Tired) ?? ManState.Tired;
  return `${strength}，${state}`;
}
