/** What tells one guest from another when somebody has to be sent out: how strong he is, and what troubles him, or would soon. */
import { ManState } from "../../core/vocabulary/ManState";
import type { ShownChoice } from "../../rules/choices/EventChoice";
import { shortageOf } from "../../rules/choices/ItemPick";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { theRun } from "../../rules/run/now";
import type { EventRecord } from "../../rules/state/records";
import type { UnitComponent } from "../../rules/state/UnitComponent";
import { textOf } from "../../rules/text/variants";
import { EventId } from "../../rules/words";
import { statesOf } from "../../world/systems/manStates";

/** Of what he has left of his strength, not of how strong he is; an outing takes three. */
const strong: [least: number, word: string][] = [
  [9, "力气足"],
  [6, "力气够"],
  [0, "力气少"],
];
/** What most people need a day. */
const [FOOD, DRINK] = [2, 2.5];

/** The line below a choice. That of somebody who can go is left to this, unless it warns. */
export function hintOf({ group, hint, isReady }: ShownChoice) {
  const [, id = ""] = /GoAdventure\((\w+)\)/.exec(group.GetData().Fun) ?? [];
  const unit = RunHelper.GetUnit(id);
  if (!unit || !isReady || hint) return hint;
  const [, strength] = strong.find(([least]) => unit.Energy >= least) ?? ["", ""];
  const states = statesOf(unit).filter((state) => state !== ManState.Tired);
  const trouble = states.find((state) => state !== ManState.Healthy);
  return `${strength}，${trouble ?? habitOf(unit) ?? ManState.Healthy}`;
}

/** Stands behind the question, as long as there is a day left to fetch something. */
export function warningFor(event: EventRecord) {
  const shortage = event.id === EventId.Daily_GoOut ? shortageOf(theRun()) : null;
  return shortage ? `\n[color=#a33a22]${textOf(`Ask_GoOut_${shortage}`, event)}[/color]` : "";
}

function habitOf({ id }: UnitComponent) {
  const { FullLevelCost, WaterLevelCost } = tables().hero.Get(id) ?? {};
  if (Number(WaterLevelCost) > DRINK) return "渴得快";
  if (Number(FullLevelCost) > FOOD) return "饿得快";
  return Number(FullLevelCost) < FOOD ? "饿得慢" : null;
}
