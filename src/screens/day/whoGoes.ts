/** What tells one guest from another when somebody has to be sent out: how strong he is, and what troubles him, or would soon. */
import { ManState } from "../../core/vocabulary/ManState";
import type { ShownChoice } from "../../rules/choices/EventChoice";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import type { UnitComponent } from "../../rules/state/UnitComponent";
import { statesOf } from "../../world/systems/manStates";

/** Of strength; an outing takes three. */
const strong: [least: number, word: string][] = [
  [9, "力气大"],
  [6, "力气够"],
  [0, "力气小"],
];
/** Who has so much isn't asked at the evening's meals: what he is like matters more. */
const FED = 6;
/** What most people need a day. */
const [FOOD, DRINK] = [2, 2.5];

/** The line below a choice. That of somebody who can go is left to this, unless it warns. */
export function hintOf({ group, hint, isReady }: ShownChoice) {
  const [, id = ""] = /GoAdventure\((\w+)\)/.exec(group.GetData().Fun) ?? [];
  const unit = RunHelper.GetUnit(id);
  if (!unit || !isReady || hint) return hint;
  const [, strength] = strong.find(([least]) => unit.Energy >= least) ?? ["", ""];
  const states = statesOf(unit).filter((state) => state !== ManState.Tired);
  const calm: ManState[] = [ManState.Healthy];
  if (unit.FullLevel >= FED) calm.push(ManState.Hunger);
  if (unit.WaterLevel >= FED) calm.push(ManState.Thirst);
  const trouble = states.find((state) => !calm.includes(state));
  return `${strength}，${trouble ?? habitOf(unit) ?? states[0] ?? ManState.Healthy}`;
}

function habitOf({ id }: UnitComponent) {
  const { FullLevelCost, WaterLevelCost } = tables().hero.Get(id) ?? {};
  if (Number(WaterLevelCost) > DRINK) return "渴得快";
  if (Number(FullLevelCost) > FOOD) return "饿得快";
  return Number(FullLevelCost) < FOOD ? "饿得慢" : null;
}
